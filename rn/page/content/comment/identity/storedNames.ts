import { currentPage } from '@/core/page/currentPage'
import type { Shape } from '@/core/record/Shape'
import { listOf } from '@/core/record/values'
import { getCache, getJson, saveJson } from '@/core/storage/hostStorage'
import { isOnlyContainsRealName } from '@/page/content/comment/userNames'
import { type CommentUserName, commentUserName, commentUserNames } from '@/page/record/comment/CommentUserName'

/** Under each key the names of one kind of content; the host writes them. */
export const offeredNames = {
  feed: 'normal_comment_usernames',
  gossip: 'normal_comment_usernames_community_identity',
  circle: 'circles_comment_usernames',
  comboCircle: 'combo_circle_comment_usernames',
  internCircle: 'combo_circle_intern_comment_usernames',
} as const

/** Whom the member chose last, by member. */
export const chosenNames = {
  feed: 'rn_feed_comment_usernames',
  gossip: 'rn_comment_usernames',
  asking: 'rn_asking_usernames',
} as const

/** Older hosts keep the lists in their cache. A missing one is empty. */
const readList = async (key: string, names: Shape<CommentUserName[]>) =>
  names((await getJson(key)) ?? (await getCache(key))) ?? []

export const readNames = (key: string) => readList(key, commentUserNames)

const ofMember = (key: string) => `${key}${currentPage.auth_info.u ?? ''}`

/** The kind alone finds a choice among the names that are offered. */
export const readChosenNames = (key: string) => readList(ofMember(key), listOf(commentUserName))

/** Keeps whom the member chose. Where only the real name is allowed, that was no choice: the last one still holds. */
export function saveUserNames(key: string, names: readonly CommentUserName[]) {
  if (!isOnlyContainsRealName(names)) saveJson(ofMember(key), names)
}
