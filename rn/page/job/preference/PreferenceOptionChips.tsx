/*
 * Turns options with a numeric id into chips of which one can be chosen, and passes the id of a
 * tapped chip to onChange.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { ChoiceChips } from '@/components/choice/ChoiceChips'

interface Props {
  /** Of the chosen one. */
  value?: number
  /**
   * An option without val gets an empty label; without options no chip is shown.
   */
  options?: readonly { id: number; val?: string }[]
  onChange: (id: number) => void
  style?: StyleProp<ViewStyle>
}

/** One of a few. */
export const PreferenceOptionChips = ({ value, options = [], onChange, style }: Props) => (
  <ChoiceChips
    isSingle
    onPage
    options={options.map(({ id, val = '' }) => ({ value: id, label: val }))}
    chosen={[value]}
    onToggle={onChange}
    style={style}
  />
)
