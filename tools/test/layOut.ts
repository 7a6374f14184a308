import { act } from '@testing-library/react'

/** Tells a view its place, as the platform does: tests lay nothing out. The view must listen to its layout. */
export function layOut(view: Element | null | undefined, place: { x?: number; width: number; height?: number }) {
  const { __reactLayoutHandler: tell } = view as unknown as { __reactLayoutHandler: (event: object) => void }
  // Without braces a handler's promise would keep the scope open, and what is drawn later waiting.
  act(() => {
    tell({ nativeEvent: { layout: { x: 0, y: 0, height: 44, ...place } } })
  })
}
