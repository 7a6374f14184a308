import { type ReactNode, type RefObject, useCallback } from 'react'
import { StyleSheet, View } from 'react-native'

/** A view as the platform has drawn it. */
interface DrawnView {
  firstElementChild: DrawnView | null
  measure: (answer: (x: number, y: number, width: number, height: number) => void) => void
  measureLayout: (relativeTo: DrawnView, answer: (x: number, y: number, width: number, height: number) => void) => void
}

const markers = new WeakSet<object>()

interface Props {
  ref: RefObject<View | null>
  children: ReactNode
}

/** Lets a view be found that somebody else draws. What it holds is laid out as if it were not there. */
export function Marker({ ref, children }: Props) {
  const keep = useCallback(
    (view: View | null) => {
      if (view) markers.add(view)
      ref.current = view
    },
    [ref],
  )
  return (
    <View ref={keep} style={styles.marker}>
      {children}
    </View>
  )
}

/** The view itself, or the one that it marks. */
export function drawnView(view: View | null) {
  let drawn = view as unknown as DrawnView | null
  while (drawn && markers.has(drawn)) drawn = drawn.firstElementChild
  return drawn
}

const styles = StyleSheet.create({ marker: { display: 'contents' } })
