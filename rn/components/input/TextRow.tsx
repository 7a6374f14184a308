/*
 * Draws a title above an input of several lines, with a foot for the error and the count of
 * characters. The caller owns the text: a change leaves through `onChangeText`, which travels with
 * the spread props, and comes back as `value`. The foot appears when there is an error or a limit,
 * and `bottomLine` follows outside the padded row.
 */
import type { ReactNode } from 'react'
import { TextInput, type TextInputProps } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends Omit<TextInputProps, 'style' | 'multiline'> {
  title: string
  value: string
  onChangeText: (text: string) => void
  /** More than this cannot be typed; what is too long already is marked. */
  maxLength?: number
  /** What is wrong with the text. */
  error?: string
  /** Drawn below the row, mostly a line. */
  bottomLine?: ReactNode
}

/**
 * `ErrorText` takes all the free width of the foot. It is drawn even without an error, which keeps
 * `Count` at the right edge.
 */
const { Row, Title, Input, Foot, ErrorText, Count } = makeParts((tokens, isDark) => ({
  Row: view({ paddingTop: 20, paddingHorizontal: 16, paddingBottom: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 15, fontWeight: '500', color: isDark ? tokens['common-primary'] : '#383A4C' }),
  Input: part(TextInput, {
    minHeight: 72,
    marginTop: 10,
    padding: 0,
    fontSize: 15,
    lineHeight: 24,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Foot: view({ flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 4 }),
  ErrorText: text({ flex: 1, fontSize: 12, lineHeight: 18, color: tokens['common-red'] }),
  Count: text(
    { fontSize: 12, lineHeight: 18, color: tokens['common-tertiary'] },
    { over: { color: tokens['common-red'] } },
  ),
}))

/** A row of a form for a text of several lines. */
export function TextRow({ title, value, maxLength, error, bottomLine, placeholder = '请输入', ...input }: Props) {
  // The limit is compared with `value.length`: 14 characters with a `maxLength` of 10 read "14/10"
  // in red, while "10/10" is not marked. The length counts UTF-16 units, so many an emoji counts
  // as two. A `maxLength` of 0 shows no count.
  const { tokens } = useTheme()
  return (
    <>
      <Row>
        <Title>{title}</Title>
        <Input
          accessibilityLabel={title}
          placeholderTextColor={tokens['common-tertiary']}
          {...input}
          multiline
          value={value}
          maxLength={maxLength}
          placeholder={placeholder}
        />
        {error || maxLength ? (
          <Foot>
            <ErrorText>{error}</ErrorText>
            {maxLength ? <Count over={value.length > maxLength}>{`${value.length}/${maxLength}`}</Count> : null}
          </Foot>
        ) : null}
      </Row>
      {bottomLine}
    </>
  )
}
