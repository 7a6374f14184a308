import { makeObservable, observableRef, runInAction } from 'mobx'
import type { PageContextValue } from '@/core/page/PageContext'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { acceptPublishTaskUpdate } from '@/page/content/publish/queue/acceptPublishTaskUpdate'
import { sendAddMycomment, sendFeedActionChangedBroadcast } from '@/page/post/actions/feedNews'
import { pingQuickCommentSuccess } from '@/page/post/actions/feedPings'
import { ThemeTagStore } from '@/page/post/blocks/text/ThemeTagStore'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { BlockKey } from '@/page/record/feed/cardBlocks'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock } from '@/page/record/feed/PostBlock'

/** The card of a real-name post, in any of its designs. */
export class PostCardStore<Block extends object = PostBlock> extends FeedCardStore<Block> {
  /** The theme that the post belongs to, if any. */
  tagStore?: ThemeTagStore
  protected override readonly collectedAs = Boolean

  constructor(data: FeedItem, key: BlockKey) {
    super(data, key)
    this.tagStore = this.newTagStore()
    makeObservable(this, { tagStore: observableRef })
  }

  /** The designs share these fields, where they have them. */
  private get post() {
    return this.styleData as PostBlock
  }

  get hot_posts_tag() {
    return this.post.hot_posts_tag
  }

  get quote_card() {
    return this.post.quote_card
  }

  get note() {
    return this.post.note
  }

  get show_note() {
    return Boolean(this.note?.text)
  }

  get local_task_target() {
    return this.data.local_task_target
  }

  override takeItem(item: FeedItem) {
    runInAction(() => {
      super.takeItem(item)
      if (this.post.tag !== this.tagStore?.data) this.tagStore = this.newTagStore()
    })
  }

  /** Takes a newer record of a post on its way, unless it is older than what is shown. The theme stays the one it has. */
  updateFromPublishTask(newer: FeedItem) {
    if (!acceptPublishTaskUpdate(this.data, newer)) return
    const tag = this.data.style1?.tag
    this.takeItem(tag && newer.style1 ? { ...newer, style1: { ...newer.style1, tag } } : newer)
  }

  onThemeFollowed(change: { tag_id: number | string; state: number }) {
    this.tagStore?.onThemeFollowed(change)
  }

  protected override tellComment(context: PageContextValue, comment?: CommentRecord) {
    const { data: feed } = this
    const { id: fid } = feed
    if (fid === undefined) return
    pingQuickCommentSuccess({ context, fid })
    if (comment) sendAddMycomment({ react_id: context.react_id, comment, fid })
    if (feed.common?.action_bar) sendFeedActionChangedBroadcast({ feed })
  }

  private newTagStore() {
    const { tag } = this.post
    return tag && new ThemeTagStore(tag)
  }
}
