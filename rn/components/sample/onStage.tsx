import type { ReactElement } from 'react'
import { View } from 'react-native'

/** A place as wide as the screen, and as high as given, for components that fill theirs. */
export const onStage = (element: ReactElement, height?: number) => (
  <View style={{ height, marginHorizontal: -16, overflow: 'hidden' }}>{element}</View>
)

/** The same for each sample. */
export const allOnStage = (states: Record<string, ReactElement>, height?: number) =>
  Object.fromEntries(Object.entries(states).map(([state, element]) => [state, onStage(element, height)]))
