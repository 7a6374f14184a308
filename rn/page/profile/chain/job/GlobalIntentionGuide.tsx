/*
 * Loads the stored preference, asks only for the parts it lacks and saves those alone. What the
 * member picks is gathered in `chosen`, apart from the stored record. The reply to the save
 * decides what follows: the gift panel, the next step of the guide, or the closing of the page.
 */
import { useRef, useState } from 'react'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useLeave } from '@/core/form/useLeave'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { goBack } from '@/core/navigation/goBack'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { pingEvent } from '@/core/tracking/ping'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { getHuntingPreference, getJobConstants } from '@/page/job/huntingPreferenceApi'
import { HuntIntentionItems } from '@/page/job/preference/HuntIntentionItems'
import { LocalSelectDialog, type LocalSelectDialogHandle } from '@/page/job/preference/LocalSelectDialog'
import type { GetZhaopinConstData } from '@/page/job/preference/PreferenceState'
import { advanceGuideFlow } from '@/page/profile/chain/advanceGuideFlow'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { firstGap, missingParts, saveGuidePreference } from '@/page/profile/chain/job/guidePreference'
import { NewcomerGift } from '@/page/profile/chain/job/NewcomerGift'
import { StepFrame } from '@/page/profile/chain/StepFrame'
import { updateCallBack } from '@/page/profile/chain/tutorialApi'

const { Rows, Complete } = makeParts(tokens => ({
  Rows: view({ paddingHorizontal: 20 }),
  Complete: text({ paddingTop: 8, fontSize: 15, lineHeight: 22, color: tokens['common-secondary'] }),
}))

const home = 'vornkelto://home?hosttype=101'

/** Asks a new member what work is looked for, as far as that is not known. */
export default function GlobalIntentionGuide() {
  const page = usePageContext()
  const { react_id, auth_info } = page
  const { from: guide_type } = useGuideStep()
  const onClosePage = useGuideStepClose()
  const { data: stored, status, retry } = useRecord({ fetcher: () => getHuntingPreference() })
  const { data: constData } = useRecord({ fetcher: getJobConstants })
  // Fetches the constants when the form asks for them. A failure goes to the error handler and the
  // callback is not called.
  const getZhaopinConstData: GetZhaopinConstData = callback =>
    getJobConstants().then(constData => callback?.({ constData }), toast_error_handler)
  const localSelectDialogRef = useRef<LocalSelectDialogHandle>(null)
  const [chosen, choose] = useState<HuntingPreference>({})
  // Starts as the same object as `chosen`. The comparison below is by identity, so nothing counts
  // as changed until the first choice makes a new object.
  const [saved, keep] = useState(chosen)
  const [hasGift, offerGift] = useState(false)
  // A record with a place and a salary but no position gives `['position']`. The list is empty
  // while nothing is loaded, and also when nothing is missing.
  const parts = stored ? missingParts(stored) : []

  const { isSending, send: save } = useSending(async () => {
    // Gaps are named one at a time in the order of `parts`: with position and salary asked and
    // only the salary chosen, the toast asks for the position, and nothing is sent.
    const gap = firstGap(parts, chosen)
    if (gap) return toast(gap)
    pingEvent(page, 'full_screen.preferences.click')
    const { has_gift, continue_guide } = await showProgressWhenSlow(saveGuidePreference(parts, chosen, auth_info))
    // Must follow the save: from here on the choices count as stored, so leaving, with the gift
    // panel open for instance, finds no change.
    keep(chosen)
    // The gift goes first. If the reply also says that the guide goes on, the panel is shown and
    // the guide is not advanced here.
    if (has_gift) offerGift(true)
    else if (continue_guide === 1) {
      // The parameter hides the `guide_type` of this step; what is reported is the step that
      // `beforeNext` is called with.
      const beforeNext = (guide_type: string) => updateCallBack({ guide_type })
      await advanceGuideFlow(page, { guide_type, option: 'next', beforeNext, onClosePage })
    } else onClosePage({ closeByDone: true })
  })
  // Empty values do not count: `{ position_info: [] }` is no change, a list with one entry or a
  // salary object is.
  const isChanged =
    chosen !== saved && Object.values(chosen).some(value => (Array.isArray(value) ? value.length > 0 : value))
  const leave = useLeave(isChanged, { close: () => onClosePage() })

  const claim = () => {
    void openNodePage('uh_memlist', { target_mem_id: 12, fr: 'newcomer_gift' }, { title: '会员中心' })
    // Names this page by its `react_id`, since the member page is being opened at the same time
    // and the guide is the one to go.
    goBack(react_id)
  }
  const goHome = () => openSchema(page, home, undefined, () => goBack(react_id))
  return (
    <StepFrame loaderStatus={status} reload={retry} isSending={isSending} onSubmit={save} onClose={leave}>
      <Rows>
        {parts.length > 0 ? (
          <HuntIntentionItems
            asks={parts}
            jobWantedSettings={chosen}
            change={fields => choose(chosen => ({ ...chosen, ...fields }))}
            localSelectDialogRef={localSelectDialogRef}
            constData={constData}
            getZhaopinConstData={getZhaopinConstData}
          />
        ) : (
          <Complete>你的求职意向已经填好，可以直接继续</Complete>
        )}
      </Rows>
      <LocalSelectDialog ref={localSelectDialogRef} constData={constData} />
      <NewcomerGift
        visible={hasGift}
        onClaim={claim}
        onHome={goHome}
        onClose={() => onClosePage({ closeByDone: true })}
      />
    </StepFrame>
  )
}
