import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { PageDialog } from '@/core/message/createRootDialog'
import { ExpSelector } from '@/page/profile/card/identity/ExpSelector'
import type { IdentityAnswers } from '@/page/profile/card/identity/identityAnswers'

/** Asks first for the kind of identity, then for the job or studies that stand for it. */
export async function showExpSelector(
  dialog: PageDialog,
  curIdentityType: number | undefined,
  curCompany: string | undefined,
  curPosition: string | undefined,
  exp_id: number | string | undefined,
  onConfirm: IdentityAnswers['onConfirm'],
  onCancel?: IdentityAnswers['onCancel'],
) {
  if (!dialog?.popup) return
  const user = await getMyInfoPromise('showExpSelector')
  let isConfirmed = false
  const confirm: typeof onConfirm = (...answer) => {
    isConfirmed = true
    onConfirm(...answer)
  }
  const content = (
    <ExpSelector
      user={user ?? {}}
      datetime={Date.now()}
      curIdentityType={curIdentityType}
      curCompany={curCompany}
      curPosition={curPosition}
      exp_id={exp_id}
      onConfirm={confirm}
      close={() => dialog.hide?.()}
    />
  )
  const onHide = () => {
    if (!isConfirmed) onCancel?.(curIdentityType, curCompany, curPosition)
  }
  // The editors of jobs and studies open above it.
  dialog.popup(content, { isUseOriginalModal: false, onHide })
}
