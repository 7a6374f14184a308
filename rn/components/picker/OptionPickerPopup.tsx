/*
 * Lists options in a popup without a footer, so a press is the answer and there is no confirming
 * step. It keeps no choice: the tick follows value, and the popup stays until the caller changes
 * visible. Option values serve as keys and must differ within a list.
 */
import { ScrollView } from 'react-native'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { PopupModal } from '@/components/overlay/PopupModal'
import { OptionLine } from '@/components/picker/OptionLine'
import { listPopup } from '@/components/picker/popupHeight'

/**
 * Generic so that onChange gives back the caller's own item type, extra fields included.
 */
interface Props<Item extends Option> {
  options: readonly Item[]
  /** That of the chosen option. */
  value?: Item['value']
  title?: string
  visible: boolean
  /** The caller closes the popup. */
  onChange: (option: Item) => void
  onCancel?: () => void
}

/** A popup with one option a line. */
export const OptionPickerPopup = <Item extends Option>({
  options,
  value,
  title,
  visible,
  onChange,
  onCancel,
}: Props<Item>) => (
  <PopupModal title={title} visible={visible} footer={null} style={listPopup} onClose={onCancel}>
    <ScrollView accessibilityRole="radiogroup">
      {options.map(option => (
        <OptionLine
          key={option.value}
          option={option}
          active={option.value === value}
          onPress={() => onChange(option)}
        />
      ))}
    </ScrollView>
  </PopupModal>
)
