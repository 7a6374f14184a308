/*
 * Lets a name be typed with blanks around it while the caller keeps the trimmed one. The field's
 * own text and the caller's realname are compared at each render to decide which is shown, and a
 * delayed effect can give the field the focus.
 */
import { type ComponentProps, useEffect, useRef, useState } from 'react'
import { TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { useHintColor } from '@/page/profile/register/complete/hintColor'

interface NameProps extends Pick<ComponentProps<typeof TextInput>, 'placeholder' | 'onFocus' | 'onBlur'> {
  realname?: string
  /** The field takes the focus by itself. */
  autoShowKeyboard?: boolean
  onChangeText: (name: string) => void
}

const { Name } = makeParts((tokens, isDark) => ({
  Name: part(TextInput, {
    height: 64,
    padding: 0,
    fontSize: 18,
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
}))

const focusDelay = 500

export function GrayNameInputCell({ realname = '', autoShowKeyboard, onChangeText, ...input }: NameProps) {
  const field = useRef<TextInput>(null)
  const placeholderColor = useHintColor()
  // The record has the name without blanks around it; one that is being typed between two words stays in the field.
  const [typed, type] = useState(realname)
  // The cleanup stops a waiting timer when the flag goes off or the cell disappears, so the focus
  // is not taken late.
  useEffect(() => {
    if (!autoShowKeyboard) return
    const timer = setTimeout(() => field.current?.focus(), focusDelay)
    return () => clearTimeout(timer)
  }, [autoShowKeyboard])
  return (
    <Name
      ref={field}
      accessibilityLabel={input.placeholder}
      placeholderTextColor={placeholderColor}
      underlineColorAndroid="transparent"
      maxLength={20}
      {...input}
      value={typed.trim() === realname ? typed : realname}
      onChangeText={name => {
        // The raw text is kept first, then reported. "Anna " stays visible while realname is
        // "Anna"; if the caller refuses the change or sets another name, realname is shown
        // instead.
        type(name)
        onChangeText(name)
      }}
    />
  )
}
