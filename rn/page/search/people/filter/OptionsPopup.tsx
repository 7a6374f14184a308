/*
 * Lets several options be picked in a popup and hands them over in one go. Taps change only a
 * draft in state, which is filled from the caller's value on opening and leaves through onSubmit
 * on OK.
 */
import { useState } from 'react'
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { PopupModal } from '@/components/overlay/PopupModal'
import { toggled } from '@/page/search/people/filter/panelFields'

interface Props {
  title: string
  options: readonly Option[]
  /** What is chosen when it opens. */
  value: readonly Option[]
  visible: boolean
  onSubmit: (chosen: readonly Option[]) => void
  /**
   * Called when the popup closes, not by the button 重置: that one only empties the draft and leaves
   * the popup open.
   */
  onCancel: () => void
}

/** A popup with a few options, of which several may be chosen. */
export function OptionsPopup({ title, options, value, visible, onSubmit, onCancel }: Props) {
  const [chosen, setChosen] = useState(value)
  const [wasVisible, setWasVisible] = useState(visible)
  // Done while rendering, so that a reopened popup starts from the caller's value and not from an
  // abandoned draft. Without setting wasVisible the condition would hold again on each render and
  // loop.
  if (visible !== wasVisible) {
    setWasVisible(visible)
    if (visible) setChosen(value)
  }
  return (
    <PopupModal
      title={title}
      visible={visible}
      cancelText="重置"
      closeAfterCancel={false}
      onCancel={() => setChosen([])}
      onOk={() => onSubmit(chosen)}
      onClose={onCancel}
    >
      <ChoiceChips
        style={inside}
        accessibilityLabel={title}
        options={options}
        chosen={chosen.map(({ value }) => value)}
        onToggle={value => setChosen(toggled(chosen, options, value))}
      />
    </PopupModal>
  )
}

const inside = { padding: 16 }
