/*
 * Wraps the search list in a popup and holds a draft of the choice until it is confirmed. Opening
 * copies value into the draft, presses in the list change it, and confirming submits a copy. In
 * single mode the draft is not changed: the first press goes straight to onSubmit and there is no
 * footer. On Android the height follows the keyboard, and the chosen options are folded away
 * meanwhile.
 */
import { useEffect, useState } from 'react'
import { Dimensions, Keyboard, StatusBar, type StyleProp, type ViewStyle } from 'react-native'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { PopupModal } from '@/components/overlay/PopupModal'
import type { FetchOptions } from '@/components/picker/FetchOptions'
import { popupHeight } from '@/components/picker/popupHeight'
import { SearchSelectList } from '@/components/picker/SearchSelectList'
import { isIOS } from '@/core/device/isIOS'

/**
 * The single flag decides whether onSubmit gets one option or a list, so both stay together in
 * submit below and are narrowed there.
 */
type Submit =
  /** One tap is the answer. */
  { single: true; onSubmit: (option: Option) => void } | { single?: false; onSubmit: (choice: Option[]) => void }

type Props = Submit & {
  visible: boolean
  onCancel?: () => void
  fetcher: FetchOptions
  /** The choice so far. */
  value?: readonly Option[]
  title?: string
  placeholder?: string
  searchPlaceholder?: string
  /** How many may be chosen together. */
  max?: number
  noOpenAnimation?: boolean
  noCloseAnimation?: boolean
  okButtonContainerStyle?: StyleProp<ViewStyle>
  cancelButtonContainerStyle?: StyleProp<ViewStyle>
}

const okButtonStyle = { backgroundColor: '#1963FF' }
const none: readonly Option[] = []

/** A popup to search for options and choose some. The caller closes it. */
export function SearchSelectPopup({
  visible,
  onCancel,
  fetcher,
  value = none,
  title,
  placeholder = '',
  searchPlaceholder = '',
  max = Number.POSITIVE_INFINITY,
  noOpenAnimation,
  noCloseAnimation,
  okButtonContainerStyle,
  cancelButtonContainerStyle,
  ...submit
}: Props) {
  const [choice, choose] = useState(value)
  const [wasVisible, setWasVisible] = useState(visible)
  // Compared during render, so React renders again with the fresh draft before the old one is
  // shown. With value [甲], adding 乙, closing and reopening gives [甲] again. A value that changes
  // while the popup is open is not taken over.
  if (visible !== wasVisible) {
    setWasVisible(visible)
    // What was chosen and then left does not come back.
    if (visible) choose(value)
  }

  const keyboard = useAndroidKeyboard()
  // On a screen 900 high with a keyboard of 320 and a status bar of 30, this gives 470. Without a
  // keyboard the usual height applies.
  const height =
    keyboard > 0 ? Dimensions.get('screen').height - keyboard - (StatusBar.currentHeight ?? 0) - 80 : popupHeight

  // The list hands over a whole new choice. In single mode that is one option, and its tick does
  // not move here, since closing is left to the caller.
  const change = (next: Option[]) => {
    if (!submit.single) choose(next)
    else if (next[0]) submit.onSubmit(next[0])
  }
  // 重置 empties the draft and keeps the popup open, so confirming afterwards submits an empty list.
  return (
    <PopupModal
      title={title}
      visible={visible}
      onClose={onCancel}
      cancelText="重置"
      closeAfterCancel={false}
      onCancel={() => choose(none)}
      okButtonStyle={okButtonStyle}
      onOk={() => submit.single || submit.onSubmit([...choice])}
      footer={submit.single ? null : undefined}
      noOpenAnimation={noOpenAnimation}
      noCloseAnimation={noCloseAnimation}
      okButtonContainerStyle={okButtonContainerStyle}
      cancelButtonContainerStyle={cancelButtonContainerStyle}
      style={{ height }}
    >
      <SearchSelectList
        choice={choice}
        fetcher={fetcher}
        placeholder={placeholder}
        searchPlaceholder={searchPlaceholder}
        single={submit.single ?? false}
        fold={keyboard > 0}
        max={max}
        onChange={change}
      />
    </PopupModal>
  )
}

/** How high the keyboard stands. Elsewhere the platform makes room by itself. */
function useAndroidKeyboard() {
  const [height, setHeight] = useState(0)
  useEffect(() => {
    // Without listeners the height stays 0 on iOS, which keeps the usual popup height and the
    // chosen options in view.
    if (isIOS()) return
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ]
    // Both listeners outlive a render and must go when the popup is unmounted.
    return () => {
      for (const listener of listeners) listener.remove()
    }
  }, [])
  return height
}
