/*
 * Shows the description on one line of a form and opens the editor over it when pressed. The
 * editor is mounted while it is open, so each opening starts its draft from the current
 * description. Closing drops the draft; saving hides the editor and passes the text to the form.
 */
import { type ReactNode, useState } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { onOneLine } from '@/page/profile/edit/description/descriptionText'
import { type DescriptionModalProps, ExpDescriptionModal } from '@/page/profile/edit/description/ExpDescriptionModal'
import { FormRow } from '@/page/profile/edit/form/FormRow'

interface Props extends Omit<DescriptionModalProps, 'onClose' | 'onDescriptionPageSave'> {
  rowTitle: string
  redCheck?: boolean
  redForce?: boolean
  /** Drawn under the row. */
  bottomLine?: ReactNode
  showFeedBack?: boolean
  onOpen?: () => void
  onSave: (description: string) => void
}

/** The row of a form that opens the description. While that is being written the form stays as it is. */
export function DescriptionRow({ rowTitle, redCheck, redForce, bottomLine, showFeedBack, onOpen, ...row }: Props) {
  // The form's onSave is held back here, because the editor reports through onDescriptionPageSave
  // with an object, which save unpacks.
  const { onSave, ...editor } = row
  const [descriptionShow, show] = useState(false)
  const open = useEffectEvent(() => {
    show(true)
    onOpen?.()
  })
  // Hides the editor itself, since the editor calls nothing to close after a save.
  const save = ({ description }: { description: string }) => {
    show(false)
    onSave(description)
  }
  return (
    <>
      <FormRow
        title={rowTitle}
        value={onOneLine(editor.description)}
        redCheck={redCheck}
        redForce={redForce}
        bottomLine={bottomLine}
        showFeedBack={showFeedBack}
        onPress={open}
      />
      {descriptionShow ? (
        <ExpDescriptionModal {...editor} onClose={() => show(false)} onDescriptionPageSave={save} />
      ) : null}
    </>
  )
}
