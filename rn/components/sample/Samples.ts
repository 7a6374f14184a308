import { type ComponentType, createElement, type ReactElement } from 'react'

interface Options {
  /** Under which further names people may look for it. */
  alsoCalled?: string[]
  /** It takes only the width of its content, as in a row. */
  inline?: boolean
}

/** What the development host's kit page shows of a component. */
export interface Samples extends Options {
  name: string
  /** The component in each of its states, by the state's name. */
  states: Record<string, ReactElement>
}

/** Samples from properties alone. */
export const samplesOf = <Props extends object>(
  Component: ComponentType<Props>,
  states: Record<string, Props>,
  options?: Options,
): Samples => ({
  name: nameOf(Component),
  states: Object.fromEntries(Object.entries(states).map(([state, props]) => [state, createElement(Component, props)])),
  ...options,
})

/** An observer stands around the component that has the name. */
const nameOf = (component: { displayName?: string; name?: string; type?: { name: string } }) =>
  component.displayName ?? component.name ?? component.type?.name ?? ''
