/*
 * Draws a rounded box with a text input and, while there is text, a button that empties it. It
 * keeps no text itself: typing and clearing both go out through `onChangeText`, and the box shows
 * the change once the caller passes the new `value` back.
 */
import { type StyleProp, TextInput, type TextInputProps, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends Omit<TextInputProps, 'style'> {
  value: string
  /**
   * Without it the box shows `value` but cannot change it, and the clear button has no effect.
   */
  onChangeText?: (text: string) => void
  /** Of the box. */
  style?: StyleProp<ViewStyle>
}

const { Box, Input, Clear } = makeParts((tokens, isDark) => ({
  Box: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    borderRadius: 6,
    backgroundColor: isDark ? tokens['tag-filter-bg'] : 'rgba(230, 236, 255, 0.4)',
  }),
  Input: part(TextInput, {
    flex: 1,
    marginLeft: 16,
    marginRight: 12,
    padding: 0,
    fontSize: 18,
    color: tokens['common-primary'],
  }),
  Clear: touchable({ marginRight: 18 }),
}))

/**
 * `style` goes to the box, the remaining props to the input. They are spread after the two colour
 * defaults, which a caller may therefore replace, and before `value`, `placeholder` and
 * `onChangeText`, which they cannot override.
 */
export function NicknameInput({ value, onChangeText, placeholder = '输入昵称', style, ...input }: Props) {
  const { tokens } = useTheme()
  return (
    <Box style={style}>
      <Input
        placeholderTextColor={tokens['common-tertiary']}
        underlineColorAndroid="transparent"
        {...input}
        value={value}
        placeholder={placeholder}
        onChangeText={onChangeText}
      />
      {value ? (
        <Clear accessibilityLabel="清除" hitSlop={15} onPress={() => onChangeText?.('')}>
          <IconPicture kind="close" size={10} color={tokens['common-secondary']} />
        </Clear>
      ) : null}
    </Box>
  )
}
