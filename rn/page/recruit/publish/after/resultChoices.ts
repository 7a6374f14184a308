import { delay } from 'es-toolkit'
import { isIOS } from '@/core/device/isIOS'
import { toast } from '@/core/message/toast'
import { recordInvitation } from '@/page/recruit/publish/after/handlePublishResult'
import { memberKindOf } from '@/page/recruit/publish/after/memberKind'
import { publishJobAction } from '@/page/recruit/publish/after/publishJobAction'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import { sendUserInfoCRM, updateJobAuthStatus } from '@/page/recruit/publish/data/publishApi'

// What can be chosen once a position is published. Each choice leads out of the form.

/** Closes the dialog, and then does what follows. */
export type Close = (callback: () => unknown) => void

const adviserSource = '8358b31a206fb07a1d1df20b006b5ebd'

const leave = (store: PublishStore, hasChosen: boolean) =>
  publishJobAction(store, memberKindOf(store), store.memInfo.mem_id, 'meetLimit', hasChosen)

export function closeByMask(store: PublishStore, close: Close) {
  store.dot('job_invite_operate', { clickType: 'closeMask', isRuitmentMem: memberKindOf(store) })
  close(() => leave(store, true))
}

/** Keeps the invitations, or goes to the membership that they take. */
export function goOnAfterChoice(store: PublishStore, close: Close) {
  recordInvitation(store, { target_type: 'click', clickType: true })
  close(() => leave(store, false))
}

export async function declineInvitations(store: PublishStore, close: Close) {
  const { page, memInfo, result, dot } = store
  const ejid = result?.ejid
  recordInvitation(store, { target_type: 'click', clickType: '' })
  close(() => leave(store, false))
  const reply = await updateJobAuthStatus({ ...page.auth_info, ejid, auth_status: 0 }).catch(() => undefined)
  if (reply?.result !== 'ok') return toast('该职位不可触发智能邀约')
  if (memInfo.mem_id === 6) toast('你已关闭该职位的智能邀约服务')
  dot('job_invite_operate', { clickType: false, ejid, is_new: 'new' })
}

/** An iPhone goes on at once. Elsewhere the dialog waits for the answer: after a refusal something else can be chosen. */
export async function askForAdviser(store: PublishStore, close: Close) {
  const { auth_info } = store.page
  const goOn = () => leave(store, true)
  recordInvitation(store, { target_type: 'click', clickType: '' })
  if (isIOS()) close(goOn)
  await sendUserInfoCRM({ ...auth_info, fr: adviserSource, uid: auth_info.uid })
  toast('稍后专属顾问将联系您。')
  if (!isIOS()) close(() => delay(1000).then(goOn))
}
