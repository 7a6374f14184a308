import { debounce } from 'es-toolkit'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { FRM_FRIEND_FEED, pingAtPosition, pingQuickCommentSuccess } from '@/page/content/feed/actions/feedPings'
import type { CardTap } from '@/page/content/feed/cards/stores/FeedCardStore'
import { PlainSocialCardStore } from '@/page/content/feed/cards/stores/PlainSocialCardStore'
import type { FriendNoticeBlock } from '@/page/content/feed/model/socialBlocks'

/** Something new of a contact. */
export class FriendFeedCardStore extends PlainSocialCardStore<FriendNoticeBlock> {
  protected override readonly frm = FRM_FRIEND_FEED

  /** Opens the contact, once for several quick taps. */
  readonly onAvatarClick = debounce(
    ({ context, position }: CardTap) => {
      const { click_ping, target } = this.styleData.avatar_field ?? {}
      if (click_ping) pingAtPosition({ context, pingUrls: [click_ping], position })
      openSchema('', target)
    },
    250,
    { edges: ['leading'] },
  )

  protected override tellComment(context: PageContextValue, comment?: CommentRecord) {
    pingQuickCommentSuccess({ context, fid: this.data.id, fr: FRM_FRIEND_FEED })
    super.tellComment(context, comment)
  }

  protected override onCommentFailed(error: unknown) {
    toast_error_handler(error)
  }
}
