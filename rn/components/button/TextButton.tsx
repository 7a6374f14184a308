import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'
import type { ButtonColor, ButtonSize, ButtonWidth } from '@/components/button/ButtonType'
import { Text } from '@/core/theme/Text'

interface Props {
  text: string
  /** Stands before the text, with its own margin. */
  prefix?: ReactNode
  size?: ButtonSize
  type?: ButtonWidth
  color?: ButtonColor
  disabled?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** Keeps the button from styling what the caller gave. */
const Prefix = ({ children }: { children: ReactNode }) => children

/** For callers who name it: a button whose type is given in its words. `Button` is the usual one. */
export const TextButton = ({
  text,
  prefix,
  size = 'xs',
  type = 'fixed',
  color = 'blue',
  disabled,
  onPress,
  style,
  textStyle,
}: Props) => (
  <Button
    type={`button_${size}_${type}_${color}_round`}
    icon={prefix ? <Prefix>{prefix}</Prefix> : undefined}
    disabled={disabled}
    onPress={onPress}
    style={style}
  >
    <Text style={textStyle}>{text}</Text>
  </Button>
)
