import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { id, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

/** A person whom the server recommends, alone or in a block of several. */
export interface RecFriend extends ContactCardData {
  /** Who is meant, once in a block. */
  rec_uid: number | string
}

const withUid = record({ rec_uid: id }, 'rec_uid')
const recFriend: Shape<RecFriend> = person => withUid(contactCardData(person))

/** The people of a block, as the feed and the network tab get it. */
export const recFriendsBlock = record({ rec_friend: listOf(recFriend) })

/** What answers a request for the people of a page. */
export const recFriendsReply = record({ style73: recFriendsBlock })

/** The member does not want to see such a block for seven days. */
export const setSevenDaysTub = () => {
  kel_get('/contact/recommend/v5/set_seven_days_tub', {}).catch(() => {})
}
