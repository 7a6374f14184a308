/*
 * Three handlers ask the server for packs or balances and write the answers into the store through
 * Init actions. Each hands back the state it was given at once, so nothing changes until those
 * later dispatches arrive. Only the packs report their end to the caller, through onLoaded or
 * onFailed.
 */
import { toJson } from '@/core/host/Json'
import { getBalance, getEquityOffers, getKelcoinBalance } from '@/page/member/pay/payRequests'
import { askTogether } from '@/page/member/pay/store/askTogether'
import type { Handler } from '@/page/member/pay/store/MemberPayState'

/** Loads the packs of rights. */
export const refreshEquity: Handler<'RefreshEquity'> =
  (state, { auth_info, onLoaded, onFailed, ...params }) =>
  (dispatch, getState) => {
    const load = async () => {
      const { equity_list = {}, title_dict = {} } = await getEquityOffers({ ...auth_info, ...params })
      await Promise.all([
        dispatch({ type: 'InitEquity', payload: equity_list }),
        dispatch({ type: 'InitEquityTitleDict', payload: title_dict }),
      ])
    }
    // The key is built from what is left of the payload once auth_info and both callbacks are
    // taken out.
    askTogether(getState, `equities ${toJson(params)}`, load).then(
      () => onLoaded?.(getState()),
      () => onFailed?.(),
    )
    return state
  }

export const refreshBalance: Handler<'RefreshBalance'> = state => dispatch => {
  getBalance().then(
    ({ balance = 0 }) => dispatch({ type: 'InitBalance', payload: balance }),
    () => {},
  )
  return state
}

export const refreshCoins: Handler<'RefreshKelnCoinBalance'> = state => dispatch => {
  getKelcoinBalance().then(({ balance = 0 }) => dispatch({ type: 'InitKelCoinBalance', payload: balance }))
  return state
}
