import { Children, type ReactNode } from 'react'
import type { TextLayoutEvent, TextProps } from 'react-native'
import { Text as WebText } from 'react-native-web'
import { measureTextLines } from 'react-native-web/dist/modules/useTextLayout'
import { CutText } from './CutText'

/** A limited text tells of every line that it would need, and is cut where it says, as on a device. */
export function Text({ onTextLayout, ...props }: TextProps) {
  const { ellipsizeMode, numberOfLines } = props
  if (numberOfLines === 1 && (ellipsizeMode === 'head' || ellipsizeMode === 'middle')) {
    const text = plainText(props.children)
    if (text) {
      return (
        <CutText {...props} ellipsizeMode={ellipsizeMode}>
          {text}
        </CutText>
      )
    }
  }
  return <WebText {...props} onTextLayout={onTextLayout && (event => onTextLayout(withAllLines(event)))} />
}

/** Nothing for a text with elements in it. */
function plainText(children: ReactNode) {
  const parts = Children.toArray(children)
  return parts.some(part => typeof part === 'object') ? '' : parts.join('')
}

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
