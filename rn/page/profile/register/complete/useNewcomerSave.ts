/*
 * Saves one newcomer page: it checks the fields, registers them with the host, announces the
 * change and ends the step. A missing field or a refusal stops the run there, so the page stays
 * open with what was entered.
 */
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { checkInfoFilled } from '@/page/profile/register/complete/checkInfoFilled'
import { useNewcomerEditor } from '@/page/profile/register/complete/NewcomerRoot'
import { infosOf } from '@/page/profile/register/complete/newcomerInfo'
import { nextPageNumber, nextPageOf } from '@/page/profile/register/complete/newcomerRoute'
import { hasRegistered } from '@/page/profile/register/hasRegistered'
import { endStep } from '@/page/profile/register/nextStep'

/** Hands the page's record to the host, and lets that open what follows. */
export function useNewcomerSave() {
  const editor = useNewcomerEditor()
  return () =>
    editor.sending.run(async () => {
      // Taken once, so that the record checked, the one sent and the one that decides the next
      // page are the same, even if the editor changes during the request.
      const { info, route, pageNumber, page } = editor
      if (!checkInfoFilled({ pageNumber, info }, true)) return
      // False covers a refusal as well as a host that has not answered within 30 seconds.
      if (!(await showProgressWithDefaultTips(hasRegistered(infosOf(info))))) return

      if (nextPageNumber(route, info) === 0) toast('注册成功')
      else editor.saveToCache()
      // Both broadcasts go out before the step ends and the host opens what follows.
      sendNativeBroadcast('Notification_MyselfUpdated', { ios_userinfo: { KeyNotiUpdateMyselfWithoutRequest: true } })
      sendNativeBroadcast('NotiUserStatusChanged', {})
      endStep(page, nextPageOf(route, info))
    })
}
