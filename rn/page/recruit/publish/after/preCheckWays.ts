/*
 * Picks the one way out offered to a recruiter whose publishing was refused: verification, giving
 * up the headhunter identity, or asking for advice. The notice shows the text and runs the action,
 * which works on the form's store.
 */
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { isUnverified } from '@/page/recruit/publish/after/setPreCheck'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { type PreCheckReply, sendUserInfoCRM } from '@/page/recruit/publish/data/publishApi'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

function verify({ dot, route, closePage }: PublishStore) {
  dot('publish_job_form.dialog_confirm.to_attestation.click', { dialog_type: 1 })
  openNodePage('contact/auth_face_step1', {}, { title: '招聘者认证' })
  if (route.fr === 'register') closePage()
}

/** Without the headhunter identity, positions are those of the own company. */
async function cancelHunter({ page, form, formType, ownCompany, set, update, dot }: PublishStore) {
  // Three outcomes: true when cancelled, false when the server answered otherwise, undefined when
  // the request failed. The last also toasts 取消失败, but leaves no record below.
  const isCancelled = await form.sending.run(() =>
    workbenchGet('sdk/jobs/hunter/cancel', page.auth_info, { outlivesPage: true }).then(
      ({ result }) => result === 'ok',
      () => undefined,
    ),
  )
  toast(isCancelled ? '取消成功' : '取消失败')
  if (isCancelled) {
    update({ is_hunter: false })
    set(ownCompany)
  }
  if (isCancelled !== undefined) dot('publish_job_form.dialog_confirm.cancel_hunter.click', { formType })
}

const consult = (store: PublishStore, fr = 'publish_job') =>
  store.form.sending.run(async () => {
    const { auth_info, react_id } = store.page
    await sendUserInfoCRM({ ...auth_info, fr, target_type: 'app_publish_job', uid: auth_info.uid })
    const text = '已提交企业咨询，请等待客户经理与您联系'
    // Asked after the wait: a form that was closed meanwhile only toasts, and no second step back
    // is taken.
    if (store.isClosed) toast(text)
    else goBack(react_id, 1000, text)
  })

/** What somebody can do who may not publish. */
export function getPreCheckWay(store: PublishStore, reply: PreCheckReply) {
  // Verification comes first, even for a headhunter.
  if (isUnverified(reply)) return { text: '去认证', act: () => verify(store) }
  if (store.is_hunter) return { text: '取消猎头身份', act: () => cancelHunter(store) }
  // A reply without `fr` is sent as 'publish_job'.
  return { text: '咨询企业服务', act: () => consult(store, reply.fr) }
}
