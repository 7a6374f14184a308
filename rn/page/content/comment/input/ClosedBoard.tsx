import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { doubleTap } from '@/core/util/doubleTap'

/** Takes the other half of the double tap that has closed the board, which was not for the page beneath. */
export function ClosedBoard() {
  const [isOver, end] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => end(true), doubleTap)
    return () => clearTimeout(timer)
  }, [])
  return <View style={[styles.cover, { pointerEvents: isOver ? 'none' : 'auto' }]} />
}

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0, zIndex: 10 } })
