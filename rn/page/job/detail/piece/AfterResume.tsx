import { Image } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import { useJobDetail } from '@/page/job/detail/JobDetailState'
import { SimilarJobsDialog } from '@/page/job/detail/piece/SimilarJobsDialog'
import { OfferSheet } from '@/page/job/OfferSheet'
import sent from '@/resource/job/detail/sent.png'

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
          picture={<Image source={sent} style={{ width: 48, height: 48, alignSelf: 'center', marginTop: 16 }} />}
          title="已通知招聘方联系你"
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
