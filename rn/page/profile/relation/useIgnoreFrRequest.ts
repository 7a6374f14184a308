/*
 * Tells the server to ignore the friend request in the cached relation, then clears that relation
 * and broadcasts that the request is settled. The tap is counted whatever the answer is, while the
 * toast, the broadcast and the change of the cache wait for a reply.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { showProgressUntil } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { usePageContext } from '@/core/page/PageContext'
import { get } from '@/core/request/formPost'
import { parse_json } from '@/core/request/readReply'
import { appendParams } from '@/core/util/urls'
import { requestAnswered } from '@/page/network/friendBroadcasts'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchOther } from '@/page/person/data/useFetchOther'

/** Leaves a friend request without an answer. Its sender does not learn of it. */
export function useIgnoreFrRequest() {
  const { auth_info } = usePageContext()
  const { data: basic } = useFetchBasic()
  const { data, mutate } = useFetchOther()
  return async () => {
    const id = data?.extro_info?.frHeWantMe?.id
    const address = appendParams(`${AppConfig.online_url}contact/v3/ignore_task`, {
      id,
      type: 1,
      from: 'Profile_useIgnoreFrRequest',
      ...auth_info,
    })
    // The request is already under way here. Its result is awaited inside the `try` below, where a
    // failure becomes a toast.
    const answer = showProgressUntil('忽略中', get(address).then(parse_json))
    contact_detail_new_ping({ event_name: 'profile_detail_bottom_btn_ignore_req' })
    try {
      // Nothing comes back when the login has expired.
      if (!(await answer)) return
      toast('已忽略')
      // `done` is 2 for an ignored request, where `useConfirmExchangePhone` sends 1 for an
      // accepted one.
      if (id !== undefined) requestAnswered.send({ id, done: 2, u2: basic?.card?.id })
      // This empties all of `extro_info`, not just `frHeWantMe`.
      mutate(now => ({ ...now, extro_info: {} }), false)
    } catch (error) {
      toast_error_handler(error)
    }
  }
}
