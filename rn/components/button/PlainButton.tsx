import type { ComponentProps } from 'react'
import { Button } from '@/components/button/Button'

interface Props extends Pick<ComponentProps<typeof Button>, 'style' | 'onPress' | 'children'> {
  type?: 'primary' | 'gray'
}

/** For callers who name it: one of a pair: what to do, and the way out. `Button` is the usual one. */
export const PlainButton = ({ type = 'primary', ...props }: Props) => (
  <Button type={type === 'gray' ? 'button_l_exact_gray_round' : 'button_l_exact_black_round'} {...props} />
)
