/*
 * Draws the field, the count and the button of a sheet that asks for one text, and holds the rule
 * for when that text may be saved. It keeps no state: the caller passes `value` and takes each
 * change through `onChangeText`, so a caller that ignores a change leaves the text as it was. The
 * button and the keyboard's submit key both end in `onSave`, which carries no text, so the caller
 * hands over its own copy.
 */
import type { Ref } from 'react'
import { type KeyboardTypeOptions, TextInput } from 'react-native'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

export interface InputSettings {
  title?: string
  placeholder?: string
  maxLength?: number
  keyboardType?: KeyboardTypeOptions
  /** Makes room for several lines. */
  inputBgHeight?: number
  ensureButtonText?: string
  emptySubmitEnable?: boolean
  /** A tap beside the sheet does not close it. */
  forbidBgClick?: boolean
}

interface Props {
  ref?: Ref<TextInput>
  settings: InputSettings
  value: string
  onChangeText: (text: string) => void
  onSave: () => void
  autoFocus?: boolean
}

const { Form, Box, Input, Count } = makeParts(tokens => ({
  Form: view({ gap: 12, paddingTop: 4, paddingHorizontal: 16 }),
  Box: view({ paddingHorizontal: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Input: part(TextInput, {
    flex: 1,
    paddingVertical: 12,
    fontSize: 15,
    lineHeight: 22,
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Count: text({ fontSize: 12, textAlign: 'right', color: tokens['common-tertiary'] }),
}))

/**
 * The sheet around the form asks this too when its mask is tapped, so button, keyboard and mask
 * agree. Spaces alone count as empty: " " is refused and " a " passes. The trimming serves the
 * test only; the text that is saved keeps its spaces.
 */
export const canSaveInput = ({ emptySubmitEnable }: InputSettings, typed: string) =>
  Boolean(emptySubmitEnable) || typed.trim() !== ''

/** What a sheet that asks for one text holds. */
export function OneLineInput({ ref, settings, value, onChangeText, onSave, autoFocus }: Props) {
  const { title, placeholder, maxLength, keyboardType, inputBgHeight, ensureButtonText = '确定' } = settings
  const { tokens } = useTheme()
  const canSave = canSaveInput(settings, value)
  return (
    <Form>
      <Box style={{ height: inputBgHeight ?? 48 }}>
        <Input
          ref={ref}
          accessibilityLabel={title}
          autoFocus={autoFocus}
          multiline={inputBgHeight !== undefined}
          value={value}
          onChangeText={onChangeText}
          onSubmitEditing={canSave ? onSave : undefined}
          placeholder={placeholder}
          placeholderTextColor={tokens['common-tertiary']}
          maxLength={maxLength}
          keyboardType={keyboardType}
        />
      </Box>
      {maxLength ? <Count>{`${value.length}/${maxLength}`}</Count> : null}
      <Button type="button_xl_block_blue_round" disabled={!canSave} onClick={onSave}>
        {ensureButtonText}
      </Button>
    </Form>
  )
}
