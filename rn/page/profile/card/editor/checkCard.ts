/*
 * Sends the filled card through the editor's markRefused and records each stage of that as a
 * tracking event. An empty card ends with no_info and no request. A failed request is recorded and
 * swallowed, so a caller awaiting this does not see it throw.
 */
import { isEmptyObject } from 'es-toolkit'
import { plainReq } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { err_to_msg } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'
import type { CardEditor } from '@/page/profile/card/CardEditor'
import { judgedOfCard } from '@/page/profile/card/cardChecks'
import { valuesOf } from '@/page/profile/edit/badInput'

/** Has the server judge what stands on the card. The form does without it. */
export async function checkCard(editor: CardEditor, page_type = 'EditContactCard', types = judgedOfCard) {
  const { card, page } = editor
  const track = (action: string, fields?: object) =>
    ping('profile_batch_check_field_track', {
      ...plainReq(page.req),
      page_type,
      action,
      ...fields,
    })
  if (isEmptyObject(card)) return track('no_info')
  track('begin_req', { checkList: toJson(types), fieldList: toJson(valuesOf(card, types)) })
  try {
    // The await stands inside the argument, so req_ok is sent only once the answer is there; a
    // rejection goes to the catch without it.
    track('req_ok', { resData: toJson(await editor.markRefused(types)) })
  } catch (error) {
    track('req_error', { err_msg: err_to_msg(error) })
  }
}
