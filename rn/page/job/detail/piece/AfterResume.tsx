import { usePageContext } from '@/core/page/PageContext'
import { useJobDetail } from '@/page/job/detail/JobDetailState'
import { SimilarJobsDialog } from '@/page/job/detail/piece/SimilarJobsDialog'
import { OfferSheet } from '@/page/job/OfferSheet'

interface Props {
  /** What is open. */
  followUp?: 'success' | 'similar'
  onSendSuccessSheetHide: () => void
  closeSimilarJobs: () => void
}

/** What follows a resume. */
export function AfterResume({ followUp, onSendSuccessSheetHide, closeSimilarJobs }: Props) {
  const { fr } = usePageContext().req.query ?? {}
  const { recommendJobs = [] } = useJobDetail()
  return (
    <>
      {followUp === 'success' ? (
        <OfferSheet
          title="已通知招聘方联系你"
          words="对方看过你的简历后会与你联系，先看看下一个职位"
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
