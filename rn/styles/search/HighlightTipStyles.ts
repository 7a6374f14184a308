import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** A tip of one line about a golden word, which can be closed. */
export const HighlightTipStyles = makeParts((tokens, isDark) => ({
  Content: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 30,
    paddingHorizontal: 16,
  }),
  leftView: view({ flexDirection: 'row', alignItems: 'center', width: '90%' }),
  Text: text({ flexShrink: 1, fontSize: 11, color: tokens['common-secondary'] }),
  HighlightView: view({ maxWidth: 150 }),
  Highlight: text({ fontSize: 11, color: isDark ? tokens['vip-text'] : 'rgb(179, 119, 36)' }),
  CloseView: { ...touchable({ justifyContent: 'center', height: 30 }), props: { hitSlop: 8 } },
  Close: image({ width: 12, height: 12, opacity: 0.4 }),
}))
