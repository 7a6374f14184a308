/*
 * Builds one recommender record from either of two sources: the article's own `rec_uinfo`, or the
 * parameters of the route that opened the page. The two are not mixed field by field, except that
 * `position_judge` comes from the article in both cases.
 */
import { readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'

/** Whose recommendation led to the article. */
export interface RecommenderInfo {
  avatar?: string
  uid?: number | string
  name?: string
  position?: string
  memSt?: number
  memId?: number
  judge?: number
  position_judge?: number
  /** 1 for one whose recommendations are worth gold. */
  good_rec?: number
  trackable_token?: string
}

const named = record({
  recomm_avatar: text,
  recomm_id: text,
  recomm_name: text,
  recomm_position: text,
  recomm_memst: number,
  recomm_memid: number,
  recomm_judge: number,
  good_rec: number,
})

/** The article names its recommender, or else the page that opened it. */
export function getRecInfo({ rec_uinfo }: Pick<ArticleFeed, 'rec_uinfo'>, req: RouteRecord): RecommenderInfo {
  // An `id` that is empty or 0 counts as no recommender, so the route is asked instead.
  if (rec_uinfo?.id) {
    const { src: avatar, id: uid, memst: memSt, mem_id: memId, rec_user_level, ...info } = rec_uinfo
    const { name, position, judge, position_judge, trackable_token } = info
    // The level "gold" becomes 1 and anything else, a missing level included, becomes 0. The route
    // below hands over its own number as it is.
    const good_rec = rec_user_level === 'gold' ? 1 : 0
    return { avatar, uid, name, position, memSt, memId, judge, position_judge, good_rec, trackable_token }
  }
  const route = readRoute(req, named)
  // `trackable_token` stays undefined here, because the route has no field for it.
  return {
    avatar: route.recomm_avatar,
    uid: route.recomm_id,
    name: route.recomm_name,
    position: route.recomm_position,
    memSt: route.recomm_memst,
    memId: route.recomm_memid,
    judge: route.recomm_judge,
    position_judge: rec_uinfo?.position_judge,
    good_rec: route.good_rec,
  }
}
