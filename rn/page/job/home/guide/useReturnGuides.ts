/*
 * Listens to page switches and runs what is due when the member leaves the job tab for certain
 * pages or comes back to it. On the way to the opportunities it notes whether there was news. On
 * the way back it repeats the caller's steps, asks for a profile sync and a return guide, and
 * refreshes the header, whose answer decides on the reminder.
 */
import { useRef } from 'react'
import { type PageSide, pageSwitched } from '@/core/events/pageSwitch'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import type { McEntranceConfig } from '@/page/job/home/GalleryEntrance'
import { showGuideWhileReturnJobTab } from '@/page/job/home/guide/guideRequests'
import { isOpportunityPage, pageNameOf } from '@/page/job/home/guide/usePositionsReminder'
import type { OfferDialog } from '@/page/job/home/guide/useTabDialog'
import type { JobTab } from '@/page/job/home/JobTab'
import { isPageOnTop } from '@/page/job/isPageOnTop'
import { getResumeProfileSyncPopup } from '@/page/job/resume/profileSync'

interface Steps {
  noteNews: () => void
  startPositionsReminder: (config: McEntranceConfig) => void
  /** Everything else that is asked or tried anew. */
  comeBack: () => void
}

/** What happens when the member leaves the job tab and comes back to it. */
export function useReturnGuides(tab: JobTab, offer: OfferDialog, steps: Steps) {
  const { react_id } = usePageContext()
  // Sent as true until the server has once answered with "we_chat", and as false from then on
  // while the tab stays mounted.
  const delayBack = useRef(true)

  const fetchResumeProfileSyncPopup = async () => {
    const { show, sync_id } = await getResumeProfileSyncPopup()
    // The member may have moved on while the request ran, so the page is checked after the answer
    // and not before.
    if (show && (await isPageOnTop(react_id))) offer({ kind: 'profileSync', sync_id })
  }
  const showReturnGuide = async (left: PageSide, intention_type: string) => {
    const pages = { from_kt_page_name: pageNameOf(left), to_kt_page_name: 'job_index' }
    const { guide_type, guide_data } = await showGuideWhileReturnJobTab({ ...pages, delayBack: delayBack.current })
    if (guide_type === 'we_chat') {
      delayBack.current = false
      offer({ kind: 'weChat', intention_type })
    }
    if (guide_type === 'career_vip' && guide_data?.pop_up) offer({ kind: 'careerVip', pop_up: guide_data.pop_up })
  }

  useBroadcast(pageSwitched, async ({ src_page, from_page, to_page, ...further }) => {
    // Some events name only src_page, which then stands in for the page that was left.
    const left = from_page ?? { kt_page_name: src_page }
    const entered = to_page ?? {}
    // Must read the header as it was before the visit. The refresh after the return replaces what
    // there is to compare with.
    if (isOpportunityPage(entered)) steps.noteNews()
    if (entered.kt_page_name === 'apply_job_management') tab.header.refreshApplicantTabData()
    if (entered.kt_page_name !== 'job_index') return

    steps.comeBack()
    fetchResumeProfileSyncPopup()
    // Not awaited yet, so that the return guide is asked for at the same time.
    const refreshed = tab.header.refreshApplicantTabData()
    showReturnGuide(left, String((further as { intention_type?: string }).intention_type ?? ''))
    const answer = await refreshed
    if (answer && isOpportunityPage(left)) steps.startPositionsReminder(answer.mc_entrance_config)
  })
}
