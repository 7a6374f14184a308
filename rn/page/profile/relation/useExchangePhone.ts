/*
 * Sends the request for the phone number and notes it in the cached relation, so that the profile
 * shows it as pending. `sendCallback` runs last, after a success only.
 */
import { toast } from '@/core/message/toast'
import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { kel_get } from '@/core/request/kel_get'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'

interface Exchange {
  exchange_exp?: number
  exchange_intent?: string
  sendCallback?: () => void
}

/** The level at which friends see one another's phone number. */
const lv = 2

/** Asks a friend to exchange phone numbers. */
export function useExchangePhone() {
  const { data: { card } = {} } = useFetchBasic()
  const { mutate } = useFetchOther()
  return async ({ exchange_exp = 0, exchange_intent = '', sendCallback }: Exchange = {}) => {
    // The handler has to throw again: if it swallowed the error, the lines below would report
    // success.
    await kel_get('contact/v3/init_inclv', { u2: card?.ktid, lv, exchange_exp, exchange_intent }).catch(
      toast_error_handler_with_throw,
    )
    // Given to `changeFriendLv` for a friend of level 1, this makes level 2 read 已申请 and level 3
    // do nothing.
    mutate(now => ({ ...now, extro_info: { ...now?.extro_info, frMeChgHe: { extra: { lv } } } }), false)
    toast('申请已发出。好友同意后，您将收到消息通知')
    sendCallback?.()
  }
}
