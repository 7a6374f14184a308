import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { interactionNotice } from '@/page/content/notice/interaction/InteractionNotice'

const entry = record(
  {
    notice_type: number,
    /** How many are unread. */
    new_cnt: number,
    /** What the server shows of the kind at once. */
    items: listOf(interactionNotice),
  },
  'notice_type',
)

export interface NoticeEntry extends Shaped<typeof entry> {}

const hub = record({ list: listOf(entry) })

/** The kinds with their news. */
export const askCommunityNotices = (params: object = {}) =>
  kel_get('/go_obrel/external/v2/get_community_notice', params).then(readAs(hub))

/** The same for those who can do without: a failure is an empty record. */
export const getCommunityNoticeApi = (params?: object) =>
  askCommunityNotices(params).catch((): Partial<Shaped<typeof hub>> => ({}))

/** Every kind counts as read. */
export const removeAllBadgeApi = () => kel_post('/go_obrel/external/v2/remove_all_badge')
