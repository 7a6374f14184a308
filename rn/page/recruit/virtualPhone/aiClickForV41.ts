import { AppConfig } from '@/core/config/AppConfig'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { showProgressUntil, showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { openSchema } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { get } from '@/core/request/formPost'
import { kt_get } from '@/core/request/kt_get'
import { codeOf, type Reply } from '@/core/request/Reply'
import { err_to_msg } from '@/core/request/RequestError'
import { parse_json } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import { askByHost } from '@/page/recruit/virtualPhone/askByHost'
import { callRefusal, callStatus, couponNote } from '@/page/recruit/virtualPhone/callStates'
import { tellPhoneState } from '@/page/recruit/virtualPhone/phoneStates'
import { startCall } from '@/page/recruit/virtualPhone/startCall'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

interface Call {
  context: Pick<PageContextValue, 'auth_info' | 'react_id'>
  /** Whom to call. */
  to_uid?: number | string
  virtualPhoneStatus?: VirtualPhoneStatus | null
  /** Learns that a coupon was spent, and for what. */
  callback?: (reach_id?: number | string) => void
  fr?: string
}

/** Calls somebody by a number of the network's, asks for a coupon first, or says why it cannot be. */
export async function aiClickForV41(call: Call) {
  const { context, to_uid, virtualPhoneStatus: status = {} } = call
  if (!status) return
  const refusal = callRefusal(status)
  if (refusal) return toast(refusal)

  await openAfterAsking('call', async () => {
    // Some companies have lines of their own.
    const asked = kt_get<{ schema?: string }>('enterprise/dial_phone', { uid2: to_uid }).catch(() => undefined)
    const line = await showProgressWhenSlow(asked)
    if (line?.schema) openSchema(context.react_id, line.schema)
    else if (callStatus.includes(status.call_state_new)) confirmCoupon(call, status)
    else await sendPush(call, status.reach_id)
  })
}

const confirmCoupon = (call: Call, status: VirtualPhoneStatus) =>
  askByHost({
    title: '本次将消耗1个电话沟通券',
    subTitle: couponNote(status),
    btnText: '确定',
    onConfirm: () => void openAfterAsking('paid call', () => spendCoupon(call)),
  })

const reach = record({ reach_id: id })

interface Answer {
  data?: unknown
  msg?: string
}

const ask = (path: string, params: object) =>
  get(appendParams(`${AppConfig.node}sdk/jobs/virtual_phone/${path}`, params)).then(parse_json<Answer>)

const failed = '请求失败，请稍后重试'

/** What was reached, if the server agrees; else its text is shown. */
function granted(reply: Reply<Answer>) {
  if (codeOf(reply.code) === 0) return reach(reply.data) ?? {}
  toast(err_to_msg(reply, failed))
  return undefined
}

async function spendCoupon({ context: { auth_info, react_id }, to_uid, callback, fr = 'profile' }: Call) {
  const params = { ...auth_info, to_uid, fr, client: 'app', data_version: '4.0' }
  try {
    const reply = await showProgressUntil('请求中...', ask('reach_final', params))
    const reached = reply && granted(reply)
    if (!reached) return
    callback?.(reached.reach_id)
    startCall(react_id, reached.reach_id)
  } catch {
    toast(failed)
    // A lost answer may have been a yes: nobody is to pay twice.
    if (to_uid !== undefined) await tellPhoneState(to_uid)
  }
}

/** Lets the server ask the talent for the call, which is free. */
async function sendPush({ context: { auth_info, react_id }, to_uid }: Call, reach_id?: number | string) {
  try {
    const reply = await ask('send_push', { reach_id, version: '1.0.0', to_uid, ...auth_info })
    const reached = reply && granted(reply)
    if (reached) startCall(react_id, reached.reach_id)
  } catch {
    toast(failed)
  }
}
