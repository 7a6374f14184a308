import { memo, useState } from 'react'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { toast } from '@/core/message/toast'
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

const sheet = { title: '部门', placeholder: '请填写部门', maxLength: 15, emptySubmitEnable: true }

export const DepartmentRow = memo(({ department, isRefused, held, allowSave, updateInfo }: Props) => {
  const [isOpen, open] = useState(false)
  const save = (text: string) => {
    if (!allowSave) return toast('经历内容审核中，请勿频繁修改')
    open(false)
    updateInfo({ department: text.trim(), sus_department: text.trim() })
  }
  return (
    <>
      <FormValueRow title="部门" value={department} redForce={isRefused} onPress={() => open(true)} />
      {reviewLine(held)}
      <OneLineInputSheet
        visible={isOpen}
        settings={sheet}
        defaultValue={department}
        onSave={save}
        onClose={() => open(false)}
      />
    </>
  )
})
