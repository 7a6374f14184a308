/*
 * Loads the offers and spreads the reply over several store actions. Lottery offers are taken out
 * first, and the default indexes are moved to fit the shorter lists. Callers of one store that ask
 * with equal parameters at nearly the same time share a request, yet each gets its own callback.
 */
import { isIOS } from '@/core/device/isIOS'
import { toJson } from '@/core/host/Json'
import type { Offer } from '@/page/member/pay/model/Offer'
import { PayMethod } from '@/page/member/pay/model/payTypes'
import { getPayInfo, type OfferInfo } from '@/page/member/pay/payRequests'
import { askTogether } from '@/page/member/pay/store/askTogether'
import type { Handler } from '@/page/member/pay/store/MemberPayState'

const isOnWheel = ({ is_fly_wheel_activity }: Offer) => Boolean(is_fly_wheel_activity)

/** Offers of the lottery are sold elsewhere. The default index still counts them: it follows its offer. */
function withoutWheel({ offer_list = {}, ...info }: OfferInfo, indexes: Record<string, number> = {}) {
  const lists = Object.entries(offer_list)
  return {
    offerInfo: {
      ...info,
      offer_list: Object.fromEntries(lists.map(([kind, list]) => [kind, list.filter(offer => !isOnWheel(offer))])),
    },
    indexes: Object.fromEntries(
      Object.entries(indexes).map(([kind, index]) => {
        // Only lottery offers in front of the default shift it: index 2 with one of them before it
        // becomes 1.
        const before = offer_list[kind]?.slice(0, index) ?? []
        return [kind, index - before.filter(isOnWheel).length]
      }),
    ),
  }
}

/** Loads the offers of all kinds, and what their prices depend on. */
export const refreshData: Handler<'RefreshData'> =
  (state, { onLoaded, onFailed, fr, is_google_play, has_eligible_group_ids, eligible_group_ids }) =>
  (dispatch, getState) => {
    // These also form the key of the shared request, so callers with other parameters ask
    // separately.
    const params = {
      fr,
      is_google_play,
      ...(has_eligible_group_ids && { has_eligible_group_ids, eligible_group_ids }),
    }

    async function load() {
      const reply = await getPayInfo(params)
      const { tryInfo, balance = 0, oneMonthPrice, variables = {} } = reply
      const { offer_default_index, offer_default_index_ios } = reply.offerInfo ?? {}
      const { offerInfo, indexes } = withoutWheel(
        reply.offerInfo ?? {},
        isIOS() ? offer_default_index_ios : offer_default_index,
      )
      // Each dispatch waits for a timer, and the timers keep this order. The lists must come
      // before the indexes, which choose from them. Awaiting them all means `onLoaded` finds the
      // new state.
      await Promise.all([
        dispatch({ type: 'InitOfferItem', payload: offerInfo }),
        dispatch({ type: 'SetOfferDefaultIndex', payload: indexes }),
        dispatch({ type: 'SetMatchTryMember', payload: tryInfo }),
        dispatch({ type: 'InitBalance', payload: balance }),
        dispatch({ type: 'SetOneMonthPrice', payload: oneMonthPrice }),
        dispatch({ type: 'AddVariable', payload: variables }),
      ])
      if (variables.default_wechat_pay === '1') dispatch({ type: 'SetSelectPayMethod', payload: PayMethod.Wx })
    }

    // `getState` is one function per store and so serves as its key. It is called only in the
    // callbacks, because Redux throws when it is called while a reducer runs.
    askTogether(getState, `offers ${toJson(params)}`, load).then(
      () => onLoaded?.(getState()),
      () => onFailed?.(),
    )
    return state
  }
