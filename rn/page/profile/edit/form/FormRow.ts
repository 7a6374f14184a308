import { memo } from 'react'
import { FormValueRow } from '@/page/profile/edit/form/FormValueRow'

/** A changed field draws its own row alone. */
export const FormRow = memo(FormValueRow)
