/*
 * Draws what comes up once a resume has been sent: a sheet that confirms it, or a dialog with
 * similar jobs. `followUp` chooses between them and belongs to the parent, which hears of each
 * closing through a callback. Alongside, the component writes into the parent's ref whether the
 * page is in view.
 */
import { type RefObject, use, useEffect } from 'react'
import { Image } from 'react-native'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useJobDetail } from '@/page/job/detail/JobDetailState'
import { SimilarJobsDialog } from '@/page/job/detail/piece/SimilarJobsDialog'
import { deliveredText } from '@/page/job/sendResume'
import sent from '@/resource/job/detail/sent.png'

const route = record({ fr: text })

interface Props {
  /** What is open. */
  followUp?: 'success' | 'similar'
  /** Kept here: the job itself is not drawn anew when the member moves on. */
  isInView: RefObject<boolean>
  onSendSuccessSheetHide: () => void
  closeSimilarJobs: () => void
}

/** What follows a resume. */
export function AfterResume({ followUp, isInView, onSendSuccessSheetHide, closeSimilarJobs }: Props) {
  const { fr } = useRoute(route)
  // Without recommended jobs the dialog is not mounted at all, so `followUp` may be 'similar' with
  // nothing to see.
  const { recommendJobs = [] } = useJobDetail()
  const { isHidden = false } = use(PageStateContext)
  // A ref is written, not state, so the parent can read the newest value in a later callback
  // without being rendered for it.
  useEffect(() => {
    isInView.current = !isHidden
    // Runs before each new pass of the effect and on unmounting, so the ref does not stay true
    // after this component has gone.
    return () => {
      isInView.current = false
    }
  }, [isHidden, isInView])
  return (
    <>
      {followUp === 'success' ? (
        <OfferSheet
          picture={<Image source={sent} style={{ width: 48, height: 48, alignSelf: 'center', marginTop: 16 }} />}
          title={deliveredText}
          words="对方看过简历后会与你联系"
          okText="看下一个"
          onHide={onSendSuccessSheetHide}
        />
      ) : null}
      {recommendJobs.length > 0 ? (
        <SimilarJobsDialog visible={followUp === 'similar'} jobs={recommendJobs} fr={fr} onClose={closeSimilarJobs} />
      ) : null}
    </>
  )
}
