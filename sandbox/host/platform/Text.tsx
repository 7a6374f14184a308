import type { TextLayoutEvent, TextProps } from 'react-native'
import { Text as WebText } from 'react-native-web'
import { measureTextLines } from 'react-native-web/dist/modules/useTextLayout'

/** A limited text tells of every line that it would need, as on a device. */
export const Text = ({ onTextLayout, ...props }: TextProps) => (
  <WebText {...props} onTextLayout={onTextLayout && (event => onTextLayout(withAllLines(event)))} />
)

/** The browser's own reports no more lines than it draws: a copy without a limit is measured. */
function withAllLines(event: TextLayoutEvent): TextLayoutEvent {
  const drawn = event.nativeEvent.target as unknown as HTMLElement
  const copy = drawn.cloneNode(true) as HTMLElement
  const width = `${drawn.getBoundingClientRect().width}px`
  Object.assign(copy.style, { position: 'absolute', visibility: 'hidden', width, maxWidth: 'none' })
  Object.assign(copy.style, { display: 'block', whiteSpace: 'pre-wrap', wordWrap: 'break-word' })
  drawn.after(copy)
  const lines = measureTextLines(copy, undefined)
  copy.remove()
  return { ...event, nativeEvent: { ...event.nativeEvent, lines } }
}
