/*
 * A controlled multiline field over the shared draft: its text and cursor are read from the draft,
 * and each edit or cursor move is written back there. What other code inserts into the draft, such
 * as an emoji, therefore shows up here without going through the native field first.
 */
import { observer } from 'mobx-react-lite'
import { type Ref, useState } from 'react'
import { TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { isIOS } from '@/core/device/isIOS'
import type { CommentDraft } from '@/page/content/comment/input/CommentDraft'
import { inputHeight } from '@/page/content/comment/input/inputHeight'

interface Props {
  ref?: Ref<TextInput>
  draft: CommentDraft
  placeholder?: string
  numberOfLines: number
  onFocus?: () => void
}

/**
 * The lineHeight of 20 has to match the factor in maxHeight below: with numberOfLines 5 the field
 * stops at 100, which is exactly five lines.
 */
const { Input } = makeParts(tokens => ({
  Input: part(TextInput, {
    flex: 1,
    minHeight: 20,
    padding: 0,
    fontSize: 15,
    lineHeight: 20,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
}))

/** The field alone is drawn for a key that is typed. */
export const DraftInput = observer(function DraftInput({ ref, draft, placeholder, numberOfLines, onFocus }: Props) {
  const { tokens } = useTheme()
  // Stays undefined on iOS, where the field grows with its content by itself; elsewhere the
  // reported content height sets it, after inputHeight has applied the line limit.
  const [height, setHeight] = useState<number>()
  return (
    <Input
      ref={ref}
      accessibilityLabel="评论"
      multiline
      value={draft.text}
      selection={draft.placed}
      onChangeText={text => draft.type(text)}
      onSelectionChange={({ nativeEvent }) => draft.moveTo(nativeEvent.selection.end)}
      onContentSizeChange={({ nativeEvent }) =>
        !isIOS() && setHeight(inputHeight(nativeEvent.contentSize.height, numberOfLines))
      }
      onFocus={onFocus}
      placeholder={placeholder}
      placeholderTextColor={tokens['common-tertiary']}
      style={{ height, maxHeight: 20 * numberOfLines }}
    />
  )
})
