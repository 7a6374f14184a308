/*
 * Draws one option as a pressable row and keeps no state: the caller says whether it is active and
 * decides what a press means. The multi flag changes just the role told to screen readers, not how
 * a press behaves.
 */
import { PickerFieldParts } from '@/components/choice/PickerFieldParts'
import type { Option } from '@/components/choice/RadioOptionGroup'
import { useTheme } from '@/components/theme/useTheme'
import tick from '@/resource/kit/icon/tick.png'

interface Props {
  option: Option
  active: boolean
  /** One of several that may be chosen together. */
  multi?: boolean
  onPress: () => void
}

const { OptionItem, OptionText, SelectedIcon } = PickerFieldParts

/** A line to choose, with a tick while it is chosen. */
export function OptionLine({ option, active, multi = false, onPress }: Props) {
  const { tokens } = useTheme()
  return (
    <OptionItem
      accessibilityRole={multi ? 'checkbox' : 'radio'}
      aria-checked={active}
      activeOpacity={1}
      onPress={onPress}
    >
      <OptionText numberOfLines={1} active={active} style={shrinking}>
        {option.label}
      </OptionText>
      {active ? <SelectedIcon source={tick} tintColor={tokens['common-blue']} /> : null}
    </OptionItem>
  )
}

/**
 * Lets a long label give way, so that the tick beside it keeps its room.
 */
const shrinking = { flexShrink: 1 }
