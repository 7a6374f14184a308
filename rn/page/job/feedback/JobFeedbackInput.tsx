/*
 * Shows a one-line input sheet as a page of its own and sends what is typed as the reason against
 * the job named in the route. Closing is asked of the host first, with goBack as the fallback when
 * that reports no success. Saving and dismissing share this one way out.
 */
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { useSending } from '@/core/form/useSending'
import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { ownReason } from '@/page/job/feedback/ownReason'
import { sendJobFeedback } from '@/page/job/feedback/sendJobFeedback'

const route = record({ ejid: text })

/** Asks for a reason in the member's own words, over a page that cannot ask itself. */
export default function JobFeedbackInput() {
  const { react_id } = usePageContext()
  const { ejid } = useRoute(route)
  // The page below stands still.
  const close = () => hostDid(KeltoNative.closePage, react_id, false) || goBack(react_id)

  const { send: save } = useSending(async (reason: string) => {
    // The page closes only once the reason has been taken, so after a failure the sheet stays for
    // another try.
    if (await sendJobFeedback({ ejid, mismatch_reason: reason.trim() })) close()
  })
  return (
    <OneLineInputSheet settings={ownReason} inputKey="job_feedback" saveAfterClickBg onSave={save} onClose={close} />
  )
}
