/*
 * Shows the rows of studies as one step in completing a profile. On mount it prepares the checks,
 * reports itself and compares the entry with the member's own info to see whether the step must be
 * marked as not done. The button runs the full check through `form.onDone`, with a callback that
 * finishes the step.
 */
import { useEffect, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { StepPage } from '@/page/profile/edit/editor/StepPage'
import { allFields, checkStudies } from '@/page/profile/edit/education/checkStudies'
import type { EducationFormProps } from '@/page/profile/edit/education/EditEduExpHOC'
import { EducationRows } from '@/page/profile/edit/education/EducationRows'
import { type StepProps, useStep } from '@/page/profile/edit/useStep'

/**
 * `EduDesc` is left out because this step draws no description row.
 */
const { School, EduDepartment } = BadInputInterceptType

/** Studies, as one of the steps that complete a profile. */
export function EducationStepForm(form: EducationFormProps & StepProps) {
  const step = useStep(form)
  const scroll = useRef<ScrollView>(null)
  const start = useEffectEvent(async () => {
    form.initNeedCheckList([School, EduDepartment])
    form.ping({ ping_type: 'EducationDidMount' })
    // A failed request becomes undefined. The step is then marked as not done, just as when the
    // entry is not among the member's studies.
    const own = await getMyInfoPromise('EducationStepForm').catch(() => undefined)
    if (!own?.education?.some(({ id }) => isSameId(id, form.id))) step.mark(false)
  })
  // `void` discards the promise, since React expects an effect to return nothing or a cleanup
  // function.
  useEffect(() => void start(), [])

  const onSubmitCheck = () => {
    scroll.current?.scrollTo({ y: 0 })
    // In the check `fromTop` only goes into what `trackSave` is told; it does not change which
    // faults are found.
    return checkStudies(form, { fields: allFields, fromTop: true })
  }
  const onDone = () =>
    form.onDone(true, onSubmitCheck, () => {
      step.finish()
      return true
    })
  return (
    <StepPage {...form} scroll={scroll} isDone={step.isDone} onDone={onDone}>
      <EducationRows {...form} />
    </StepPage>
  )
}

EducationStepForm.pingClassName = 'EducationStepForm'
