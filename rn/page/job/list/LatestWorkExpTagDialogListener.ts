import { useEffect, useState } from 'react'
import { broadcastOf, hearAll } from '@/core/events/broadcastOf'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { skillsAsked, strongIntention } from '@/page/job/jobBroadcasts'
import { tagsChanged } from '@/page/job/list/tagBroadcasts'

const shouldShow = broadcastOf({ action: 'select_latest_work_exp_tag_dialog_should_show' })

/** The source that the tag page is opened with from the dialog. */
export const tagDialogSource = 'SelectLastestWorkExpTagDialog_job_list'
/** The list shows what the tags change once the page above it has closed. */
const savingTime = 500

/** Whether a list of jobs has reason to ask for the skills of the latest job. */
export class LatestWorkExpTagDialogListener {
  isWanted = false
  hasStrongIntention = false

  constructor(private readonly saveCallback?: () => void) {}

  readonly listen = () =>
    hearAll(
      shouldShow.hear(() => {
        this.isWanted = true
      }),
      strongIntention.hear(() => {
        this.hasStrongIntention = true
      }),
      skillsAsked.hear(() => void this.takeReason()),
      tagsChanged.hear(({ source, changed }) => {
        if (source === tagDialogSource && changed) setTimeout(() => this.saveCallback?.(), savingTime)
      }),
    )

  /** Answers whether to ask now. What was a reason is none any more. */
  readonly takeReason = () => {
    const hasReason = this.isWanted || this.hasStrongIntention
    this.isWanted = false
    this.hasStrongIntention = false
    return hasReason
  }
}

/** The listener of a list that is on the page. */
export function useTagDialogListener(saveCallback: () => void) {
  const save = useEffectEvent(saveCallback)
  const [listener] = useState(() => new LatestWorkExpTagDialogListener(save))
  useEffect(() => listener.listen(), [listener.listen])
  return listener
}
