/*
 * Asks for confirmation, then has the server end the friendship and tells the rest of the app.
 * Everything after the request runs only if it succeeds; a failure goes to the error handler and
 * no list is changed.
 */
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { showProgressWhenSlow } from '@/core/message/progress'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { kel_get } from '@/core/request/kel_get'
import { tellParted } from '@/page/network/relations'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'

/** Ends a friendship, once the member is sure. */
export function confirmUnfriend({ card = {} }: Pick<ProfileBasicData, 'card'>, onDone?: () => void) {
  const unfriend = async () => {
    try {
      // `outlivesPage` is set because the member may leave the page while the request is under
      // way.
      await showProgressWhenSlow(kel_get('contact/v3/break', { u2: card.ktid }, undefined, { outlivesPage: true }))
      // The caller's step comes before the broadcasts and inside the `try`: if it throws, they are
      // skipped and an error is shown.
      onDone?.()
      // The host's lists of friends hear a name of their own.
      sendNativeBroadcast('broadcast_for_unfriend', { action: 'unfriend', data: card })
      tellParted(card)
      toast('已解除好友关系')
    } catch (error) {
      toast_error_handler(error)
    }
  }
  showDialog('确定要解除好友关系吗？', '解除好友会清除本次访客记录', [
    { text: '取消' },
    { text: '确定', onPress: unfriend },
  ])
  // Sent as soon as the dialog is requested, so it counts members who then cancel too.
  contact_detail_new_ping({ event_name: 'profile_detail_menu_unfriend' })
}
