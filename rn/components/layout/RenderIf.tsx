import type { ReactNode } from 'react'

interface Props<Value> {
  value: Value
  /** A function gets the value. */
  children: ReactNode | ((value: NonNullable<Value>) => ReactNode)
}

/** Its children, while there is a value. */
export function RenderIf<Value>({ value, children }: Props<Value>) {
  if (!value) return null
  return typeof children === 'function' ? children(value) : children
}
