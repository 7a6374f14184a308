import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'

/** The content that a comment stands under, where the comment is shown alone. */
export const sourceContentParts = makeParts((tokens, isDark) => ({
  Original: view({ marginTop: 24, marginBottom: 32 }, { hasCircle: { marginTop: 11 } }),
  ImageWrap: view({ marginTop: 5 }),
  ImgItem: image({ width: 55, height: 55, marginRight: 3, marginBottom: 3, borderRadius: 7 }),
  QuoteCard: view({
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 5,
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: isDark ? tokens['common-disabled'] : 'rgba(209, 211, 222, 0.8)',
    borderRadius: 6,
  }),
  QuoteTitle: view({ flex: 1 }),
}))
