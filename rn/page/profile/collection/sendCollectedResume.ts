/*
 * Reads the JSON that the opener put into the route, sends the resume with it, and on success
 * tracks the sending and broadcasts it to other pages.
 */
import { readRoute } from '@/core/config/routeFields'
import { broadcast } from '@/core/events/broadcast'
import { type Json, readJson } from '@/core/host/Json'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ping, ping_catch_error } from '@/core/tracking/ping'
import { sendResume } from '@/page/job/sendResume'

const route = record({ scene: text, from: text, fr: text, sendResumeParams: text, sendPingParams: text })

const sendParams = record({ ejid: text, traceid: text, fr: text })
/** `pair` holds the job's number and that of who put it up, joined by "_". */
const pingParams = record({ pair: text, from: text, fr: text })

/** Sends the resume for which the page was opened. Answers whether it went through. */
export async function sendCollectedResume(req: RouteRecord) {
  const opener = readRoute(req, route)
  // A value that is absent reads as an empty object, so opening the page without `sendPingParams`
  // still allows sending.
  const read = (given?: string) => readJson<unknown>(given as Json<unknown>, {})
  const params = sendParams(read(opener.sendResumeParams)) ?? {}
  const { pair = '', from, fr } = pingParams(read(opener.sendPingParams)) ?? {}
  // "62007_1003" gives `jid` "62007" and `u2` "1003". An empty pair gives an empty `jid` and no
  // `u2`: the ping then reports 0 for both, and the job's `id` becomes undefined, which leaves
  // `ejid` to name the job.
  const [jid, u2] = pair.split('_')

  const { ejid, traceid } = params
  // The ping prefers `from` and `fr` of `sendPingParams` and falls back to the route's when they
  // are empty.
  const onSent = () => {
    const source = { scene: opener.scene, from: from || opener.from, fr: fr || opener.fr }
    ping('jobs_candidate_send_resume', { ...source, jid: jid || 0, u2: u2 || 0 })
    broadcast({ type: 'send_resume_success', from: opener.from, fr: opener.fr, ...params })
  }
  return sendResume({
    job: { id: Number(jid) || undefined, ejid, traceid },
    fr: params.fr,
    query: params,
    progress: '正在投递...',
    success: '投递成功',
    onSent,
    tell: toast_error_handler,
    onRefused: e => ping_catch_error({ e, error_from: 'CanTalkCollection handleSendResume' }),
  })
}
