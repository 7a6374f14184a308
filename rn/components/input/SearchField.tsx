/*
 * Draws a search box on a strip of ground: an icon, the input and, while there is text, a button
 * that clears it. The text belongs to the caller, who gets each change through `onChangeText` and
 * must pass it back as `value`. Clearing reports an empty string by the same path, which
 * `useKeyword` answers at once instead of waiting for a pause.
 */
import type { Ref } from 'react'
import { type StyleProp, TextInput, type TextInputProps, type ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends Omit<TextInputProps, 'style'> {
  /** Of the input, to focus it. */
  ref?: Ref<TextInput>
  value: string
  onChangeText: (text: string) => void
  /** Of the ground around the box. */
  style?: StyleProp<ViewStyle>
}

/**
 * `Box` has padding on the left only: `Clear` is a square of 36, as tall as the box, so its tap
 * area reaches the right edge.
 */
const { Bar, Box, Input, Clear } = makeParts(tokens => ({
  Bar: view({ paddingVertical: 8, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Box: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingLeft: 12,
    borderRadius: 18,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Input: part(TextInput, {
    flex: 1,
    height: 36,
    marginLeft: 8,
    padding: 0,
    fontSize: 14,
    color: tokens['common-primary'],
  }),
  Clear: touchable({ alignItems: 'center', justifyContent: 'center', width: 36, height: 36 }),
}))

/** Stands over a list, whose `filter` gets the text by way of `useKeyword`. */
export function SearchField({ value, onChangeText, placeholder = '搜索', style, ...input }: Props) {
  // `ref` is not taken out of the props, so it reaches the input within `...input`. An empty
  // `placeholder` shows no hint, since the default replaces undefined alone, but the accessibility
  // label still falls back to 搜索.
  const { tokens } = useTheme()
  return (
    <Bar style={style}>
      <Box>
        <IconPicture kind="search" size={16} color={tokens['common-tertiary']} />
        <Input
          accessibilityLabel={placeholder || '搜索'}
          placeholderTextColor={tokens['common-tertiary']}
          returnKeyType="search"
          {...input}
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholder}
        />
        {value ? (
          <Clear accessibilityLabel="清空" onPress={() => onChangeText('')}>
            <IconPicture kind="close" size={10} color={tokens['common-tertiary']} />
          </Clear>
        ) : null}
      </Box>
    </Bar>
  )
}
