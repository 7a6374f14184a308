/*
 * Asks the server, once the list has been asked for, whether the first resume is still to come,
 * and offers a dialog when one is delivered.
 */
import { useEffect, useRef } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { getShowFirstExpressInterestDialogV2 } from '@/page/job/home/guide/guideRequests'
import type { OfferDialog } from '@/page/job/home/guide/useTabDialog'
import type { JobTab } from '@/page/job/home/JobTab'
import { resumeDelivered } from '@/page/job/jobBroadcasts'

/** The first resume is followed by a word about what happens next. */
export function useFirstInterest({ list }: JobTab, offer: OfferDialog) {
  const isFirst = useRef(false)
  useEffect(() => {
    list.isAsked.then(getShowFirstExpressInterestDialogV2).then(show => {
      isFirst.current = show
    })
  }, [list])
  useBroadcast(resumeDelivered, () => {
    if (isFirst.current) offer({ kind: 'firstInterest' })
    // Cleared with the first delivery, so the next one offers nothing.
    isFirst.current = false
  })
}
