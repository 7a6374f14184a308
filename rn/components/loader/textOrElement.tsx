import type { ComponentType, ReactNode } from 'react'

/** A text, or a number, in the look of the part; an element as it is; of nothing nothing. */
export function textOrElement(Line: ComponentType<{ children?: ReactNode }>, content: ReactNode) {
  if (typeof content === 'string' || typeof content === 'number') return content === '' ? null : <Line>{content}</Line>
  return content || null
}
