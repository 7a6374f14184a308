import { type ComponentType, isValidElement, type ReactNode } from 'react'

/** A text in the look of the part, an element as it is, and of nothing nothing. */
export function textOrElement(Line: ComponentType<{ children?: ReactNode }>, content: ReactNode) {
  if (isValidElement(content)) return content
  return content ? <Line>{content}</Line> : null
}
