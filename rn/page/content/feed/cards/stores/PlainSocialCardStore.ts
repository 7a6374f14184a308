import { debounce } from 'es-toolkit'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { type CardTap, FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { sendAddMycomment, sendFeedActionChangedBroadcast } from '@/page/post/actions/feedNews'
import { pingAtPosition } from '@/page/post/actions/feedPings'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { NoticeBlock } from '@/page/record/feed/socialBlocks'

/** A notice among what friends do. Whoever makes it has put its block into the item's `styleData`. */
export class PlainSocialCardStore<Block extends object = NoticeBlock> extends FeedCardStore<Block> {
  /** Opens the contact, once for several quick taps. */
  readonly onAvatarClick = debounce(
    ({ context, position }: CardTap) => {
      const { click_ping, target } = this.contact
      if (click_ping) pingAtPosition({ context, pingUrls: [click_ping], position })
      openSchema('', target)
    },
    250,
    { edges: ['leading'] },
  )

  override get styleData() {
    const { styleData, style56, style63 } = this.data
    // A newer record of the item comes as the server sent it.
    return (styleData ?? style56 ?? style63 ?? {}) as Block
  }

  /** Whom the notice tells of. */
  protected get contact(): Pick<NoticeBlock, 'target' | 'click_ping'> {
    return this.styleData
  }

  protected override tellComment({ react_id }: PageContextValue, comment?: CommentRecord) {
    const { data: feed } = this
    const { id: fid } = feed
    if (comment && fid !== undefined) sendAddMycomment({ react_id, comment, fid })
    if (feed.common?.action_bar) sendFeedActionChangedBroadcast({ feed })
  }
}
