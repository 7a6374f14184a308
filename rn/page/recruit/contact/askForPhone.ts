import { openAfterAsking } from '@/core/form/openAfterAsking'
import { showProgressUntil, showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { currentPage } from '@/core/page/currentPage'
import type { PageContextValue } from '@/core/page/PageContext'
import { readAs, record } from '@/core/record/record'
import { id, number } from '@/core/record/values'
import { codeOf, type Reply } from '@/core/request/Reply'
import { parse_json } from '@/core/request/readReply'
import { ping } from '@/core/tracking/ping'
import { type CardPlace, cardFields } from '@/page/recruit/contact/talentRecords'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import type { TalentList } from '@/page/recruit/talent/TalentListContext'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'
import { callRefusal, callStatus, couponNote } from '@/page/recruit/virtualPhone/callStates'
import { getPhoneStates, tellPhoneState } from '@/page/recruit/virtualPhone/phoneStates'
import { getVirtualPhoneRight } from '@/page/recruit/virtualPhone/requests'
import { startCall } from '@/page/recruit/virtualPhone/startCall'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'
import { onVirtualPhoneBtn } from '@/page/recruit/virtualPhone/virtualPhoneChanged'

/** What a tap leads to: a text that says why not, the question before a coupon is spent, or a call that is free. */
export type PhoneStep = { say: string } | 'ask' | 'push' | undefined

/** In what the cards differ. */
export interface PhoneVariant {
  /** By the newest state and the coupons that are left. */
  decide?: (status: VirtualPhoneStatus, coupons: number | undefined) => PhoneStep
  /** After a coupon was spent. */
  spentText?: (left: number) => string
  /** False: the request names no version. */
  tellsVersion?: boolean
}

const usualStep = (status: VirtualPhoneStatus): PhoneStep => {
  const refusal = callRefusal(status)
  if (refusal) return { say: refusal }
  return callStatus.includes(status.call_state_new) ? 'ask' : 'push'
}

const usualText = (left: number) => `索要中，电话沟通券余额：${left}`

const remaining = readAs(record({ data: record({ remain: number }) }))

/** How many coupons the seat has left, as far as the server tells. */
const countCoupons = async () => remaining(await getVirtualPhoneRight()).data?.remain

interface Ask extends CardPlace {
  context: Pick<PageContextValue, 'react_id'>
  talent: TalentItem
  list: TalentList
  variant?: PhoneVariant
}

/** Asks for a talent's phone. Only a yes spends a coupon, and a state changes once the server has agreed. */
export const askForPhone = (ask: Ask) =>
  openAfterAsking(`phone of ${ask.talent.uid}`, async () => {
    const { talent, list, variant = {} } = ask
    const tapped = talent.virtualPhonebtnStatus ?? {}
    const asked = Promise.all([countCoupons(), getPhoneStates([talent.uid], list.facts().dataVersion)])
    const [coupons, states] = await showProgressWhenSlow(asked)
    const fresh = states.get(String(talent.uid))
    const status = { ...tapped, ...fresh }
    if (fresh) showPhoneState(ask, status)

    ping('jobs_askfor_phone_click', {
      ...cardFields(talent, list.facts(), ask),
      fr: list.facts().fr ?? '',
      reach_type: tapped.reach_type,
      call_state_new: tapped.call_state_new,
      reach_nbr: coupons,
      identification_status: tapped.verify_status?.identification_status,
    })
    const step = (variant.decide ?? usualStep)(status, coupons)
    if (step === 'ask') askBeforeSpending(ask, status)
    else if (step === 'push') await sendPush(ask, status.reach_id)
    else if (step) toast(step.say)
  })

/** In this list and in all others that are open. */
function showPhoneState({ talent, list }: Ask, virtualPhonebtnStatus: VirtualPhoneStatus) {
  list.change(talent, { virtualPhonebtnStatus })
  onVirtualPhoneBtn(talent.uid, virtualPhonebtnStatus)
}

const isAskedFor = 6

const askBeforeSpending = (ask: Ask, status: VirtualPhoneStatus) =>
  ask.list.askPhoneQuestion({
    title: '确定消耗1张电话沟通券吗？',
    subTitle: couponNote(status),
    btnText: '确定',
    onConfirm: () => void openAfterAsking(`coupon for ${ask.talent.uid}`, () => spendCoupon(ask)),
  })

const reach = record({ reach_id: id })
const failed = '请求失败，请稍后重试'

/** What was reached; a refusal rejects with its text. */
async function askReach(path: string, params: object) {
  const options = { read: parse_json, outlivesPage: true }
  const reply: Reply<{ data?: unknown; msg?: string }> = await workbenchGet(
    `sdk/jobs/virtual_phone/${path}`,
    params,
    options,
  )
  const reached = reach(reply.data)
  if (codeOf(reply.code) !== 0 || !reached) throw reply.msg || failed
  return reached
}

async function spendCoupon(ask: Ask) {
  const { talent, list, variant = {}, ...place } = ask
  const { uid } = talent
  const { fr, dataVersion = 4 } = list.facts()
  const { spentText = usualText, tellsVersion = true } = variant
  const data_version = dataVersion === 4 ? '4.0' : ''
  const params = { to_uid: uid, fr, client: 'app', ...(tellsVersion && { data_version }) }
  try {
    const { reach_id } = await showProgressUntil('请求中...', askReach('reach_final', params))
    const status = { ...talent.virtualPhonebtnStatus, call_state_new: isAskedFor, ...(reach_id && { reach_id }) }
    showPhoneState(ask, status)
    ping('jobs_askfor_phone_confirm', cardFields(talent, list.facts(), place))
    const left = await countCoupons()
    toast(left === undefined ? '操作成功' : spentText(left))
  } catch (error) {
    toast_error_handler(error, failed)
    // A lost answer may have been a yes: nobody is to pay twice.
    await tellPhoneState(uid)
  }
}

/** Lets the server ask the talent for the call, which is free. */
async function sendPush({ context, talent }: Ask, reach_id?: number | string) {
  try {
    // Here the app's own version counts, where it is known.
    const params = { reach_id, version: '1.0.0', to_uid: talent.uid, ...currentPage.credentials }
    const reached = await askReach('send_push', params)
    const call = reached.reach_id ?? reach_id
    if (call === undefined) throw failed
    startCall(context.react_id, call)
  } catch (error) {
    toast_error_handler(error, failed)
  }
}
