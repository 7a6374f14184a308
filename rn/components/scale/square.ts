import { StyleSheet } from 'react-native'

const squares = new Map<number, { width: number; height: number }>()

/** The style of a square, made once for each width. */
export function square(width: number) {
  const style = squares.get(width) ?? StyleSheet.create({ square: { width, height: width } }).square
  squares.set(width, style)
  return style
}
