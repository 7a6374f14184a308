import type { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'

/** A friend whose birthday it is, as the card's block tells it in either design. */
export interface BirthdayFriend {
  key: string
  card: FeedCardStore
  name?: string
  avatar?: string
  /** Company and position. */
  desc?: string
  /** When the birthday is, in words. */
  day?: string
}

type Block = Pick<BirthdayFriend, 'name' | 'avatar' | 'desc'> & { name_sub_str?: string; sub_text?: string }

export const friendOf = (card: FeedCardStore): BirthdayFriend => {
  const { name, avatar, desc, name_sub_str, sub_text }: Block = card.styleData
  return { key: String(card.data.id ?? card.data.uuid), card, name, avatar, desc, day: name_sub_str || sub_text }
}

const wishesOf = ({ card }: BirthdayFriend) => card.quickComments?.option ?? []

/** Those who can be sent a ready-made wish. */
export const receiversOf = (friends: readonly BirthdayFriend[]) =>
  friends.filter(
    friend => friend.card.data.id !== undefined && friend.card.canShowQuickComments && wishesOf(friend).length > 0,
  )

/** What can be wished, each once. */
export const allWishes = (receivers: readonly BirthdayFriend[]) => [...new Set(receivers.flatMap(wishesOf))]
