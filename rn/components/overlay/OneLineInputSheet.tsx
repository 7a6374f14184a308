import { useRef, useState } from 'react'
import { type KeyboardTypeOptions, TextInput } from 'react-native'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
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
  visible?: boolean
  settings: InputSettings
  /** Tells the caller of several sheets which one was filled in. */
  inputKey?: string
  defaultValue?: string
  /** A tap beside the sheet hands over what has been typed, as the button does. */
  saveAfterClickBg?: boolean
  onSave?: (text: string, inputKey?: string) => void
  onClose?: () => void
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

/** Asks for one text, above the keyboard. */
export function OneLineInputSheet({
  visible = true,
  settings,
  inputKey,
  defaultValue = '',
  saveAfterClickBg = false,
  onSave,
  onClose,
}: Props) {
  const { title, placeholder, maxLength, keyboardType, inputBgHeight, ensureButtonText = '确定' } = settings
  const { tokens } = useTheme()
  const input = useRef<TextInput>(null)
  const [typed, type] = useState(defaultValue)
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) type(defaultValue)
  }

  const canSave = settings.emptySubmitEnable || typed.trim() !== ''
  const save = () => onSave?.(typed, inputKey)
  const leave = () => {
    if (saveAfterClickBg && canSave) save()
    else if (!settings.forbidBgClick) onClose?.()
  }
  return (
    <PopupModal
      visible={visible}
      title={title}
      showTitleLine={false}
      footer={null}
      onClose={onClose}
      onPressMask={leave}
      // A field that takes the focus before its modal is there gets no keyboard on Android.
      modalShow={() => input.current?.focus()}
    >
      <Form>
        <Box style={{ height: inputBgHeight ?? 48 }}>
          <Input
            ref={input}
            accessibilityLabel={title}
            multiline={inputBgHeight !== undefined}
            value={typed}
            onChangeText={type}
            onSubmitEditing={canSave ? save : undefined}
            placeholder={placeholder}
            placeholderTextColor={tokens['common-tertiary']}
            maxLength={maxLength}
            keyboardType={keyboardType}
          />
        </Box>
        {maxLength ? <Count>{`${typed.length}/${maxLength}`}</Count> : null}
        <Button type="button_xl_block_blue_round" disabled={!canSave} onClick={save}>
          {ensureButtonText}
        </Button>
      </Form>
    </PopupModal>
  )
}
