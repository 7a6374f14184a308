import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { mainRequest } from '@/core/request/mainRequest'
import type { DirectMessageFacts } from '@/page/network/note/useData'

const outlivesPage = true

/** Adds the note to a friend request that is on its way. */
export const addNote = (taskid: string, intent_msg: string) =>
  kel_get(
    'contact/v5/add_req_intent_msg',
    { intent_msg, taskid, have_intent_msg: Boolean(intent_msg) },
    AppConfig.online_url,
    { outlivesPage },
  )

/** The next note begins with it. Nobody waits for that. */
export const keepNote = (intent_msg: string) =>
  kel_get('sdk/member/update_cache_intent_msg', { intent_msg }, AppConfig.node).catch(() => {})

const sent = record({ ret: number, error_code: number, error_msg: text })

/** A refusal decides what is done next: it answers too. */
const sendMessage = (method: 'GET' | 'POST', path: string, message: object) =>
  mainRequest(path, message, AppConfig.node, { method, outlivesPage }, () => true).then(readAs(sent))

const fr = 'add_friend_tag_list_modal'

export interface DirectMessage {
  u2?: string
  text: string
  from_profile_visit_member?: string
}

export const sendFastContact = ({ u2, text, from_profile_visit_member }: DirectMessage) =>
  sendMessage('POST', 'bizmember/uh-chat/api/send_v2', {
    u2,
    msg_content: text,
    fr,
    from_profile_visit_member,
    is_new_template: 1,
  })

/** What a recruiter writes to a candidate. */
export const sendGreeting = (
  { u2, text, from_profile_visit_member }: DirectMessage,
  { consumeTicket, encodeKtid, co_id, license_id }: DirectMessageFacts,
  u: string | number | undefined,
) =>
  sendMessage('GET', 'sdk/jobs/recruiter/send', {
    from_profile_visit_member,
    is_new_template: 1,
    greet_text: text,
    search_double_exposure: 0,
    is_has_name: 0,
    pay_num: consumeTicket,
    jid: 0,
    fr,
    u2,
    u,
    candidate: encodeKtid,
    client: 'app',
    co_id,
    lic_id: license_id,
    data_version: '4.1',
    is_show_greet_next: false,
  })
