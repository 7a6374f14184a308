/*
 * Takes a member from the accepted offer to the next page that is due: the school editor, the
 * certificate or the choice of companies. Before leaving, it sets marks that useExposureReturn
 * takes when the circle is in front again, and there the second action, goOnAfterCertification,
 * becomes reachable through a popup. Both actions close their popup first and open the page 800 ms
 * later.
 */
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { reportBigCompanyExposureConfirmClick } from '@/page/content/circle/api/internApi'
import type { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'
import { educationChanged } from '@/page/content/circle/combined/exposureVisit'
import { openEditEduExp } from '@/page/person/editExperience'

const from = 'company_circle'
const fromExposure = 'company_circle_big_company_exposure'

/** The offer has gone from the screen by then. */
const afterOffer = (open: () => void) => setTimeout(open, 800)

/** What follows when a member accepts that big companies see their post: first their school has to be known. */
export function useExposureActions(store: CombinationMainListStore) {
  const { react_id, auth_info } = usePageContext()
  const uid = String(auth_info.u ?? '')
  // The session is started before the page opens, so that the return from it can be recognised.
  // The fixed from comes after the spread and wins over one in the query.
  const chooseCompanies = (query: object) => {
    store.startBigCompanyExposureH5Session()
    openNodePage('n/content/mobile/big-company-select', { ...query, from: fromExposure })
  }

  const confirmExposure = () => {
    // Read at the tap, because the callback below runs 800 ms later and must decide by what the
    // member accepted.
    const { hasFilledSchoolForBigCompanyExposure, isEduCertifiedForBigCompanyExposure } = store
    const user_status = store.getBigCompanyExposureUserStatus()
    // A report that fails must not keep the member from going on.
    reportBigCompanyExposureConfirmClick({ uid }).catch(() => undefined)
    trackEvent('internship_circle.union_popup.click', {
      button_type: store.bigCompanyExposureConfirmText,
      school_type: store.bigCompanyExposureSchoolType,
    })
    store.setShowBigCompanyExposureModal(false)
    afterOffer(() => {
      // Without a certificate the return has to be checked, whichever page opens. No school leads
      // to the editor, a school without certificate to profile/auth, and both together straight to
      // the companies.
      if (!isEduCertifiedForBigCompanyExposure) educationChanged.set()
      if (!hasFilledSchoolForBigCompanyExposure) return openEditEduExp(-1, { from, fromChain: from, showTips: false })
      if (isEduCertifiedForBigCompanyExposure) return chooseCompanies({ reactId: react_id })
      trackEvent('internship_circle.auth_page.show', { user_status })
      openNodePage('profile/auth', { dstu: uid, from, fromchain: from })
    })
  }

  const goOnAfterCertification = () => {
    store.setShowBigCompanyExposureEduCertifiedModal(false)
    trackEvent('internship_circle.auth_done.popup.click', { button_type: '去填写' })
    afterOffer(() => chooseCompanies({ uid }))
  }
  return { confirmExposure, goOnAfterCertification }
}
