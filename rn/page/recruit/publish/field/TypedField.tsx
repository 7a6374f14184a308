/*
 * Draws a single large text input with a button to clear it, and below it the reason for an error
 * and a count of characters. It keeps no text itself: typing and clearing both go through
 * onChangeText, and the new text comes back as value.
 */
import type { Ref } from 'react'
import { TextInput, type TextInputProps } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * Everything else that a TextInput takes is passed on, including the ref, which a page can use to
 * focus it. The style is left out because the look is set here.
 */
interface Props extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>
  value: string
  /**
   * Also called with an empty string by the clear button, so a page handles clearing like any
   * other change.
   */
  onChangeText: (text: string) => void
  /** What is wrong with the text. */
  error?: string
}

/**
 * The line turns red for wrong, and the text turns paler for fixed. The foot is at least one line
 * of the reason high, so a short error does not move what is below.
 */
const { Row, Line, Input, Clear, Foot, Reason, Count } = makeParts(tokens => ({
  Row: view({ paddingTop: 8, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Line: view(
    {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 52,
      borderBottomWidth: 1,
      borderBottomColor: tokens['common-border'],
    },
    { wrong: { borderBottomColor: tokens['common-red'] } },
  ),
  Input: part(
    TextInput,
    { flex: 1, height: 52, padding: 0, fontSize: 18, fontWeight: '500', color: tokens['common-primary'] },
    { fixed: { color: tokens['common-tertiary'] } },
  ),
  Clear: touchable({ alignItems: 'center', justifyContent: 'center', width: 40, height: 40 }),
  Foot: view({ flexDirection: 'row', justifyContent: 'space-between', gap: 12, minHeight: 18, marginVertical: 8 }),
  Reason: text({ flex: 1, fontSize: 12, lineHeight: 18, color: tokens['common-red'] }),
  Count: text({ fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] }),
}))

/** The one text that a page is about. */
export function TypedField({ value, onChangeText, error, maxLength, editable = true, ...input }: Props) {
  const { tokens } = useTheme()
  // A caller can replace the placeholder's colour, which stands before the spread, but not what
  // follows it. The clear button needs an editable field with text in it.
  return (
    <Row>
      <Line wrong={Boolean(error)}>
        <Input
          placeholderTextColor={tokens['common-tertiary']}
          {...input}
          editable={editable}
          fixed={!editable}
          value={value}
          maxLength={maxLength}
          onChangeText={onChangeText}
        />
        {editable && value ? (
          <Clear accessibilityLabel="清空" onPress={() => onChangeText('')}>
            <IconPicture kind="close" size={12} color={tokens['common-tertiary']} />
          </Clear>
        ) : null}
      </Line>
      <Foot>
        <Reason>{error}</Reason>
        {maxLength ? <Count>{`${value.length}/${maxLength}`}</Count> : null}
      </Foot>
    </Row>
  )
}
