/*
 * Draws the department of a job as a form row and, while isOpen, the page on which it is typed.
 * The row keeps no copy of the text: it draws the department prop, and a saved value leaves
 * through updateInfo. The text that the server holds is drawn below as a line of its own, so both
 * can be seen at once.
 */
import { memo, useState } from 'react'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { FieldInputPage } from '@/page/profile/edit/field/FieldInputPage'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'
import { reviewLine } from '@/page/profile/edit/form/reviewLine'
import type { WorkFormProps } from '@/page/profile/edit/work/EditWorkExpHOC'

interface Props extends Pick<WorkFormProps, 'updateInfo'> {
  department?: string
  isRefused: boolean
  /** The value that the server holds for review. */
  held?: string
  /** False while too much of the job is under review. */
  allowSave: boolean
}

const mostLetters = 15

export const DepartmentRow = memo(({ department, isRefused, held, allowSave, updateInfo }: Props) => {
  const [isOpen, open] = useState(false)
  const save = ({ value }: { value: string }) => {
    const written = value.trim()
    // Both fields take the same trimmed text; blanks alone become an empty department.
    updateInfo({ department: written, sus_department: written })
  }
  return (
    <>
      <FormValueRow title="部门" value={department} redForce={isRefused} onPress={() => open(true)} />
      {reviewLine(held)}
      {isOpen ? (
        <FieldInputPage
          type="department"
          title="部门"
          limit={mostLetters}
          value={department}
          placeholder="请填写部门"
          badInputInterceptType={BadInputInterceptType.WorkDepartment}
          allowSave={allowSave}
          onSave={save}
          onClose={() => open(false)}
        />
      ) : null}
    </>
  )
})
