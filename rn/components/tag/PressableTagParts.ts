import { makeParts } from '@/components/parts/makeParts'
import { image, touchable, view } from '@/components/parts/Part'

/** Tags that can be pressed, in a row that shows as many lines of them as it has room for. */
export const PressableTagParts = makeParts((tokens, isDark) => ({
  TagWrapper: view({ flexDirection: 'row', flexWrap: 'wrap', maxHeight: 70, marginTop: 12, overflow: 'hidden' }),
  TagContainer: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: 'rgba(153, 158, 170, 0.12)',
  }),
  TagIcon: image({ width: 15, height: 15, marginRight: 3.5, borderRadius: 1.5 }),
  LineView: view({ height: 0.5, backgroundColor: isDark ? tokens['common-border'] : 'rgba(238, 238, 238, 1)' }),
}))
