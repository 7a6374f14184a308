/*
 * Draws the member badge for a run of text, 14 by 12 unless the caller's style differs.
 */
import type { ComponentProps } from 'react'
import { MemberIcon } from '@/components/member/MemberIcon'

const size = { width: 14, height: 12 }

export const MemImageInline = ({ style, ...icon }: Omit<ComponentProps<typeof MemberIcon>, 'inline'>) => (
  <MemberIcon {...icon} inline style={[size, style]} />
)
