/*
 * Presets the searchable popup for choosing industries: default texts, the industry fetcher and a
 * limit of ten. The remaining props pass through unchanged, and as single is not among them,
 * onSubmit receives a list.
 */
import type { Option } from '@/components/choice/RadioOptionGroup'
import { fetchIndustry } from '@/components/picker/fetchIndustry'
import { SearchSelectPopup } from '@/components/picker/SearchSelectPopup'

interface Props {
  visible: boolean
  onCancel?: () => void
  onSubmit: (industries: Option[]) => void
  value?: readonly Option[]
  title?: string
  placeholder?: string
  searchPlaceholder?: string
}

export const IndustrySelect = ({
  title = '行业',
  placeholder = '请选择行业（可多选，最多10个）',
  searchPlaceholder = '请输入行业名称',
  ...popup
}: Props) => (
  <SearchSelectPopup
    {...popup}
    title={title}
    placeholder={placeholder}
    searchPlaceholder={searchPlaceholder}
    fetcher={fetchIndustry}
    max={10}
  />
)
