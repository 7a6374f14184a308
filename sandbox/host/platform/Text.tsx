import type { TextLayoutEvent, TextProps } from 'react-native'
import { Text as WebText } from 'react-native-web'
import { CutText } from './CutText'

/** A text of one line is cut where it says, as on a device. */
export function Text(props: TextProps) {
  const { ellipsizeMode, numberOfLines, onTextLayout } = props
  if (numberOfLines !== 1) return <WebText {...props} />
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
