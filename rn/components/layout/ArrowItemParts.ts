import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** A row of settings: its name, what is set, and an arrow. */
export const ArrowItemParts = makeParts((tokens, isDark) => ({
  ItemView: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 52,
    paddingVertical: 18,
    paddingHorizontal: 20,
    backgroundColor: tokens['bg-card'],
  }),
  ItemText: text({ fontSize: 15, color: isDark ? tokens['common-primary'] : '#333333' }),
  ItemRightView: view({ flexDirection: 'row', alignItems: 'center' }),
  ItemDescText: text({ fontSize: 13, color: isDark ? tokens['common-secondary'] : '#999999' }),
  ItemRightArrow: image({ width: 16, height: 17 }),
}))
