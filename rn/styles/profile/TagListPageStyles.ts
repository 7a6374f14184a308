import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** A page of tags that wrap, under a search box. */
export const TagListPageStyles = makeParts(() => ({
  Container: view({ flex: 1, backgroundColor: color.gray_100 }),
  SearchContainer: view({
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleSize(120),
    backgroundColor: color.gray_100,
  }),
  ContentContainer: view({ flex: 1, padding: scaleSize(32), backgroundColor: color.gray_000 }),
  // The last tag of a full row ends flush.
  TagListContainer: view({
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-start',
    marginRight: scaleSize(-8),
  }),
  TagItemWrapper: view({ marginRight: scaleSize(8), marginBottom: scaleSize(16) }),
  EmptyStateContainer: view({
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: scaleSize(120),
    backgroundColor: color.gray_000,
  }),
  EmptyIllustration: image({ width: scaleSize(300), height: scaleSize(300) }),
  EmptyStateText: text({ fontSize: scaleSize(28), lineHeight: scaleSize(40), color: '#7c7e8c' }),
}))
