/*
 * Draws a rounded search box that keeps its own text and tells the caller about each change.
 * Typing and the clear button take the same path, so what is shown and what was told stay alike.
 */
import { useState } from 'react'
import { TextInput } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  placeholder: string
  onChangeText: (text: string) => void
}

const { Box, Input, Clear } = makeParts(tokens => ({
  Box: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    marginTop: 12,
    marginHorizontal: 16,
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

export function SearchField({ placeholder, onChangeText }: Props) {
  const { tokens } = useTheme()
  // The caller cannot set or reset this text; it starts empty whenever the field is mounted.
  const [text, setText] = useState('')
  // Clearing goes through here with an empty text, so the caller hears of it and can drop its
  // filter. Calling setText alone would leave the old keyword in force.
  const change = (next: string) => {
    setText(next)
    onChangeText(next)
  }
  return (
    <Box>
      <IconPicture kind="search" size={16} color={tokens['common-tertiary']} />
      <Input
        value={text}
        onChangeText={change}
        placeholder={placeholder}
        placeholderTextColor={tokens['common-tertiary']}
        accessibilityLabel={placeholder || '搜索'}
        returnKeyType="search"
      />
      {text ? (
        <Clear accessibilityLabel="清空" onPress={() => change('')}>
          <IconPicture kind="close" size={10} color={tokens['common-tertiary']} />
        </Clear>
      ) : null}
    </Box>
  )
}
