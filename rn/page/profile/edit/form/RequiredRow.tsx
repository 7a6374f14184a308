import { type ComponentProps, memo } from 'react'
import { FormPickRow } from '@/page/profile/edit/form/FormPickRow'

interface Props extends Omit<ComponentProps<typeof FormPickRow>, 'holder' | 'showErrorTip'> {
  holder?: string
  /** The form was to be sent: what is empty is marked. */
  isChecked?: boolean
}

/** A question that wants an answer. A changed field draws its own row alone. */
export const RequiredRow = memo(({ holder = '请选择', isChecked, ...row }: Props) => (
  <FormPickRow {...row} holder={holder} showErrorTip={isChecked && !row.value} />
))
