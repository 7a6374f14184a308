import { type ComponentType, createElement, type ReactElement } from 'react'

/** What the development host's kit page shows of a component. */
export interface Samples {
  name: string
  /** The component in each of its states, by the state's name. */
  states: Record<string, ReactElement>
  /** Under which further names people may look for it. */
  alsoCalled?: string[]
}

/** Samples from properties alone. */
export const samplesOf = <Props extends object>(
  Component: ComponentType<Props>,
  states: Record<string, Props>,
  alsoCalled?: string[],
): Samples => ({
  name: Component.displayName ?? Component.name,
  states: Object.fromEntries(Object.entries(states).map(([state, props]) => [state, createElement(Component, props)])),
  alsoCalled,
})
