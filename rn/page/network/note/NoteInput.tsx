/*
 * Draws the input for the note with a count below it. The text belongs to the owner, and the limit
 * is the longestNote that useSendMessage exports, so the count and the sending side share one
 * number.
 */
import { TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { longestNote } from '@/page/network/note/useSendMessage'

interface Props {
  value: string
  onChangeText: (text: string) => void
}

/**
 * The count's second style applies while over is true and turns the number red. With a limit of
 * 50, a text of length 50 keeps its grey and 51 shows 51/50 in red. Length counts UTF-16 units, so
 * many an emoji adds 2.
 */
const { Box, Input, Count } = makeParts(tokens => ({
  Box: view({ marginTop: 16, padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Input: part(TextInput, {
    minHeight: 72,
    padding: 0,
    fontSize: 15,
    lineHeight: 24,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Count: text(
    { marginTop: 4, fontSize: 12, lineHeight: 18, textAlign: 'right', color: tokens['common-tertiary'] },
    { over: { color: tokens['common-red'] } },
  ),
}))

/** What is too long can be typed, and shortened then. */
export function NoteInput({ value, onChangeText }: Props) {
  const { tokens } = useTheme()
  return (
    <Box>
      <Input
        accessibilityLabel="附言"
        placeholder="介绍一下自己，让对方更快通过"
        placeholderTextColor={tokens['common-tertiary']}
        multiline
        value={value}
        onChangeText={onChangeText}
      />
      <Count over={value.length > longestNote}>{`${value.length}/${longestNote}`}</Count>
    </Box>
  )
}
