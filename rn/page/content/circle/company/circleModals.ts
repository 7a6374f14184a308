import { scriptEventOf } from '@/core/events/scriptEventOf'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'

interface Shown {
  /** The page that asks: the modals of other open circles stay closed. */
  pageConfig: string
}

export const unverifiedShown = scriptEventOf<Shown>('company_circle_unverify_modal_show')
export const freeVerifyShown = scriptEventOf<Shown>('company_circle_free_verify_modal_show')
export const freeAuthTipShown = scriptEventOf<Shown>('company_circle_free_auth_tip_modal_show')
export const authGuideShown = scriptEventOf<Shown & { tipDialogue: unknown }>('company_circle_guide_auth_modal_show')
export const authGuideHidden = scriptEventOf<unknown>('company_circle_guide_auth_modal_hide')

/** Asks for the modal that says where the member stands, if one does: the first that applies. */
export function showUnverifyModal(store: CompanyCircleRootStore) {
  const { circleJudge, circleStatus, needShowFreeVerifyModal, needShowFreeAuthTipModal, pageConfig } = store
  const isToldOtherwise = store.noAuth || needShowFreeVerifyModal || needShowFreeAuthTipModal
  if ((circleJudge || circleStatus) && !isToldOtherwise) unverifiedShown.send({ pageConfig })
  else if (store.showFreeVerify && needShowFreeVerifyModal) freeVerifyShown.send({ pageConfig })
  else if (needShowFreeAuthTipModal) freeAuthTipShown.send({ pageConfig })
  else return false
  return true
}

/** The same for what the server says in its own words, with the circle or with a later page. */
export function showAuthGuideModal(store: CompanyCircleRootStore, tip?: unknown) {
  const tipDialogue = tip || store.tipDialogue
  if (!tipDialogue || store.needShowFreeVerifyModal || store.needShowFreeAuthTipModal) return false
  authGuideShown.send({ pageConfig: store.pageConfig, tipDialogue })
  return true
}
