import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** The list page of a live room. The names are those that callers know. */
export const LivePageParts = makeParts(tokens => ({
  LivePageFeedList: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Contianer: view({ flex: 1, position: 'relative', backgroundColor: tokens['bg-card'] }),
  lineView: view({ height: scaleSize(1), backgroundColor: tokens['common-border'] }),
  LoadMore: touchable({ backgroundColor: tokens['bg-card'] }),
  LoadMoreContent: view({ alignItems: 'center', justifyContent: 'center', height: scaleSize(88) }),
  LoadMoreText: text({ fontSize: scaleSize(28), color: tokens['common-secondary'] }),
  FeatureContainer: view({
    paddingHorizontal: scaleSize(40),
    paddingVertical: scaleSize(30),
    backgroundColor: tokens['bg-page'],
  }),
}))
