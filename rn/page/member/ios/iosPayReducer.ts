import { isEmptyObject } from 'es-toolkit'
import type { IOSAction, IOSPayState, IOSValues } from '@/page/member/ios/PayIOSContext'
import type { VipCard } from '@/page/member/ios/VipCard'

const fields = {
  'set-member-info-ios-v2': 'member_info_ios_v2',
  'set-vip-center-info': 'vip_center_info',
  'set-vip-center-offer': 'vip_center_offer',
  'set-ios-select-mem-info': 'ios_select_mem_info',
  'set-ios-select-equity': 'set_ios_select_equity',
  'set-ios-select-offer': 'ios_select_offer_item',
  'set-ios-equity-offers': 'ios_equity_offers',
  'set-is-member-info': 'is_member_info',
  'set-single-pay-info': 'single_pay_info',
  'set-single-pay-info-v2': 'single_pay_info_v2',
  'set-try-member': 'try_member',
  'set-static': 'STATIC',
} satisfies Record<keyof IOSValues, keyof IOSPayState>

/** What was chosen before belongs to another card or right. */
const choosesAnew = new Set<keyof IOSValues>(['set-ios-select-mem-info', 'set-ios-select-equity'])

/** What can be loaded anew. */
const isReloaded = new Set<keyof IOSValues>(['set-member-info-ios-v2', 'set-is-member-info', 'set-ios-equity-offers'])

export const initIOSPay: IOSPayState = {}

export function iosPayReducer(state: IOSPayState, { type, payload }: IOSAction): IOSPayState {
  const field = fields[type]
  // An empty record is a failure: it takes nothing away from a page that is in use.
  if (isReloaded.has(type) && isEmptyObject(payload.value) && !isEmptyObject(state[field] ?? {})) return state
  return {
    ...state,
    ...(choosesAnew.has(type) ? { ios_select_offer_item: undefined } : undefined),
    [field]: payload.value,
  }
}

/** The card in front as it was loaded last: until another is chosen the one that the page was opened for, or the first. */
export function selectedCard({ ios_select_mem_info: chosen, member_info_ios_v2 }: IOSPayState, target?: number) {
  const cards = member_info_ios_v2?.mem_info ?? []
  if (chosen && cards.includes(chosen)) return chosen
  const kind = chosen ? chosen.mem_id : target
  return cards.find(({ mem_id }) => mem_id === kind) ?? chosen ?? cards[0]
}

/** What can be chosen: packs while a right is being bought, else the offers of the card. */
function offersInFront(state: IOSPayState, card: VipCard | undefined = state.ios_select_mem_info) {
  const { set_ios_select_equity: equity, ios_equity_offers } = state
  return equity ? ios_equity_offers?.equity_list?.[equity.type ?? ''] : card?.offer
}

/** The chosen one at its present price, or the first. */
export function offerInFront(state: IOSPayState, card?: VipCard) {
  const { ios_select_offer_item: chosen } = state
  const offers = offersInFront(state, card)
  return offers?.find(({ product_id, cnt }) => product_id === chosen?.product_id && cnt === chosen?.cnt) ?? offers?.[0]
}
