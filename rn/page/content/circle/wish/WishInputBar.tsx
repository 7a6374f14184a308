/*
 * Shows the field for a wish, with a counter and the confirm button beside it. It holds no text
 * itself: the owner passes content in and gets each change back through setContent. The bar marks
 * a text that is too long but still calls handleConfirm, so the owner has to refuse it.
 */
import type { Ref } from 'react'
import { TextInput } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/** So many characters fit on a card. */
export const mostCharacters = 25

interface Props {
  inputRef?: Ref<TextInput>
  /**
   * Counted by its length in UTF-16 units, so an emoji outside the basic plane counts as two or
   * more of the 25.
   */
  content: string
  /**
   * Gets the text without line breaks: a pasted "a\nb" arrives as "ab". The field is multiline
   * only so that a long wish can wrap.
   */
  setContent: (content: string) => void
  handleConfirm: () => void
  sending?: boolean
}

/**
 * The over variant starts above the limit: 25/25 is still grey, 26/25 has a red 26.
 */
const { Row, Box, Input, Count, Length } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Box: view({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  // Room for a whole wish on most screens.
  Input: part(TextInput, {
    flex: 1,
    height: 40,
    padding: 0,
    fontSize: 15,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Count: text({ marginLeft: 8, fontSize: 12, color: tokens['common-tertiary'] }),
  Length: text({ fontSize: 12, color: tokens['common-tertiary'] }, { over: { color: tokens['common-red'] } }),
}))

/** A longer text is marked, not cut. */
export function WishInputBar({ inputRef, content, setContent, handleConfirm, sending }: Props) {
  const { tokens } = useTheme()
  return (
    <Row>
      <Box>
        <Input
          ref={inputRef}
          accessibilityLabel="我的愿望"
          multiline
          value={content}
          onChangeText={text => setContent(text.replaceAll('\n', ''))}
          placeholder="我的愿望..."
          placeholderTextColor={tokens['common-tertiary']}
        />
        <Count>
          <Length over={content.length > mostCharacters}>{content.length}</Length>/{mostCharacters}
        </Count>
      </Box>
      <Button type="button_l_fixed_blue_round" sending={sending} onClick={handleConfirm}>
        确定
      </Button>
    </Row>
  )
}
