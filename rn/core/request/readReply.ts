import { askCaptcha } from '@/core/request/askCaptcha'
import { loginExpiredText, showLoginExpired } from '@/core/request/loginExpired'
import { codeOf, messageOf, type Reply } from '@/core/request/Reply'
import { type RequestError, unknownText } from '@/core/request/RequestError'
import { replyIn } from '@/core/request/scriptFetch'
import { isSeatLost, leaveWorkbench } from '@/core/request/seatLost'

/** What a failure rejects with. */
type Rejection = (error: RequestError, reply: Reply) => unknown

interface Policy {
  /** Without it an expired login resolves with nothing, once its dialog is open. */
  expired?: Rejection
  limited: Rejection
  refused: Rejection
  /** Replies that resolve as they come, although they do not say "ok". */
  tolerates?: (reply: Reply) => boolean
  /** Who answers is no server of ours, and must not open our dialogs. */
  isStranger?: boolean
  /** Whether the recruiter's seat may have been taken back. */
  needsSeat?: boolean
  /** Every failure rejects with the response, and the reason as its `json`. */
  inResponse?: boolean
}

const text: Rejection = ({ msg }) => msg
export const record: Rejection = error => error
const plainReply: Rejection = (_error, reply) => reply
const codes: Rejection = (_error, { code, error_code }) => ({ code, error_code })
/** The reply's own fields win. */
export const overlaid: Rejection = ({ msg, err_code }, reply) => ({ msg, err_code, ...reply })

/** Readers of the responses that screens fetch themselves. They differ in what a failure rejects with. */
export const parse_json = reader({ limited: text, refused: text })
export const parse_json_info = reader({ limited: record, refused: record })
export const parse_json_info2 = reader({ limited: record, refused: overlaid })
export const parse_json_original_err = reader({ limited: record, refused: plainReply, inResponse: true })
export const parse_json_original_err_t = reader({
  expired: codes,
  limited: record,
  refused: plainReply,
  inResponse: true,
})
export const parse_json_for_jobs_workbench = reader({ limited: record, refused: text, needsSeat: true })
export const parseStranger = reader({ limited: record, refused: record, isStranger: true })

function reader(policy: Policy) {
  return <Fields = unknown>(response: Response) => readReply<Fields>(response, policy)
}

export async function readReply<Fields>(response: Response, policy: Policy) {
  // Some devices hand the body over only once a timer has fired.
  setTimeout(() => {}, 0)
  try {
    return check(await replyIn(response), response, policy) as Reply<Fields> | undefined
  } catch (error) {
    throw policy.inResponse ? Object.assign(response, { json: error }) : error
  }
}

function check(reply: Reply, response: Response, policy: Policy) {
  const { expired, limited, refused, tolerates, isStranger, needsSeat } = policy
  const { result, code, error_code } = reply
  // Older services answer `code` 0, "0", "" or false in the place of `result`.
  if (result === 'ok' || (code !== null && codeOf(code) === 0)) return reply

  const failure = (msg: string) => ({ msg, message: msg, err_code: code ?? error_code, err_body: response })
  const refusal = () => refused(failure(messageOf(reply) || unknownText + JSON.stringify(reply)), reply)
  if (isStranger) throw refusal()

  if (codeOf(code) === 20002 || codeOf(error_code) === 20002) {
    showLoginExpired()
    if (expired) throw expired(failure(loginExpiredText), reply)
    return undefined
  }
  if (needsSeat && isSeatLost(reply)) {
    leaveWorkbench()
    return undefined
  }
  const limitedText = messageOf(reply) || '请求过于频繁，请稍后再试'
  if (askCaptcha(reply, response.status, response.url, limitedText)) throw limited(failure(limitedText), reply)
  if (tolerates?.(reply)) return reply
  throw refusal()
}
