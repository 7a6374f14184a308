/*
 * Records that the page of an anonymous post was shown. The two exported functions divide the
 * cases by the kind of circle: one sends at once, the other first asks for the member's circles.
 * Each returns without sending in the other's case, so calling both for a page yields one event.
 * Both read the store when called, so the post has to be in it by then.
 */
import { currentPage } from '@/core/page/currentPage'
import { trackEvent } from '@/core/tracking/trackEvent'
import { isSameId } from '@/core/util/isSameId'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { GossipDetailRoute } from '@/page/content/anonymous/detail/gossipDetailRoute'
import { getUserIdentity } from '@/page/content/anonymous/list/columnRecords'
import { getCompanyAndCombinationCompany } from '@/page/content/circle/api/companyCircleApi'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

type Page = [store: GossipDetailStore, route: GossipDetailRoute]

/**
 * The order of the spreads decides between equal names: `srcPingArgs` yields to the fields written
 * here, and `more` wins over them. For a post that does not burn after reading, the condition
 * spreads `false`, which adds no field.
 */
function trackPage(store: GossipDetailStore, { header }: GossipDetailRoute, more: object) {
  const { gossipData: post, srcPingArgs } = store
  trackEvent('gossip_detail_page_show', {
    ...srcPingArgs,
    rn: 1,
    gid: header.gid,
    page_belong: 'gossip_detail',
    fr: header.fr,
    ...(isBurnAfterReadGossip(post) && { type: 'burn_after_read', traceid: post.burn_after_read_info?.trace_id }),
    ...more,
  })
}

/** The page is open. That of a circle of many companies is recorded once the member's own circles are known. */
export function trackShow(...[store, route]: Page) {
  if (store.isCombinationCircle) return
  const { headerData } = store
  trackPage(store, route, {
    user_identity: getUserIdentity(headerData.company_circle_post_label as string | undefined),
    label: headerData.company_circle_label,
    company_circle_visibility: headerData.company_circle_visibility,
    company_circle_operation_type: headerData.company_circle_operation_type,
  })
}

export async function trackCombinedShow(...[store, route]: Page) {
  if (!store.isCombinationCircle) return
  // The circle's id is read before the wait, whereas `trackPage` reads the post after it.
  const { combo_circle_id = '' } = store.gossipData.combo_info ?? {}
  const asked = getCompanyAndCombinationCompany({ reload: 0, uid: currentPage.auth_info.u })
  // A failed request counts as having no circles, so the event still goes out, with
  // `is_combo_circle_user` false.
  const { data } = await asked.catch(() => ({ data: [] }))
  const is_combo_circle_user = data.some(circle => isSameId(circle.combo_circle_id, combo_circle_id))
  trackPage(store, route, { combo_circle_id, is_combo_circle_user })
}
