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
  content: string
  setContent: (content: string) => void
  handleConfirm: () => void
  sending?: boolean
}

const { Row, Box, Input, Count, Length } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Box: view({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Input: part(TextInput, { flex: 1, padding: 0, fontSize: 15, color: tokens['common-primary'] }),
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
          value={content}
          onChangeText={setContent}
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
