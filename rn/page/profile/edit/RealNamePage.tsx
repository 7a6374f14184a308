import type { ComponentProps } from 'react'
import { BadInputInterceptType } from '@/page/profile/edit/badInput'
import { FieldInputPage } from '@/page/profile/edit/field/FieldInputPage'

interface Props extends Pick<ComponentProps<typeof FieldInputPage>, 'value' | 'checkBeforeSave' | 'onClose'> {
  onSave: (name: string) => void
}

/** A page over the form for the member's true name, which the server judges first. */
export const RealNamePage = ({ onSave, ...page }: Props) => (
  <FieldInputPage
    {...page}
    type="realname"
    title="姓名"
    limit={10}
    placeholder="请填写姓名"
    badInputInterceptType={BadInputInterceptType.Realname}
    onSave={({ value }) => onSave(value.replace(/[\r\n]/g, ''))}
  />
)
