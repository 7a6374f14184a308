import { type ComponentType, useState } from 'react'

/**
 * A component whose caller holds its state, with a caller that does:
 *
 *     alive(Segmented, change => ({ onChange: ({ value }) => change({ value }) }))
 */
export function alive<Props extends object>(
  Component: ComponentType<Props>,
  answer: (change: (props: Partial<Props>) => void, props: Props) => Partial<Props>,
) {
  function Alive(given: Props) {
    const [changed, change] = useState<Partial<Props>>()
    const props = { ...given, ...changed }
    return <Component {...props} {...answer(change, props)} />
  }
  return Object.assign(Alive, { displayName: Component.displayName ?? Component.name })
}
