import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** Two columns: the entries of the first level, and beside them those of the second. */
export const TwoLevelListParts = makeParts(tokens => ({
  MainWrapper: view({ flex: 1, flexDirection: 'row' }),
  LeftList: scrollView({
    flexGrow: 0,
    flexShrink: 0,
    width: scaleSize(260),
    minHeight: '100%',
    backgroundColor: tokens['tag-gray-bg'],
  }),
  RightList: scrollView({ flex: 1, backgroundColor: tokens['bg-card'] }),
  OptionItem: touchable(
    { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 8, paddingHorizontal: 16 },
    { opened: { backgroundColor: tokens['bg-card'] } },
  ),
  OptionText: text(
    { flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] },
    {
      opened: { fontWeight: '600', color: tokens['common-primary'] },
      chosen: { fontWeight: '600', color: tokens['common-blue'] },
    },
  ),
  EmptyItem: view({ width: '100%', height: 20 }),
}))
