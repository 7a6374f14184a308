import { fetchCircleRows } from '@/page/network/circle/friendCircle'

/** Why nothing stands in a list of friends' posts. */
export const FRIEND_FEED_EMPTY_TYPE = Object.freeze({
  NO_FEED: 'no_feed',
  /** The member has chosen nobody for the friend circle yet. */
  NO_CHOOSE_ACQUAINT: 'no_choose_acquaint',
  ACQUAINT_NO_FEED: 'acquaint_no_feed',
  /** One of the two: that is still to be found out. */
  ACQUAINT_CHECK: 'acquaint_check',
})

export type FriendFeedEmptyType = (typeof FRIEND_FEED_EMPTY_TYPE)[keyof typeof FRIEND_FEED_EMPTY_TYPE]

export async function checkCircle(): Promise<FriendFeedEmptyType> {
  const { list } = await fetchCircleRows('sdk/profile/anquaint_friends_list', { page: 0 })
  return list.length > 0 ? FRIEND_FEED_EMPTY_TYPE.ACQUAINT_NO_FEED : FRIEND_FEED_EMPTY_TYPE.NO_CHOOSE_ACQUAINT
}
