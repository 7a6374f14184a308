import { type StepProps, useStep } from '@/page/profile/edit/useStep'
import { WorkTimeForm } from '@/page/profile/edit/work/WorkTimeForm'

/** The first working month, as one of the steps that complete a profile. */
export function WorkTimeStepForm(props: StepProps) {
  const { isDone, finish } = useStep(props)
  return <WorkTimeForm isStep buttonText={isDone ? '保存修改' : '完成'} onSaved={finish} />
}
