import type { PageContextValue } from '@/core/page/PageContext'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { sendAddMycomment, sendFeedActionChangedBroadcast } from '@/page/content/feed/actions/feedNews'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { NoticeBlock } from '@/page/content/feed/model/socialBlocks'

/** A notice among what friends do. Whoever makes it has put its block into the item's `styleData`. */
export class PlainSocialCardStore<Block extends object = NoticeBlock> extends FeedCardStore<Block> {
  override get styleData() {
    const { styleData, style56, style63 } = this.data
    // A newer record of the item comes as the server sent it.
    return (styleData ?? style56 ?? style63 ?? {}) as Block
  }

  protected override tellComment({ react_id }: PageContextValue, comment?: CommentRecord) {
    const { data: feed } = this
    const { id: fid } = feed
    if (comment && fid !== undefined) sendAddMycomment({ react_id, comment, fid })
    if (feed.common?.action_bar) sendFeedActionChangedBroadcast({ feed })
  }
}
