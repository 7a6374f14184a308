import { AppConfig } from '@/core/config/AppConfig'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { hostAsked } from '@/core/host/hostAsked'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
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
import { callStatus, noCallStatus, noCoupon } from '@/page/recruit/virtualPhone/callStates'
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
  const { call_state_new, call_tip_new, reach_id } = status
  if (noCallStatus.includes(call_state_new)) return toast(call_tip_new || '暂时无法拨打电话')
  if (noCoupon.includes(call_state_new)) return toast(call_tip_new || '电话沟通券不足')

  await openAfterAsking('call', async () => {
    // Some companies have lines of their own.
    const asked = kt_get<{ schema?: string }>('enterprise/dial_phone', { uid2: to_uid }).catch(() => undefined)
    const line = await showProgressWhenSlow(asked)
    if (line?.schema) openSchema(context.react_id, line.schema)
    else if (callStatus.includes(call_state_new)) confirmCoupon(call, status)
    else await sendPush(call, reach_id)
  })
}

/** The tip of this state is about the call, not about why there is none. */
const withNote = 3
const isVerified = 3

function confirmCoupon(call: Call, { call_state_new, call_tip_new, verify_status }: VirtualPhoneStatus) {
  const warning =
    verify_status?.identification_status === isVerified ? '' : '该用户未进行实名认证，请仔细判断，谨防虚假信息。'
  const dialog = {
    dialog_type: 'dialog_a',
    title: '本次将消耗1个电话沟通券',
    sub_title: (call_state_new === withNote && call_tip_new) || warning,
    button1_text: '确定',
    button1_style: 'button_xl_block_black_round',
    button2_text: null,
    image_url: null,
    show_close: true,
  } as const
  // The close mark of some hosts answers as a second button would: it spends nothing.
  hostAsked(
    KeltoNative.dialog_v5,
    toJson(dialog),
    () => void openAfterAsking('paid call', () => spendCoupon(call)),
    () => {},
  )
}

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
