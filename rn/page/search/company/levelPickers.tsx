import type { ComponentProps } from 'react'
import { TwoLevelDropDownPicker } from '@/components/picker/TwoLevelDropDownPicker'

interface Named {
  name?: string
}

type Props = Omit<ComponentProps<typeof TwoLevelDropDownPicker<Named>>, 'def_show_text' | 'modal_title' | 'onChange'> &
  Partial<Pick<ComponentProps<typeof TwoLevelDropDownPicker<Named>>, 'onChange'>>

const pickerOf =
  (def_show_text: string, modal_title: string) =>
  ({ list = [], onChange = () => {}, ...props }: Props) =>
    list.length > 0 ? <TwoLevelDropDownPicker {...{ def_show_text, modal_title, list, onChange }} {...props} /> : null

/** A field of a filter for a place, and one for an industry. */
export const RegionFilterPicker = pickerOf('所在地区', '选择地区')
export const IndustryFilterPicker = pickerOf('所在行业', '选择行业')
