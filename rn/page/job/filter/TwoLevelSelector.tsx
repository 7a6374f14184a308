import { TwoLevelDropDownPicker } from '@/components/picker/TwoLevelDropDownPicker'

export interface LevelChoice<First, Second> {
  /** The caller's own records; empty when nothing is chosen. */
  selected_level1?: Partial<First>
  selected_level2?: Partial<Second>
  onChange?: (choice: { level1: First; level2: Second }) => void
}

interface Props<First, Second> extends LevelChoice<First, Second> {
  list?: readonly First[]
  def_show_text: string
  modal_title: string
}

const nothing = () => {}

/** A field with two levels to choose from. It is not there before they are. */
export const TwoLevelSelector = <First extends object, Second extends object>({
  list = [],
  onChange = nothing,
  ...texts
}: Props<First, Second>) =>
  list.length > 0 ? <TwoLevelDropDownPicker list={list} onChange={onChange} {...texts} /> : null
