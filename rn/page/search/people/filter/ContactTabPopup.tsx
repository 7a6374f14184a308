/*
 * Chooses the popup that suits a tab and brings the answers of all of them into one form: the
 * tab's key with a list of options. Tabs with two levels come first, then those with a single
 * choice, then several from a fixed list, and last several found by name. A tab that fits none of
 * these shows nothing.
 */
import type { Option } from '@/components/choice/RadioOptionGroup'
import { OptionPickerPopup } from '@/components/picker/OptionPickerPopup'
import { SearchSelectPopup } from '@/components/picker/SearchSelectPopup'
import type { RecordStatus } from '@/core/list/useRecord'
import { isSameId } from '@/core/util/isSameId'
import type { ContactFilter } from '@/page/search/people/filter/ContactFilter'
import type { FilterLevels } from '@/page/search/people/filter/contactFilterRequests'
import type { ContactTab } from '@/page/search/people/filter/contactOptions'
import { levelTabs, tabOptions } from '@/page/search/people/filter/contactTabs'
import { LevelsPopup } from '@/page/search/people/filter/LevelsPopup'
import { OptionsPopup } from '@/page/search/people/filter/OptionsPopup'
import { chosenIn, fieldOf, panelFields } from '@/page/search/people/filter/panelFields'

interface Props {
  tab: ContactTab
  visible: boolean
  filter: ContactFilter
  /** The places and industries of the server. */
  levels: RecordStatus<FilterLevels | undefined>
  onChoose: (key: string, chosen: readonly Option[]) => void
  onClose: () => void
}

/** Asks what a tab decides about. */
export function ContactTabPopup({ tab: { value: key, label: title }, visible, filter, levels, ...props }: Props) {
  const popup = { title, visible, onCancel: props.onClose }
  // The second tap of a double tap comes while it leaves.
  const choose = (...chosen: Option[]) => visible && props.onChoose(key, chosen)
  const value = filter[key]

  const kind = levelTabs[key]
  if (kind) {
    // The levels answer with a text, which is wrapped as an option. For 不限 it is empty, and the
    // key then leaves the filter.
    const chooseText = (value: string) => choose({ value, label: value })
    return <LevelsPopup {...popup} record={levels} kind={kind} value={value} onChange={chooseText} />
  }
  const field = fieldOf(key)
  // A tab that is no field of the panel falls back to these defaults.
  const { options = [], isSingle = false, fetcher } = field ? panelFields[field] : {}
  const ownOptions = tabOptions[key] ?? (isSingle ? options : undefined)
  // The tab's own options go before those of the field. If nothing in the filter matches, the
  // first option is shown as chosen.
  if (ownOptions) {
    // The panel's values are texts.
    const chosen = ownOptions.find(option => isSameId(option.value, value)) ?? ownOptions[0]
    return <OptionPickerPopup {...popup} options={ownOptions} value={chosen?.value} onChange={choose} />
  }
  if (!field) return null
  // The whole list is spread into one call of `choose`, so several options arrive as one change.
  const several = { value: chosenIn(filter, field), onSubmit: (chosen: readonly Option[]) => choose(...chosen) }
  if (!fetcher) return <OptionsPopup {...popup} {...several} options={options} />
  const texts = { placeholder: `请选择${title}（可多选）`, searchPlaceholder: `请输入${title}名称` }
  return <SearchSelectPopup {...popup} {...several} {...texts} fetcher={fetcher} />
}
