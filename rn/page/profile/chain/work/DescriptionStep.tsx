import { GuideStepFrame } from '@/page/profile/chain/GuideStepFrame'
import { useWorkStep } from '@/page/profile/chain/work/useWorkStep'
import { checkV2 } from '@/page/profile/edit/check/checkFun'
import { ContentRow } from '@/page/profile/edit/work/descriptionRows'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'

/** What somebody does in a job. Here the skills are no stand-in for it. */
export function DescriptionStep(form: WorkFormProps) {
  const step = useWorkStep(form)
  const check = () => {
    // One under review stands there too.
    const exp = { ...form.exp, description: form.exp.sus_description || form.exp.description }
    return checkV2({ ...form, exp, hidesTags: true, getSelectedTags: undefined }, null, ['description'])
  }
  const skip = () => {
    form.ping({ ping_type: 'skip' })
    step.skip()
  }
  return (
    <GuideStepFrame form={form} onSubmit={() => step.save({ check })} otherText="跳过" onOther={skip}>
      <ContentRow {...form} />
    </GuideStepFrame>
  )
}

DescriptionStep.pingClassName = 'DescriptionStep'
