import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { canSaveInput, type InputSettings, OneLineInput } from '@/components/overlay/OneLineInput'
import { PopupModal } from '@/components/overlay/PopupModal'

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
  const input = useRef<TextInput>(null)
  const [typed, type] = useState(defaultValue)
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) type(defaultValue)
  }

  const save = () => onSave?.(typed, inputKey)
  const leave = () => {
    if (saveAfterClickBg && canSaveInput(settings, typed)) save()
    else if (!settings.forbidBgClick) onClose?.()
  }
  return (
    <PopupModal
      visible={visible}
      title={settings.title}
      showTitleLine={false}
      footer={null}
      onClose={onClose}
      onPressMask={leave}
      // A field that takes the focus before its modal is there gets no keyboard on Android.
      modalShow={() => input.current?.focus()}
    >
      <OneLineInput ref={input} settings={settings} value={typed} onChangeText={type} onSave={save} />
    </PopupModal>
  )
}
