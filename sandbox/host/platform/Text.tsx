import { Children, type ReactNode } from 'react'
import type { TextProps } from 'react-native'
import { Text as WebText } from 'react-native-web'
import { CutText } from './CutText'

/** A text of one line is cut where it says, as on a device. */
export function Text(props: TextProps) {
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
  return <WebText {...props} />
}

/** Nothing for a text with elements in it. */
function plainText(children: ReactNode) {
  const parts = Children.toArray(children)
  return parts.some(part => typeof part === 'object') ? '' : parts.join('')
}
