import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const follower = record(
  {
    id,
    name: text,
    avatar: text,
    company: text,
    position: text,
    time_str: text,
    /** Whether the member follows them too. */
    followed: flag,
    target: text,
  },
  'id',
)

/** Somebody who follows the member. */
export interface NewFollower extends Shaped<typeof follower> {}

/** Reading the list marks it as read. */
export const getListApi = (params: object = {}) =>
  kel_get('/go_obrel/external/v2/get_follow_received_read', params).then(
    readAs(record({ list: listOf(follower), remain: number })),
  )
