/*
 * Asks the server what to show at the start of the tab and acts on it at once: a dialog, another
 * page, or answers to choose from. It begins when the list has been asked for. The result is
 * stored as started, which stays undefined until then and tells the caller whether a start dialog
 * may still open.
 */
import { delay } from 'es-toolkit'
import { useEffect, useState } from 'react'
import { openSchema, openWebPage } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { atLeast } from '@/core/variables/uiVersion'
import { fetchAiResumeDisabledBrands, isAiResumeDisabledDevice } from '@/page/job/home/guide/aiResumeBrands'
import { getStartGuide, type StartGuide } from '@/page/job/home/guide/guideRequests'
import type { OfferDialog } from '@/page/job/home/guide/useTabDialog'
import { openOpportunities } from '@/page/job/home/header/openOpportunities'
import type { JobTab } from '@/page/job/home/JobTab'
import { fetchDataByUrl } from '@/page/job/home/jobTabRequests'
import type { HuntStateOption } from '@/page/job/hunting/HuntStateOption'
import { updateTimeFlags } from '@/page/job/updateTimeFlags'

interface Started {
  /** A guide has taken over: nothing else opens by itself. */
  showedGuide: boolean
  /** Answers to choose from before the list shows. */
  options: readonly HuntStateOption[]
  showAiResumeBadge: boolean
}

/** The list of makers is not worth a longer wait. */
const patience = 500
/**
 * Older hosts get no resume assistant.
 */
const hasAssistant = atLeast('6.7.18')

/** What the server has for the member at the start of the tab. Nothing until that is known. */
export function useStartGuide({ list }: JobTab, offer: OfferDialog) {
  const page = usePageContext()
  const [started, setStarted] = useState<Started>()

  const begin = useEffectEvent(async () => {
    // Goes on after 500 ms at the latest. A list that comes later still counts for later checks of
    // the device.
    await Promise.race([fetchAiResumeDisabledBrands(), delay(patience)])
    // A failed request yields an empty record, so started is set all the same, with no guide and
    // no options.
    const { showGuidePage, huntingData, jobIntentionP3GuideData: guide = {} } = await getStartGuide()
    const { guideType = '', autoJumpUrl, showAiResumeBadge } = guide
    const options = (showGuidePage && huntingData?.hunt_state_meta) || []
    // Both count as a takeover, but only "preference" has its own case in lead. The other falls to
    // the default there.
    const isPreference = ['preference', 'hunt_state_preference'].includes(guideType)
    if (isPreference) updateTimeFlags('job_intention_p3_guide_page', page)

    // Has to run before started is set, because that lets the caller pick a start dialog.
    const hasOpened = lead(guide)
    setStarted({
      showedGuide: options.length > 0 || isPreference || Boolean(autoJumpUrl) || hasOpened,
      options,
      showAiResumeBadge: Boolean(showAiResumeBadge) && !isAiResumeDisabledDevice(),
    })
  })

  /** Answers whether something has opened. */
  const lead = ({ guideType, hunt_intention_data, mcEntranceData, autoJumpUrl, ...guide }: StartGuide) => {
    switch (guideType) {
      case 'attach_resume_rewriting_assistant': {
        // False leaves room for a start dialog, as nothing has opened.
        if (!hasAssistant(page.auth_info.version) || isAiResumeDisabledDevice()) return false
        const guide_key = 'attach_resume_rewriting_assistant_guide'
        // Marked when it is offered, not when the member closes it.
        fetchDataByUrl('sdk/jobs/guide/mark_shown', { guide_key }).catch(() => {})
        offer({ kind: 'resumeAssistant' })
        return true
      }
      case 'preference': {
        const { position_info = [], address_info = [] } = hunt_intention_data ?? {}
        // One position and no address gives page 1; at least one of both gives page 2.
        const page_index = position_info.length > 0 && address_info.length > 0 ? 2 : 1
        const { isJobIntentionComplete, isNewUser } = guide
        openSchema(page, screenRoute('JobIntentionGuidePage', { page_index, isJobIntentionComplete, isNewUser }))
        return true
      }
      case 'jump_mc':
        // With zero or nothing in both counts there is nothing to jump to.
        if (!mcEntranceData?.total && !mcEntranceData?.badge) return false
        openOpportunities()
        return true
      default:
        if (autoJumpUrl) openWebPage(autoJumpUrl, '', false, '')
        return Boolean(autoJumpUrl)
    }
  }

  // The void keeps the promise from React, which takes what an effect returns for its cleanup.
  useEffect(() => void list.isAsked.then(begin), [list])
  // Only the options go. showedGuide stays true, so no start dialog follows the page of answers.
  const endGuidePage = () => setStarted(guide => guide && { ...guide, options: [] })
  return { started, endGuidePage }
}
