import { act } from '@testing-library/react'
import type { LayoutRectangle } from 'react-native'

interface LaidOut extends Element {
  __reactLayoutHandler?: (event: object) => void
}

/** Tells the component that drew an element how it was laid out. The page of a test lays nothing out by itself. */
export function layOut(element: LaidOut | null, place: Partial<LayoutRectangle>) {
  const layout = { x: 0, y: 0, width: 0, height: 0, ...place }
  if (!element?.__reactLayoutHandler) throw new Error('Nobody asks how this is laid out')
  act(() => element.__reactLayoutHandler?.({ nativeEvent: { layout } }))
}
