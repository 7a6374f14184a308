/*
 * Builds the styled parts of a company's card from the theme: an outer wrap, and in it a rounded
 * box with header, content and footer. In dark mode the box and its texts take theme tokens, in
 * light mode fixed colours; the wrap and the dividing lines use tokens in both.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** An anonymous post in the card of its company. */
export const CompanyGossipParts = makeParts((tokens, isDark) => {
  // Spread into the header and the content alone, so a line closes each of these two and none is
  // drawn under the footer.
  const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: tokens['common-border'] }
  return {
    CardWrap: view({ padding: 16, backgroundColor: tokens['bg-card'] }),
    GossipCard: view({ borderRadius: 4, backgroundColor: isDark ? tokens['tag-gray-bg'] : 'rgb(248, 248, 250)' }),
    CardHeader: view({ flexDirection: 'row', alignItems: 'center', padding: 12, ...line }),
    CompanyIcon: image({ width: 36, height: 36, borderRadius: 4 }),
    CompanyInfo: view({ flex: 1, marginLeft: 8 }),
    CompanyTitle: text({ fontSize: 16, lineHeight: 22, color: isDark ? tokens['common-primary'] : '#222' }),
    InfoLimit: text({ fontSize: 12, lineHeight: 17, color: isDark ? tokens['common-tertiary'] : '#999' }),
    CardContent: view({ padding: 12, ...line }),
    CardFooter: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingVertical: 10 }),
    CardFooterTxt: text({ fontSize: 14, lineHeight: 20, color: isDark ? tokens['common-secondary'] : '#666666' }),
  }
})
