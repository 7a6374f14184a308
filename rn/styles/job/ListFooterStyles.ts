import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

/** The end of a list, or a line in its place. */
export const ListFooterStyles = makeParts((tokens, isDark) => ({
  Footer: touchable({ alignItems: 'center', justifyContent: 'center', height: 50 }, { high: { height: 60 } }),
  FooterText: text({ paddingRight: 5, fontSize: 14, color: isDark ? tokens['common-secondary'] : '#7884A0' }),
  EmptyText: text({ padding: 30, fontSize: 14, textAlign: 'center', color: tokens['common-primary'] }),
}))
