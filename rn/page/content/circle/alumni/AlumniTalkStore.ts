/*
 * Feeds a gossip list with the posts of one school's circle, a page at a time, through the loading
 * that GossipListStore brings along.
 */
import { currentPage } from '@/core/page/currentPage'
import { GossipListStore } from '@/page/content/anonymous/list/GossipListStore'
import { getFeedsApi } from '@/page/content/circle/api/generalCircleApi'
import { asFeedPage } from '@/page/record/gossip/GossipPage'

/** What alumni write in the circle of their school. */
export class AlumniTalkStore extends GossipListStore {
  protected override readonly mayHaveNone = true
  readonly load = this.pages.load
  readonly reload = this.pages.refresh

  constructor(private readonly general_circle_id: number | string) {
    super()
  }

  protected override async askPage(page: number) {
    const { general_circle_id } = this
    // The member's id is read at each request, not when the store is made.
    return asFeedPage(await getFeedsApi({ general_circle_id, uid: currentPage.auth_info.u, page, show_header: 0 }))
  }
}
