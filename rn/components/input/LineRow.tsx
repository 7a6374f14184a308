import type { ReactNode } from 'react'
import { TextInput, type TextInputProps } from 'react-native'
import { InputRow } from '@/components/input/InputRow'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends Omit<TextInputProps, 'style' | 'multiline'> {
  title: string
  value: string
  onChangeText: (text: string) => void
  /** What is wrong with the text. */
  error?: string
  /** Drawn below the row, mostly a line. */
  bottomLine?: ReactNode
}

const { Input, ErrorText } = makeParts(tokens => ({
  // As tall as the row, so that a tap beside the text begins to write too.
  Input: part(TextInput, {
    height: 62,
    padding: 0,
    fontSize: 15,
    textAlign: 'right',
    color: tokens['common-primary'],
  }),
  ErrorText: text({
    paddingHorizontal: 16,
    paddingBottom: 12,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'right',
    color: tokens['common-red'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** A row of a form for a text of one line. */
export function LineRow({ title, error, bottomLine, placeholder = '请输入', ...given }: Props) {
  const { tokens } = useTheme()
  const field = (
    <Input
      accessibilityLabel={title}
      placeholderTextColor={tokens['common-tertiary']}
      {...given}
      placeholder={placeholder}
    />
  )
  return (
    <>
      <InputRow title={title} value={field} noArrow />
      {error ? <ErrorText>{error}</ErrorText> : null}
      {bottomLine}
    </>
  )
}
