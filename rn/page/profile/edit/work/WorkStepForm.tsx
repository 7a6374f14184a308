/*
 * Lets a member fill in a job within a series of steps, with the description edited in a panel of
 * its own. The panel's text goes back into the job through updateInfo, so it is checked and saved
 * with the rest. onDone passes the step's check and a follow-up to form.onDone, and the follow-up
 * finishes the step and sends a ping.
 */
import { useEffect, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { DescribeExpPanel } from '@/page/profile/edit/description/DescribeExpPanel'
import { onOneLine } from '@/page/profile/edit/description/descriptionText'
import { StepPage } from '@/page/profile/edit/editor/StepPage'
import { FormRow } from '@/page/profile/edit/form/FormRow'
import { type StepProps, useStep } from '@/page/profile/edit/useStep'
import { checkWorkStep } from '@/page/profile/edit/work/checkWorkStep'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'
import { TagRow } from '@/page/profile/edit/work/tagRows'
import { WorkRows } from '@/page/profile/edit/work/WorkRows'

/**
 * The department is not in this list, though WorkForm has it in its own.
 */
const { Company, Position, WorkDesc } = BadInputInterceptType
const line = <SeparatorLine1 />

/** A job, as one of the steps that complete a profile. */
export function WorkStepForm(form: WorkFormProps & StepProps) {
  const { exp, oldExp, ping } = form
  const step = useStep(form)
  const scroll = useRef<ScrollView>(null)
  const [isDescribing, describe] = useState(false)
  const start = useEffectEvent(() => form.initNeedCheckList([Company, Position, WorkDesc]))
  useEffect(() => start(), [])

  const onSubmitCheck = () => {
    // The form may be scrolled far down, and the check can mark rows at the top.
    scroll.current?.scrollTo({ y: 0 })
    return checkWorkStep(form)
  }
  const onDone = () => {
    const { description } = exp
    form.onDone(true, onSubmitCheck, () => {
      step.finish()
      ping({ ping_type: 'work_done', description, isChange: description !== oldExp.description })
      return true
    })
  }
  const save = (description: string) => {
    describe(false)
    // For a stored job the text goes into sus_description too, since that field is shown first and
    // an older text in it would hide the new one. A job without an id gets an empty one there, so
    // the plain description shows.
    form.updateInfo({ description, sus_description: oldExp.id ? description : '' })
  }
  const description = exp.sus_description || exp.description
  return (
    <StepPage {...form} scroll={scroll} isDone={step.isDone} onDone={onDone}>
      <WorkRows {...form} />
      <FormRow
        title="经历描述"
        value={onOneLine(description)}
        redCheck={form.needCheckFull}
        bottomLine={line}
        onPress={useEffectEvent(() => describe(true))}
      />
      <TagRow {...form} />
      {isDescribing ? (
        <DescribeExpPanel description={description} onClose={() => describe(false)} onSave={save} />
      ) : null}
    </StepPage>
  )
}

WorkStepForm.pingClassName = 'WorkStepForm'
