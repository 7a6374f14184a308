import { useLayoutEffect, useRef, useState } from 'react'
import type { ScrollView } from 'react-native'

/** Lets a scroll view begin at a place further down. Its properties. */
export function useStartAt(y: number) {
  const ref = useRef<ScrollView>(null)
  const [contentOffset] = useState({ x: 0, y: Math.max(0, y) })
  // One platform reads the property, the other has its content by now.
  useLayoutEffect(() => ref.current?.scrollTo({ ...contentOffset, animated: false }), [contentOffset])
  return { ref, contentOffset }
}
