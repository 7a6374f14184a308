import { toJson } from '@/core/host/Json'
import { getPayTypeByPayMethod, PayMethod } from '@/page/member/pay/model/payTypes'
import type { MemberPayState } from '@/page/member/pay/store/MemberPayState'

interface OrderParams {
  mem_id?: number
  cnt?: number
  is_auto_renew?: number
  auto_renew_preferential?: number
  is_student_offer?: number
  coupon_id?: number | string
  hb_fq_num?: number
  is_google_play?: number
  equity_type?: string
  equity_cnt?: number
  add_auto_renew?: number
  subject?: string
  pay_type: string
}

/** The order of what is in front, as the member sees it. A pack is ordered under its own title. */
export function orderOf(state: MemberPayState): OrderParams {
  const { select_offer_item: offer, select_equity_item: pack, select_pay_method: method, is_google_play } = state
  if (state.pay_offer_type === 'equity') {
    return {
      equity_type: state.equity_type,
      equity_cnt: pack?.cnt,
      pay_type: getPayTypeByPayMethod(method),
      add_auto_renew: 0,
      subject: pack?.title,
    }
  }
  const { mem_id, cnt, is_auto_renew = 0, auto_renew_preferential, is_student_offer } = offer
  return {
    mem_id,
    cnt,
    is_auto_renew,
    auto_renew_preferential,
    is_student_offer,
    coupon_id: state.select_coupon_info.id,
    hb_fq_num: method === PayMethod.HuaBei ? state.select_hua_bei?.hb_fq_num : undefined,
    pay_type: getPayTypeByPayMethod(method, is_auto_renew ? 1 : 0),
    is_google_play,
  }
}

/** What is bought, however it is paid: the same is bought once at a time. */
export const keyOfOrder = ({ equity_type, equity_cnt, mem_id, cnt, is_auto_renew, is_student_offer }: OrderParams) =>
  toJson([equity_type, equity_cnt, mem_id, cnt, is_auto_renew, is_student_offer])
