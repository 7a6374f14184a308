/*
 * Shows one row for each entry of `jobStates`. A tap on a row saves that state and then moves the
 * guide on; the other button moves it on without saving. Both end in `advanceGuideFlow`, which
 * gets the name of the step, how it was answered and how to close the page.
 */
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { useSending } from '@/core/form/useSending'
import { showProgressWhenSlow } from '@/core/message/progress'
import { usePageContext } from '@/core/page/PageContext'
import { ping_profile } from '@/core/tracking/ping'
import { saveHuntState } from '@/page/job/huntingPreferenceApi'
import { advanceGuideFlow } from '@/page/profile/chain/advanceGuideFlow'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { getNextComponent } from '@/page/profile/chain/guideTypes'
import { jobStates } from '@/page/profile/chain/job/jobStates'
import { StepFrame } from '@/page/profile/chain/StepFrame'
import { StepOption } from '@/page/profile/chain/StepOption'
import { UnknownStep } from '@/page/profile/chain/UnknownStep'
import { useGuideParamsHandle } from '@/page/profile/chain/useGuideParamsHandle'

/** Asks how actively the member looks for other work. */
export default function GlobalApplyJobGuide() {
  // Decided before `JobStatusStep` is mounted, so its hooks do not run for a step of another page:
  // 'guide_resume_for_tags', for example, belongs to GlobalWorkGuide and gets `UnknownStep`.
  const isKnown = getNextComponent(useGuideStep().from) === 'GlobalApplyJobGuide'
  return isKnown ? <JobStatusStep /> : <UnknownStep />
}

function JobStatusStep() {
  const page = usePageContext()
  const { from: guide_type, variable } = useGuideStep()
  const onClosePage = useGuideStepClose()
  // It reports texts in the route that cannot be read.
  useGuideParamsHandle('guideComplete')
  const record = (fields: object) =>
    ping_profile({ event_name: 'profile_job_status_guide', req: page.req, guide_variable: variable, ...fields })

  // The order matters: a save that fails throws before the guide is advanced, so the question
  // stays open for another try. The ping goes out before the save and therefore counts the tap,
  // not the success.
  const { isSending, send: choose } = useSending(async ({ hunt_id, label, value }: (typeof jobStates)[number]) => {
    record({ ping_type: 'new_guide_save', guide_type, status: value })
    await showProgressWhenSlow(saveHuntState({ id: hunt_id, value: label }))
    await advanceGuideFlow(page, { guide_type, option: 'next', onClosePage })
  })
  const skip = () => {
    record({ ping_type: 'skip', guide_type })
    advanceGuideFlow(page, { guide_type, option: 'skip', onClosePage })
  }
  return (
    <StepFrame isSending={isSending} otherText="跳过" onOther={skip}>
      {jobStates.map(state => (
        <StepOption key={state.hunt_id} name={state.label} onPress={() => choose(state)} />
      ))}
    </StepFrame>
  )
}
