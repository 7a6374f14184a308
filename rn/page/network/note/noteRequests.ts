import { AppConfig } from '@/core/config/AppConfig'
import { kel_get } from '@/core/request/kel_get'
import { sendGreeting, sendMessage } from '@/page/network/chat/directMessages'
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

const fr = 'add_friend_tag_list_modal'

interface DirectMessage {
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
export const greetCandidate = (message: DirectMessage, facts: DirectMessageFacts, u: string | number | undefined) =>
  sendGreeting({ ...message, fr }, u, facts)
