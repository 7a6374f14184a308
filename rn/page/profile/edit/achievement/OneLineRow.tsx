/*
 * Shows a value as a form row and opens an input sheet for it on a tap. Only whether the sheet is
 * open is kept here; the value belongs to the caller, which gets the new text through onSave and
 * has to pass it back for the row to show it.
 */
import { useState } from 'react'
import { SeparatorLine1 } from '@/components/list/SeparatorLine1'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'

interface Props {
  title: string
  placeholder: string
  value?: string
  maxLength: number
  /** The field may be left empty. */
  isOptional?: boolean
  onSave: (text: string) => void
}

/** A row whose one line is written on a sheet. */
export function OneLineRow({ title, placeholder, value, maxLength, isOptional, onSave }: Props) {
  const [isOpen, open] = useState(false)
  // Closes the sheet first and then reports the trimmed text: ' PMP ' arrives as 'PMP', and a text
  // of spaces alone as ''. Closing without saving goes another way and leaves the value as it was.
  const save = (text: string) => {
    open(false)
    onSave(text.trim())
  }
  return (
    <>
      <FormValueRow
        title={title}
        value={value}
        valueHint={placeholder}
        bottomLine={<SeparatorLine1 />}
        onPress={() => open(true)}
      />
      <OneLineInputSheet
        visible={isOpen}
        settings={{ title, placeholder, maxLength, emptySubmitEnable: isOptional, forbidBgClick: true }}
        defaultValue={value}
        onSave={save}
        onClose={() => open(false)}
      />
    </>
  )
}
