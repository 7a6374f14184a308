import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { FRM_FRIEND_FEED, pingQuickCommentSuccess } from '@/page/content/feed/actions/feedPings'
import { PlainSocialCardStore } from '@/page/content/feed/cards/stores/PlainSocialCardStore'
import type { FriendNoticeBlock } from '@/page/content/feed/model/socialBlocks'

/** Something new of a contact. */
export class FriendFeedCardStore extends PlainSocialCardStore<FriendNoticeBlock> {
  protected override readonly frm = FRM_FRIEND_FEED

  protected override get contact() {
    return this.styleData.avatar_field ?? {}
  }

  protected override tellComment(context: PageContextValue, comment?: CommentRecord) {
    pingQuickCommentSuccess({ context, fid: this.data.id, fr: FRM_FRIEND_FEED })
    super.tellComment(context, comment)
  }

  protected override onCommentFailed(error: unknown) {
    toast_error_handler(error)
  }
}
