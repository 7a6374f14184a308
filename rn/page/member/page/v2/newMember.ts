import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import type { AskOptions } from '@/core/request/mainRequest'
import { order } from '@/page/member/pay/payRequests'

const addOn = record({
  offer_id: id,
  title: text,
  promo_subscript: text,
  sub_desc: text,
  /** In yuan, and what it costs elsewhere. */
  cost: number,
  show_price: number,
  pack_type: text,
  equity_type: text,
})
/** A right that can be bought with a plan. */
export interface AddOn extends Shaped<typeof addOn> {}

const addOnGroup = record({ visible: number, offer_list: listOf(addOn) })
export interface AddOnGroup extends Shaped<typeof addOnGroup> {}

const plan = record({
  offer_id: id,
  title: text,
  promo_subscript: text,
  cost: number,
  show_price: number,
  equity_offer: addOnGroup,
  default_selected_offer_ids: listOf(id),
  pay_type_list: listOf(record({ pay_type: text })),
  /** What the phone's shop calls it. */
  product_id: text,
})
/** A membership for some months, with what can be added to it. */
export interface Plan extends Shaped<typeof plan> {}

const pageInit = record({
  my_card: record({ avatar: text, name: text }),
  mem_equity_display_info: record({
    equity_list: listOf(record({ title: text, sub_title: text, icon: text })),
  }),
  more_member_schema: text,
})
export interface PageInit extends Shaped<typeof pageInit> {}

const offerInfo = record({ offer_list: listOf(plan) })
export interface OfferInfo extends Shaped<typeof offerInfo> {}

const calculated = record({ price: number })
export interface CalcPrice extends Shaped<typeof calculated> {}

const memberKind = record({ mem_id: number, name: text }, 'mem_id')
export interface MemberKind extends Shaped<typeof memberKind> {}
const memberKinds = listOf(memberKind)

/** The kinds on sale, each of them once. */
export const normalizeMemberList = (list: unknown): MemberKind[] => [
  ...new Map(memberKinds(list)?.map(kind => [kind.mem_id, kind])).values(),
]

/** None of these requests fails: without an answer there is an empty record. */
const ask = <Answer extends object>(
  path: string,
  params: object,
  read: (reply: object) => Answer,
  options?: AskOptions,
) =>
  kt_get<object>(`/member/new_member/${path}`, { ...params }, options).then(
    reply => read(reply ?? {}),
    () => read({}),
  )

export const getNewMemberPageInit = (params: object) => ask('page_init_v2', params, readAs(pageInit))
export const getNewMemberOfferInfo = (params: object) => ask('get_offer_info_v2', params, readAs(offerInfo))
export const getNewMemberCalcPrice = (params: object) => ask('calc_price', params, readAs(calculated))
/** Whoever pays learns of a failure wherever they are. */
export const createNewMemberOrder = (params: object) =>
  ask('create_order', params, readAs(order), { outlivesPage: true })

export const getNewMemberList = () =>
  ask('member_list', {}, (reply: { data?: unknown }) => normalizeMemberList(Array.isArray(reply) ? reply : reply.data))
