import { readAs, record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { interactionNotice } from '@/page/content/notice/interaction/InteractionNotice'

/** New comments under what the member follows. Reading the list marks it as read. */
export const getListApi = (params: object = {}) =>
  kel_get('/go_obrel/external/v2/get_focus_content_received_read', params).then(
    readAs(record({ list: listOf(interactionNotice), remain: number })),
  )
