import type { ComponentProps } from 'react'
import { useGuideStepClose } from '@/components/bar/useGuideStepClose'
import { askToLeave } from '@/core/form/useLeave'
import { StepFrame } from '@/page/profile/chain/StepFrame'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { isModified } from '@/page/profile/edit/editor/leaveEditor'

interface Props extends Pick<ComponentProps<typeof StepFrame>, 'submitText' | 'otherText' | 'onOther' | 'children'> {
  /** What `EditWorkExpHOC` or `EditEduExpHOC` hands to the form. */
  form: { editor: ExperienceEditor; status: string; reload: () => void; isSending: boolean }
  onSubmit: () => void
}

/** The page around a step's form of a job or of studies. */
export function GuideStepFrame({ form, ...step }: Props) {
  const { editor, status, reload, isSending } = form
  const closeStep = useGuideStepClose()
  return (
    <StepFrame
      {...step}
      loaderStatus={status === 'error' ? 'error' : 'success'}
      reload={reload}
      isSending={isSending}
      onClose={() => (isModified(editor, editor.state) ? askToLeave(closeStep) : closeStep())}
    />
  )
}
