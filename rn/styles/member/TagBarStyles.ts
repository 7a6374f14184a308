import { makeParts } from '@/components/parts/makeParts'
import { scrollRow, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** Tags to choose from, in a bar that can be scrolled. */
export const TagBarStyles = makeParts(tokens => ({
  TagListView: view({
    paddingVertical: scaleSize(24),
    borderTopLeftRadius: scaleSize(24),
    borderTopRightRadius: scaleSize(24),
    backgroundColor: tokens['bg-card'],
  }),
  TagList: scrollRow({ flexGrow: 0 }),
  /** At both ends. */
  EmptyItem: view({ width: 8 }),
  TagItem: touchable(
    {
      marginHorizontal: scaleSize(8),
      paddingHorizontal: scaleSize(24),
      borderRadius: scaleSize(28),
      backgroundColor: '#d1d3de3d',
    },
    { isActive: { backgroundColor: tokens['common-blue-bg'] } },
  ),
  TagText: text(
    {
      fontSize: scaleSize(26),
      lineHeight: scaleSize(56),
      color: tokens['common-primary'],
    },
    { isAndroid: { lineHeight: scaleSize(54) }, isActive: { color: tokens['common-blue'] } },
  ),
}))
