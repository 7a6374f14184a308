/*
 * Lays the three steps of the exposure offer over the list: the offer itself, the guide overlay,
 * and the notice that the school is certified. Each one follows its own flag in the store, passed
 * through useShownInFront; closing it sets that flag back to false. Confirming is left to
 * useExposureActions, which works on the same store. Both dialogs report to tracking when they
 * show.
 */
import { observer } from 'mobx-react-lite'
import { useShownInFront } from '@/core/page/useShownInFront'
import { trackEvent } from '@/core/tracking/trackEvent'
import { BigCompanyExposureGuideOverlay } from '@/page/content/circle/combined/BigCompanyExposureGuideOverlay'
import { BigCompanyExposureModal } from '@/page/content/circle/combined/BigCompanyExposureModal'
import type { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'
import { EduCertifiedModal } from '@/page/content/circle/combined/EduCertifiedModal'
import { useExposureActions } from '@/page/content/circle/combined/useExposureActions'
import type { CompanyCircleRootStore } from '@/page/content/circle/company/CompanyCircleRootStore'

interface Props {
  store: CombinationMainListStore
  /**
   * Needed only for the margin of the guide overlay. With one company and a hidden circle header
   * the margin is large; with two companies, or a visible header, it is not.
   */
  rootStore: CompanyCircleRootStore
}

/** What leads an intern to big companies, over the list: one after the other. */
export const ExposureOffers = observer(function ExposureOffers({ store, rootStore }: Props) {
  const { confirmExposure, goOnAfterCertification } = useExposureActions(store)
  // checkOffer raises this flag last, after the button text, the subtitle and the post id are set,
  // so the dialog and its tracking find them ready.
  const isOffered = useShownInFront(store.showBigCompanyExposureModal)
  const isGuided = useShownInFront(store.showBigCompanyExposureGuideOverlay)
  // checkEducation raises this one half a second after the server's answer, with the popup count
  // for tracking already stored.
  const isCertified = useShownInFront(store.showBigCompanyExposureEduCertifiedModal)
  return (
    <>
      <BigCompanyExposureModal
        visible={isOffered}
        confirmText={store.bigCompanyExposureConfirmText}
        subTitle={store.bigCompanyExposurePopupText}
        onShow={() =>
          trackEvent('internship_circle.union_popup.show', {
            school_type: store.bigCompanyExposureSchoolType,
            post_id: store.bigCompanyExposurePostId,
          })
        }
        onConfirm={confirmExposure}
        onClose={() => store.setShowBigCompanyExposureModal(false)}
      />
      <BigCompanyExposureGuideOverlay
        visible={isGuided}
        largeMargin={rootStore.companys.length <= 1 && !rootStore.circleHeaderVisible}
        onClose={() => store.setShowBigCompanyExposureGuideOverlay(false)}
      />
      <EduCertifiedModal
        visible={isCertified}
        onShow={() =>
          trackEvent('internship_circle.auth_done.popup.show', {
            user_status: '已认证',
            popup_count: store.bigCompanyExposurePopupCount,
          })
        }
        onConfirm={goOnAfterCertification}
        onClose={() => store.setShowBigCompanyExposureEduCertifiedModal(false)}
      />
    </>
  )
})
