import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { mainRequest } from '@/core/request/mainRequest'
import type { Reply } from '@/core/request/Reply'

const sent = record({ ret: number, error_code: number, error_msg: text })

/** A server that is out of order refuses nothing. */
const isRefusal = ({ http_code = 200 }: Reply) => http_code < 500

/** A refusal decides what is done next: it answers too, with another `ret` than 1. */
export const sendMessage = (method: 'GET' | 'POST', path: string, message: object) =>
  mainRequest(path, message, AppConfig.node, { method, outlivesPage: true }, isRefusal).then(readAs(sent))

interface Greeting {
  u2?: number | string
  text: string
  /** Where it was written. */
  fr?: string
  from_profile_visit_member?: string
}

/** What the greeting takes, as far as the server has told it. */
interface GreetingFacts {
  consumeTicket?: number
  encodeKtid?: string
  co_id?: number | string
  license_id?: number | string
}

/** The first words to somebody whom the member does not know yet. */
export const sendGreeting = (
  { u2, text, fr, from_profile_visit_member }: Greeting,
  u: string | number | undefined,
  { consumeTicket, encodeKtid, co_id, license_id }: GreetingFacts = {},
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
