import { runInAction } from 'mobx'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { OnGossipMenu } from '@/page/post/actions/onGossipMenu'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import type { FeedChange } from '@/page/record/feed/FeedChange'
import { changeGossip, changeGossipMenu, changeGossipVote } from '@/page/record/feed/feedChanges'
import { isFeedItem, showsGossip } from '@/page/record/feed/feedIds'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipChange } from '@/page/record/gossip/GossipChange'

/** The card of an anonymous post in a feed: in a block, or by itself. */
export class AnonymousPostCardStore extends FeedCardStore<Gossip> {
  override get styleData(): Gossip {
    return this.key ? super.styleData : this.data
  }

  get isTopTenStyle() {
    return Boolean(this.data.style35)
  }

  override get can_unwill() {
    return FeedUnwill.canShowUnwill(this.data)
  }

  override onFeedActionChanged(change: FeedChange) {
    const { fid, comment_count: cmts, praise_count: likes, spread_count: spreads, is_praised: mylike } = change
    if (!isFeedItem(this.data, fid)) return
    runInAction(() => {
      // The block of the post counts too.
      changeGossip([this.data], { id: fid, cmts, likes, spreads, mylike })
      super.onFeedActionChanged(change)
    })
  }

  /** The same, as lists of anonymous posts tell it: by the number of the post, and with its poll. */
  onGossipActionChanged({ vote, ...change }: GossipChange) {
    const { id, cmts, likes, spreads, mylike } = change
    if (!showsGossip(this.data, id)) return
    runInAction(() => {
      if (vote) this.onFeedVoteChanged({ vote, fid: id })
      changeGossip([this.data], change)
      this.changeBar({
        fid: id,
        comment_count: cmts,
        praise_count: likes,
        spread_count: spreads,
        is_praised: mylike,
      })
    })
  }

  readonly onGossipMenu: OnGossipMenu = (...change) => changeGossipMenu([this.data], ...change)

  /** Its count follows the server's alone. */
  protected override onShared() {}

  onFeedVoteChanged({ vote, fid }: Pick<Gossip, 'vote'> & { fid: number | string }) {
    changeGossipVote([this.data], { id: fid, vote })
  }
}
