import type { ComponentProps } from 'react'
import { askToLeave } from '@/core/form/useLeave'
import { StepFrame } from '@/page/profile/chain/StepFrame'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import { isModified } from '@/page/profile/edit/editor/leaveEditor'

interface Props extends Pick<ComponentProps<typeof StepFrame>, 'submitText' | 'otherText' | 'children'> {
  /** What `EditWorkExpHOC` or `EditEduExpHOC` hands to the form. */
  form: {
    editor: ExperienceEditor
    status: string
    reload: () => void
    isSending: boolean
    onClosePage: () => void
  }
  onSubmit: () => void
  /** Passes the step by. What was written would be lost. */
  onOther?: () => void
}

/** The page around a step's form of a job or of studies. */
export function GuideStepFrame({ form, onOther, ...step }: Props) {
  const { editor, status, reload, isSending, onClosePage } = form
  return (
    <StepFrame
      {...step}
      loaderStatus={status === 'error' ? 'error' : 'success'}
      reload={reload}
      isSending={isSending}
      onClose={onClosePage}
      onOther={() => onOther && (isModified(editor, editor.state) ? askToLeave(onOther) : onOther())}
    />
  )
}
