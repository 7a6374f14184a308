import type { RouteRecord } from '@/core/page/RouteRecord'

const scenes = new Map(
  Object.entries({
    CompanyCircle: 'company_circle',
    GeneralCircle: 'general_circle',
    MajorFeedList: 'general_circle',
    ProfessionFeedList: 'general_circle',
    HotPostsListV7: 'hot_posts',
    FeedTopTen: 'hot_posts',
  }),
)

/** What kind of content the page lists, for the detail pages that it opens. */
export function getSrcBizScene({ req }: { req: RouteRecord }) {
  const { src_biz_scene, general_circle_id } = req.query ?? {}
  if (src_biz_scene) return src_biz_scene
  if (req.component === 'GossipCircle')
    return req.general_circle_id || general_circle_id ? 'general_circle' : 'company_circle'
  return scenes.get(req.component) ?? ''
}
