/*
 * Gives its children a `PayIOSContext` filled by two loads for one membership, which run again
 * when the membership or the channel changes. It supplies state and `dispatch` only, so
 * `payAction` and the coin balance are undefined for readers below it.
 */
import { type ReactNode, useEffect, useMemo, useReducer } from 'react'
import { isIOS } from '@/core/device/isIOS'
import { singlePayInfoAction, singlePayInfoAction_V2 } from '@/page/member/ios/iosLoaders'
import { initIOSPay, iosPayReducer } from '@/page/member/ios/iosPayReducer'
import { PayIOSContext } from '@/page/member/ios/PayIOSContext'

interface Props {
  target_mem_id: number
  fr?: string
  children: ReactNode
}

/** What an iPhone's page for one kind of membership shows beside its offers. Other phones load nothing. */
export function SinglePayProvider({ target_mem_id, fr = '', children }: Props) {
  const [state, dispatch] = useReducer(iosPayReducer, initIOSPay)
  useEffect(() => {
    if (!isIOS()) return
    singlePayInfoAction({ target_mem_id, fr }, dispatch)
    singlePayInfoAction_V2({ target_mem_id, fr }, dispatch)
  }, [target_mem_id, fr])
  // The memo keeps the value the same object until the state changes, so a render of the parent
  // alone doesn't redraw every reader.
  return <PayIOSContext value={useMemo(() => ({ ...state, dispatch }), [state])}>{children}</PayIOSContext>
}
