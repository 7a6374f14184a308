import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, listOf, number } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { contactCardData } from '@/page/record/person/ContactCardData'

/** Asks about the member's own friends. */
export const askAboutFriends = <T>(path: string, params: object, shape: Shape<T>) =>
  kt_get(`n/platform/api/network/${path}`, params, AppConfig.node).then(readAs(shape))

export const fetchFriendsCount = () =>
  askAboutFriends('friends_count', {}, record({ count: number })).then(
    ({ count = 0 }) => count,
    () => 0,
  )

const occupiedFriends = record({
  friends_occupied: listOf(contactCardData),
  has_more: flag,
  friends_occupied_by: number,
})

/** The friends whom more people want to know than they can answer. */
export async function fetchFriends(page: number) {
  const reply = await askAboutFriends('friends_occupied', { page, count: 10 }, occupiedFriends)
  const { friends_occupied: list = [], has_more: remain, friends_occupied_by } = reply
  return [{ list, remain, extra: { friends_occupied_by } }, page + 1] as const
}

/** Whether somebody is one of them. */
export const checkIsOccupied = (uid2?: number | string) =>
  askAboutFriends('check_friend_occupied', { uid2 }, record({ isOccupied: flag })).catch(() => ({ isOccupied: false }))

const frontFriends = record({
  /** Whether they are shown at all. */
  qualified_list_on: flag,
  qualified_friends_list: listOf(contactCardData),
  qualified: number,
  friends_occupied_by: number,
})

export const noFrontFriends = {
  qualified_list_on: false,
  qualified_friends_list: [],
  qualified: 0,
  friends_occupied_by: 0,
}

/** The friends whom many want to know. */
export const fetchFrontFriends = () =>
  askAboutFriends('friends_high_cons', {}, frontFriends).then(
    reply => ({ ...noFrontFriends, ...reply }),
    () => noFrontFriends,
  )
