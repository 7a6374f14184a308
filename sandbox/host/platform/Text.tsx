import type { TextLayoutEvent, TextProps } from 'react-native'
import { StyleSheet, Text as WebText } from 'react-native-web'
import { CutText } from './CutText'

/** A text of one line is cut where it says, as on a device. */
export function Text(props: TextProps) {
  const { ellipsizeMode, numberOfLines, onTextLayout } = props
  if (numberOfLines !== 1) {
    const tell = onTextLayout && ((event: TextLayoutEvent) => onTextLayout(withBlankLines(event, props)))
    return <WebText {...props} onTextLayout={tell} />
  }
  const line = { ...props, onTextLayout: onTextLayout && (event => onTextLayout(asDrawn(event))) } satisfies TextProps
  return ellipsizeMode === 'head' || ellipsizeMode === 'middle' ? (
    <CutText {...line} ellipsizeMode={ellipsizeMode} />
  ) : (
    <WebText {...line} />
  )
}

/** The browser tells of the letters in sight as if there were no dots over them. */
function asDrawn(event: TextLayoutEvent): TextLayoutEvent {
  const { lines, target } = event.nativeEvent as typeof event.nativeEvent & { target: HTMLElement }
  const [line] = lines
  if (!line || target.scrollWidth <= target.clientWidth) return event
  const cut = { ...line, text: `${line.text.slice(0, -1)}…` }
  return { ...event, nativeEvent: { ...event.nativeEvent, lines: [cut] } }
}

/** Of a text that hides what has no room, the browser leaves out blank lines: the line before is as high as both. */
function withBlankLines(event: TextLayoutEvent, { style, numberOfLines }: TextProps): TextLayoutEvent {
  const { lineHeight: height = 0 } = StyleSheet.flatten(style) ?? {}
  const { lines: told } = event.nativeEvent
  if (!height) return event

  const lines = told.flatMap((line, index) => {
    const count = index < told.length - 1 ? Math.round(line.height / height) : 1
    if (count < 2) return line
    const blank = { ...line, text: '\n', width: 0, height }
    return Array.from({ length: count }, (_, place) =>
      place ? { ...blank, y: line.y + place * height } : { ...line, height },
    )
  })
  return { ...event, nativeEvent: { ...event.nativeEvent, lines: lines.slice(0, numberOfLines || undefined) } }
}
