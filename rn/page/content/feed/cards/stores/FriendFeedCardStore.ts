/*
 * Adapts the plain notice card to blocks that keep their contact under `avatar_field`, and sends
 * one more ping before the usual news of a ready-made comment.
 */
import type { PageContextValue } from '@/core/page/PageContext'
import { PlainSocialCardStore } from '@/page/content/feed/cards/stores/PlainSocialCardStore'
import { FRM_FRIEND_FEED, pingQuickCommentSuccess } from '@/page/post/actions/feedPings'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FriendNoticeBlock } from '@/page/record/feed/socialBlocks'

/** Something new of a contact. */
export class FriendFeedCardStore extends PlainSocialCardStore<FriendNoticeBlock> {
  protected override readonly frm = FRM_FRIEND_FEED

  protected override get contact() {
    // Without the field an avatar tap still has an object to destructure, with neither ping nor
    // target.
    return this.styleData.avatar_field ?? {}
  }

  protected override tellComment(context: PageContextValue, comment?: CommentRecord) {
    pingQuickCommentSuccess({ context, fid: this.data.id, fr: FRM_FRIEND_FEED })
    super.tellComment(context, comment)
  }
}
