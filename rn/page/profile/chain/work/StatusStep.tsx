/*
 * Asks whether the member works or studies, reports the answer to the server and leads on. Work
 * opens the company step at once and closes this page. Studies go through advanceGuideFlow and may
 * leave this page lying underneath; it then waits for the expChanged broadcast, with isStudying
 * telling whether that wait has begun.
 */
import { useRef } from 'react'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { useBroadcast } from '@/core/events/useBroadcast'
import { readHostJson } from '@/core/host/askHost'
import { hostDid } from '@/core/host/hostDid'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { usePageContext } from '@/core/page/PageContext'
import { ping_profile } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { expChanged } from '@/page/person/editExperience'
import { advanceGuideFlow } from '@/page/profile/chain/advanceGuideFlow'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { StepFrame } from '@/page/profile/chain/StepFrame'
import { StepOption } from '@/page/profile/chain/StepOption'
import { identityKinds, tellIdentity } from '@/page/profile/chain/work/statusRequests'
import school from '@/resource/profile/experience/school.png'
import work from '@/resource/profile/experience/work.png'

/** Whether somebody works or studies. */
export function StatusStep() {
  const page = usePageContext()
  const { react_id, req } = page
  const { from: guide_type, params, variable } = useGuideStep()
  const onClosePage = useGuideStepClose()
  const record = (fields: object) =>
    ping_profile({ event_name: 'profile_work_exp_page', req, guide_variable: variable, ...fields })

  // The guide of the studies lies over this page. Once it has done its work, nobody is asked again.
  const isStudying = useRef(false)
  useBroadcast(expChanged, async ({ isWork }) => {
    if (!isStudying.current || isWork === undefined || isWork) return
    // The starting value is worked out from currentPage: 1 if this page is in front, otherwise 0.
    // Only a result of 1 lets the closing finish the step.
    const { result } = await readHostJson(
      { result: Number(currentPage.react_id === react_id) },
      KeltoNative.isTopPage,
      react_id,
    )
    // A guide that still lies over it goes on with the step of the host's flow.
    onClosePage({ closeByDone: true, notFinishCurrentStep: result !== 1 })
  })

  const goToWork = useTapOnce(() => {
    record({ ping_type: 'new_guide_show', guide_type, status: 'new_work' })
    tellIdentity(page, identityKinds.working)
    // params is spread first, so the new title and subTitle replace the old ones while its other
    // fields are carried along. from selects CompanyStep; time_flag adds the dates, and showSubBtn
    // hides the student button, as that question has just been answered.
    const next = {
      component: 'GlobalWorkGuide',
      from: 'guide_resume_for_non_exp',
      params: { ...params, title: '最近在哪儿工作？', subTitle: '为你推荐行业热点、优质人脉' },
      guideflag: true,
      time_flag: true,
      showSubBtn: false,
      variable,
    }
    // Opened before this page closes, because the result decides who finishes the step: the new
    // page if it opened, this one if the host could not open it.
    const isOpened = hostDid(KeltoNative.open_rn_page, toJson(next))
    onClosePage({ closeByDone: true, notFinishCurrentStep: isOpened })
  })
  const goToStudies = useTapOnce(() => {
    record({ ping_type: 'guide_recent_status_show', status: 'for_student' })
    tellIdentity(page, identityKinds.student)
    advanceGuideFlow(page, {
      guide_type: 'guide_resume_for_new_exp',
      option: 'student',
      only: 'GlobalEduGuide',
      // The flag stays false until then, so a broadcast that comes earlier does not close the
      // page.
      beforeNext: () => {
        isStudying.current = true
      },
      onClosePage,
    })
  })
  return (
    <StepFrame>
      <StepOption picture={work} name="我在工作" note="全职、兼职、实习或自由职业" onPress={goToWork} />
      <StepOption picture={school} name="我是学生" note="在校就读，还没有开始工作" onPress={goToStudies} />
    </StepFrame>
  )
}
