/*
 * Accepts the friend's request for the phone number and then brings the profile up to date. After
 * the server's answer come the toast, the broadcast to other listeners and the change of the
 * cached data, so a failure leaves all of them untouched.
 */
import { showProgressUntil } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { kel_get } from '@/core/request/kel_get'
import { requestAnswered } from '@/page/network/friendBroadcasts'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'

/** Lets a friend who has asked for it have the phone number, and gets his. */
export function useConfirmExchangePhone({ success_toast = '已通过' }: { success_toast?: string } = {}) {
  const basic = useFetchBasic()
  const { data, mutate } = useFetchOther()
  // Until the relation is loaded callers get `undefined` in place of a function and must check for
  // it.
  if (!data) return undefined

  const id = data.extro_info?.frHeChgMe?.id
  return async () => {
    const request = kel_get(
      'contact/v3/complete_task',
      { type: 8, from: 'profile', id, lv: 2, accepted: 1 },
      undefined,
      { outlivesPage: true },
    )
    try {
      await showProgressUntil('通过中...', request)
      toast(success_toast)
      if (id !== undefined) requestAnswered.send({ id, done: 1 })
      // Only the answered request is taken out. An own request in `frMeChgHe` stays.
      mutate(now => ({ ...now, extro_info: { ...now?.extro_info, frHeChgMe: undefined } }), false)
      basic.mutate()
    } catch (error) {
      toast_error_handler(error)
    }
  }
}
