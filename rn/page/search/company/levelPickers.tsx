/*
 * Two filter fields, for regions and industries, that differ only in their fixed labels and share
 * one wrapper around the two-level picker.
 */
import type { ComponentProps } from 'react'
import { TwoLevelDropDownPicker } from '@/components/picker/TwoLevelDropDownPicker'

type PickerProps = ComponentProps<typeof TwoLevelDropDownPicker<{ name?: string }>>
/**
 * The labels are left out, so callers cannot pass them.
 */
type Props = Partial<Omit<PickerProps, 'def_show_text' | 'modal_title'>>

const nothing = () => {}

/**
 * Renders nothing while the list is empty, for instance before the options have arrived.
 */
const Picker = ({
  list = [],
  onChange = nothing,
  ...props
}: Props & Pick<PickerProps, 'def_show_text' | 'modal_title'>) =>
  list.length > 0 ? <TwoLevelDropDownPicker list={list} onChange={onChange} {...props} /> : null

/** A field of a filter that asks for a place. */
export const RegionFilterPicker = (props: Props) => (
  <Picker {...props} def_show_text="所在地区" modal_title="选择地区" />
)

/** The same for an industry. */
export const IndustryFilterPicker = (props: Props) => (
  <Picker {...props} def_show_text="所在行业" modal_title="选择行业" />
)
