import type { TextProps } from 'react-native'
import { Text as WebText } from 'react-native-web'
import { CutText } from './CutText'

/** A text of one line is cut where it says, as on a device. */
export function Text(props: TextProps) {
  const { ellipsizeMode, numberOfLines } = props
  return numberOfLines === 1 && (ellipsizeMode === 'head' || ellipsizeMode === 'middle') ? (
    <CutText {...props} ellipsizeMode={ellipsizeMode} />
  ) : (
    <WebText {...props} />
  )
}
