/*
 * Form step for a job's start and end dates; saving and skipping both go through useWorkStep,
 * which picks the older or the newer flow.
 */
import { GuideStepFrame } from '@/page/profile/chain/GuideStepFrame'
import { useWorkStep } from '@/page/profile/chain/work/useWorkStep'
import { checkV2 } from '@/page/profile/edit/check/checkFun'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { WorkDatesRow } from '@/page/profile/edit/work/WorkRows'

/** Since when somebody has had a job, and until when. */
export function DatesStep(form: WorkFormProps) {
  const { save, skip } = useWorkStep(form)
  // Limits the check to the two dates, which are what this step asks for.
  const check = () => checkV2(form, null, ['start_date', 'end_date'])
  return (
    <GuideStepFrame form={form} onSubmit={() => save({ check })} otherText="跳过" onOther={skip}>
      <WorkDatesRow {...form} />
    </GuideStepFrame>
  )
}

DatesStep.pingClassName = 'DatesStep'
