import { isEqual, isNotNil, pick, pickBy } from 'es-toolkit'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, number, text } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { poll } from '@/page/record/gossip/VoteBlock'
import { wishCard } from '@/page/record/gossip/WishCard'

/** New counts and states of an anonymous post, as they travel between pages. */
export const gossipChange = record(
  {
    id,
    cmts: number,
    likes: number,
    spreads: number,
    mylike: number,
    vote: poll,
    attitude_like_cnt: number,
    my_selected_cnt: number,
    attitude_text: text,
    is_my_gossip: flag,
    empid: text,
    /** "click" for a like from a card. */
    action: asItCame<string | undefined>(),
    delete_gossip_vote_status: number,
    is_excellent_gossip: number,
    wish_card_data: wishCard,
    /** By the sender's clock. Web pages leave it out. */
    sent_at: number,
  },
  'id',
)

export interface GossipChange extends Shaped<typeof gossipChange> {}

/** The counts that a change names, under the names of the post. */
export const countsOfGossip = ({ cmts, likes, spreads, mylike }: Partial<GossipChange>) => ({
  ...(cmts !== undefined && { cmts }),
  ...(likes !== undefined && { likes }),
  ...(spreads !== undefined && { spreads }),
  ...(mylike !== undefined && { mylike }),
})

const changeable = [
  'cmts',
  'likes',
  'spreads',
  'mylike',
  'vote',
  'attitude_text',
  'delete_gossip_vote_status',
  'is_excellent_gossip',
  'wish_card_data',
] as const

/** A count that is missing is 0, and a text without letters is none. */
const isSame = (one: unknown, other: unknown) => isEqual(one || undefined, other || undefined)

/**
 * Puts new counts and states into a post, or into the block that shows it in a feed. What was not sent stays, and what says
 * the same: a like brings the poll along, whose copy would draw the whole card. Whoever watches the post is drawn again.
 */
export const applyGossipChange = (post: Gossip, change: GossipChange) => {
  const fresh = pickBy(pick(change, changeable), (value, name) => isNotNil(value) && !isSame(value, post[name]))
  changeRecord(post, () => Object.assign(post, fresh))
}
