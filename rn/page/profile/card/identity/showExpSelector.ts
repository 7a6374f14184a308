import type { PageDialog } from '@/core/message/createRootDialog'
import type { IdentityAnswers } from '@/page/profile/card/identity/identityAnswers'

/** Asks first for the kind of identity, then for the job or studies that stand for it. */
export async function showExpSelector(
  _dialog: PageDialog,
  _curIdentityType: number | undefined,
  _curCompany: string | undefined,
  _curPosition: string | undefined,
  _exp_id: number | string | undefined,
  _onConfirm: IdentityAnswers['onConfirm'],
  _onCancel?: IdentityAnswers['onCancel'],
) {}
