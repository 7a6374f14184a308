/*
 * Form step for a job's company and industry, with the dates added when time_flag is set.
 * Submitting saves the job through useWorkStep; the second button, labelled only with showSubBtn,
 * leaves the form unsaved and moves the guide on with the option 'student'.
 */
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { usePageContext } from '@/core/page/PageContext'
import { advanceGuideFlow } from '@/page/profile/chain/advanceGuideFlow'
import { GuideStepFrame } from '@/page/profile/chain/GuideStepFrame'
import { useGuideStep } from '@/page/profile/chain/guideStep'
import { useWorkStep } from '@/page/profile/chain/work/useWorkStep'
import { checkV2 } from '@/page/profile/edit/check/checkFun'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { CompanyRow, IndustryRow, WorkDatesRow } from '@/page/profile/edit/work/WorkRows'

/** Where somebody works. Who still studies can say so. */
export function CompanyStep(form: WorkFormProps) {
  const page = usePageContext()
  const { from: guide_type, sub_page, time_flag, showSubBtn } = useGuideStep()
  const { save } = useWorkStep(form)
  const onClosePage = useGuideStepClose()

  // When the newer flow ends here and the stored job has a sus_company, the toast reads 审核中 in
  // place of 保存成功.
  const submit = () => save({ check: () => checkV2(form, null, ['company', 'profession']), reviewed: ['sus_company'] })
  const study = () => {
    form.ping({ ping_type: 'new_guide_student', guide_type, sub_page })
    advanceGuideFlow(page, { guide_type, option: 'student', onClosePage })
  }
  return (
    <GuideStepFrame form={form} onSubmit={submit} otherText={showSubBtn ? '我是学生' : undefined} onOther={study}>
      <CompanyRow {...form} />
      <IndustryRow {...form} />
      {time_flag ? <WorkDatesRow {...form} /> : null}
    </GuideStepFrame>
  )
}

CompanyStep.pingClassName = 'CompanyStep'
