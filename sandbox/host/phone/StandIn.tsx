import type { ReactNode } from 'react'
import { Fields } from './Fields'

interface StandInProps {
  /** The lines of a drawing, 120 by 96. */
  drawing: ReactNode
  title: string
  text: string
  fields: object
}

/** The middle of a page that only the device could show. */
export const StandIn = ({ drawing, title, text, fields }: StandInProps) => (
  <main className="native-page-body">
    <svg className="drawing" viewBox="0 0 120 96" aria-hidden="true">
      {drawing}
    </svg>
    <h2 className="native-page-title">{title}</h2>
    <p className="native-page-text">{text}</p>
    <Fields fields={fields} />
  </main>
)
