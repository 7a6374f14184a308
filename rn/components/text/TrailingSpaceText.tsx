import type { TextProps } from 'react-native'
import { isIOS } from '@/core/device/isIOS'
import { Text } from '@/core/theme/Text'

/** Some devices cut off the last letter of a text that is as wide as its box. A space more, and the space is cut. */
export const TrailingSpaceText = ({ children, ...text }: TextProps) => (
  <Text {...text}>
    {children}
    {isIOS() ? null : ' '}
  </Text>
)
