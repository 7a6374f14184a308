import { OfferFilter } from '@/page/member/pay/model/offerKinds'
import { type Handler, offersOf } from '@/page/member/pay/store/MemberPayState'

/** Chooses the first offer that passes the test, or else the default one. */
export const setOfferItemByOfferType: Handler<'SetOfferItemByOfferType'> =
  (state, { type, mem_id = state.mem_id }) =>
  dispatch => {
    const usual = state.offer_default_index[String(mem_id)] ?? 0
    const test = typeof type === 'function' ? type : OfferFilter[type]
    const found = test ? offersOf(state, mem_id).findIndex(test) : usual
    dispatch({ type: 'SetCurrOfferList', payload: { mem_id, index: found < 0 ? usual : found } })
    return state
  }
