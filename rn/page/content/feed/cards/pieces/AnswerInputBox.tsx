/*
 * Draws a text field on a pale gradient. The text itself lives with the parent, which gets each
 * edit through onChangeText and hears of a send through enterDoneKry. On iOS a change in the
 * content's size also cuts the text to its line limit.
 */
import { memo } from 'react'
import { TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { PaleGradient } from '@/page/post/blocks/text/PaleGradient'

interface Props {
  value: string
  onChangeText: (text: string) => void
  /** The member has pressed the key that sends. */
  enterDoneKry: () => void
}

/**
 * The sizes hang together: 66 is three lines of 22, the same three as maxLines, and 82 adds the
 * padding of 8 above and below.
 */
const { Panel, Input } = makeParts(tokens => ({
  Panel: part(PaleGradient, { height: 82, paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 }),
  Input: part(TextInput, {
    height: 66,
    paddingTop: 0,
    paddingBottom: 0,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
}))

const end = { x: 1, y: 0.2 }
const maxLines = 3

/** A short answer, which the return key sends. */
export const AnswerInputBox = memo(function AnswerInputBox({ value, onChangeText, enterDoneKry }: Props) {
  // Elsewhere the number of characters is limit enough.
  const cutLines = () => {
    // Counts line breaks, not lines that merely wrap. Four lines a, b, c, d go back to the parent
    // as a, b, c.
    const lines = value.split('\n')
    if (lines.length > maxLines) onChangeText(lines.slice(0, maxLines).join('\n'))
  }
  /** Not every keyboard can turn its key off. */
  const send = () => {
    if (value) enterDoneKry()
  }
  return (
    <Panel end={end}>
      <Input
        multiline
        accessibilityLabel="回答"
        maxLength={50}
        value={value}
        onChangeText={onChangeText}
        returnKeyType="send"
        enablesReturnKeyAutomatically
        submitBehavior="blurAndSubmit"
        onSubmitEditing={send}
        underlineColorAndroid="transparent"
        onContentSizeChange={isIOS() ? cutLines : undefined}
      />
    </Panel>
  )
})
AnswerInputBox.displayName = 'AnswerInputBox'
