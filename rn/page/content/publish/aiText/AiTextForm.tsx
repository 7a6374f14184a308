/*
 * Lets a member pick a proposed text by column, edit it and send it. The column index and the
 * place within that column form a key, and the text shown is what was written under that key, or
 * else the suggestion itself. Sending checks the text first, then hands it to publish together
 * with the id and column it came from. A truthy answer empties the box, and any other leaves the
 * text for another try.
 */
import { useRef, useState } from 'react'
import { type StyleProp, TextInput, type ViewStyle } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'
import { useTheme } from '@/components/theme/useTheme'
import { toast } from '@/core/message/toast'
import { useOwnNickname } from '@/page/content/gossip/useOwnNickname'
import type { AiColumn } from '@/page/content/publish/aiText/AiColumn'
import { checkAiText, MAX_LENGTH } from '@/page/content/publish/aiText/checkAiText'
import type { AiText } from '@/page/content/publish/aiText/useAiTextPublish'

interface Props {
  columns: readonly AiColumn[]
  editable?: boolean
  isSending: boolean
  /** Answers whether the text is online: then it leaves the box. */
  publish: (text: AiText) => Promise<unknown>
  style?: StyleProp<ViewStyle>
}

/**
 * The tabs reach 13 beyond the padding of the box on both sides.
 */
const { Box, Tabs, Input, Foot, Tip, Next, NextText } = makeParts((tokens, isDark) => ({
  Box: view({
    width: px2dpBy393(369),
    height: px2dpBy393(252),
    marginTop: px2dpBy393(24),
    marginLeft: px2dpBy393(-4),
    paddingTop: px2dpBy393(10),
    paddingHorizontal: px2dpBy393(20),
    borderRadius: px2dpBy393(8),
    backgroundColor: tokens['bg-card'],
  }),
  // The first name stands above the text.
  Tabs: view({ marginHorizontal: -13 }),
  Input: part(TextInput, {
    flex: 1,
    padding: 0,
    fontSize: 15,
    lineHeight: 24,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Foot: view({ flexDirection: 'row', alignItems: 'center', height: 52 }),
  Tip: text({ flex: 1, fontSize: 12, lineHeight: 16, color: isDark ? tokens['common-secondary'] : '#6E727A' }),
  Next: touchable({ marginRight: 16 }),
  NextText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-link'] }),
}))

/** A post that is written already: the member picks one, changes it as they like and sends it off. */
export function AiTextForm({ columns, editable = true, isSending, publish, style }: Props) {
  const placeholderTextColor = useTheme().tokens['common-tertiary']
  const nickname = useOwnNickname()
  const input = useRef<TextInput>(null)
  const [columnIndex, setColumnIndex] = useState(0)
  // Maps a column index to the place of its suggestion. A column without an entry stands at 0, and
  // each keeps its place while another is open.
  const [shown, setShown] = useState<Record<number, number>>({})
  // What was written over a suggestion is there again when the member comes back to it.
  const [written, setWritten] = useState<Record<string, string>>({})

  // With no columns this is undefined, and the lines below fall back to an empty list and an empty
  // text, so the member can still write freely.
  const column = columns[columnIndex]
  const contents = column?.contents ?? []
  const place = shown[columnIndex] ?? 0
  const suggestion = contents[place]
  const key = `${columnIndex}-${place}`
  // The ?? matters: a text that was deleted is an empty string and stays empty, where || would
  // bring the suggestion back.
  const text = written[key] ?? suggestion?.content ?? ''
  // The key is the one of the render that made this function. When send awaits publish and the
  // member changes tabs meanwhile, write('') still empties the text that was sent.
  const write = (text: string) => setWritten(before => ({ ...before, [key]: text }))
  // Counted without outer white space, as checkAiText does. A trimmed length of 1003 shows as 3
  // over the limit.
  const length = text.trim().length

  async function send() {
    if (isSending || !editable) return
    const problem = checkAiText(text)
    if (problem) return toast(problem)
    input.current?.blur()
    // The text goes out untrimmed. Without a suggestion, content_id is undefined.
    if (await publish({ text, content_id: suggestion?.id, column_name: column?.name })) write('')
  }

  return (
    <Box style={style}>
      <Tabs>
        <ScrollTextTabs
          tabs={columns.map(({ name }, id) => ({ id, name }))}
          activeTabIndex={columnIndex}
          clickItem={(_tab, index) => setColumnIndex(index)}
        />
      </Tabs>
      <Input
        ref={input}
        multiline
        editable={editable && !isSending}
        value={text}
        onChangeText={write}
        placeholder="说说你的经历或疑问"
        placeholderTextColor={placeholderTextColor}
        accessibilityLabel="帖子内容"
      />
      <Foot>
        <Tip numberOfLines={1}>
          {length > MAX_LENGTH ? `已超出 ${length - MAX_LENGTH} 字` : `${length} 字`} · 以“{nickname}”发布
        </Tip>
        {contents.length > 1 ? (
          <Next
            hitSlop={8}
            disabled={isSending}
            onPress={() => setShown({ ...shown, [columnIndex]: (place + 1) % contents.length })}
          >
            <NextText>换一条</NextText>
          </Next>
        ) : null}
        <Button type="button_s_exact_blue_round" sending={isSending} disabled={!editable} onPress={send}>
          发送
        </Button>
      </Foot>
    </Box>
  )
}
