import type { ReactNode } from 'react'
import { Icon } from './Icon'

interface Props {
  title: string
  note: string
  open?: boolean
  children: ReactNode
}

/** A long list that stays closed until somebody wants it. */
export const Folded = ({ title, note, open, children }: Props) => (
  <details className="folded" open={open}>
    <summary>
      {title}
      <Icon shape="unfold" />
      <small>{note}</small>
    </summary>
    {children}
  </details>
)
