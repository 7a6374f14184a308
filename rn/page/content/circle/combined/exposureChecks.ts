/*
 * Decides whether an intern is offered exposure to big companies, and whether they are told that
 * their school is certified. Both checks ask the server only inside the intern circle, write the
 * answer into the store, and raise the flag that opens the popup. Failures are caught, so callers
 * get a plain refusal and need no catch.
 */
import {
  checkBigCompanyExposureAfterPublish,
  getBigCompanyExposureEduCertStatus,
} from '@/page/content/circle/api/internApi'
import type { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'

type Id = number | string

const notYet = '内测功能，保持关注'

/**
 * False until a first page has brought the circle's info.
 */
const isIntern = (store: CombinationMainListStore) => store.comboCircleInfo?.type === 'intern'

/** Tells a member whose school is certified by now how to go on. Answers whether it will. */
export async function checkEducation(store: CombinationMainListStore, isAllowed: boolean, uid: Id = '') {
  // A notice that is already open is not asked for again.
  if (!isAllowed || !isIntern(store) || store.showBigCompanyExposureEduCertifiedModal) return false
  try {
    const { should_popup, popup_count = 0 } = await getBigCompanyExposureEduCertStatus({ uid: String(uid) })
    const isDue = Boolean(should_popup)
    store.setBigCompanyExposureSchoolType(isDue)
    store.setBigCompanyExposurePopupCount(popup_count)
    // The caller learns the result at once, half a second before the notice appears.
    if (isDue) setTimeout(() => store.setShowBigCompanyExposureEduCertifiedModal(true), 500)
    return isDue
  } catch {
    return false
  }
}

/** Offers to show a post to big companies: after it was published, or when the member asks with the "icon" on one. */
export async function checkOffer(
  store: CombinationMainListStore,
  isAllowed: boolean,
  uid: Id = '',
  source = 'publish',
  postId: Id = '',
) {
  if (!isAllowed || !isIntern(store)) return { shouldShow: false, toastText: notYet }
  try {
    const offer = await checkBigCompanyExposureAfterPublish({ uid: String(uid) })
    const shouldShow = Boolean(offer.should_popup)
    store.setBigCompanyExposureSchoolType(shouldShow)
    // Stored before the refusal below, so the post id changes even when nothing is offered.
    store.setBigCompanyExposurePostId(postId)
    store.syncBigCompanyExposureEduState(offer)
    if (!shouldShow) return { shouldShow, toastText: offer.toast_text || notYet }

    const { button_text, sub_title = '' } = offer.popup_info ?? {}
    // An empty button text falls back as well, not just a missing one.
    store.setBigCompanyExposureConfirmText(button_text || (source === 'icon' ? '我也要曝光' : '我要曝光'))
    store.setBigCompanyExposurePopupText(sub_title)
    store.setShowBigCompanyExposureModal(true)
    return { shouldShow, toastText: '' }
  } catch {
    return { shouldShow: false, toastText: notYet }
  }
}
