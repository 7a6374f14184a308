/*
 * Shows two groups of chips, for the funding and the size of a company, where several can be
 * chosen in each. The chips start from the confirmed values, while a change goes to the store's
 * modal cache and waits there for the confirmation.
 */
import { observer } from 'mobx-react-lite'
import { FilterTabSheetParts } from '@/components/picker/FilterTabSheetParts'
import { OptionChips } from '@/components/picker/OptionChips'
import type { JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'

interface Props {
  dataStore: JobFilterModalStore
  /** Another one takes the chips back to what is confirmed. */
  resetTs: number
}

const { ScrollOptionsWrap, ScrollOptionTitleWrapper, ScrollOptionTitle } = FilterTabSheetParts

const apart = { marginTop: 24 }

/** What a company is like. */
export const CompanyFilter = observer(function CompanyFilter({ dataStore, resetTs }: Props) {
  const { option_data, modal_res_source: chosen } = dataStore
  const change = (choice: object) => dataStore.updateModalCache(dataStore.modal_cache_key, choice)
  // `key` is the field of the filter values that the chips fill, `options` what is offered. The
  // names differ for the size: it is offered as `compsize` but kept as `company_scales`.
  const groups = [
    { title: '融资阶段（多选）', key: 'finances', options: option_data.finances },
    { title: '公司规模（多选）', key: 'company_scales', options: option_data.compsize },
  ] as const
  // Each group gives a title and its chips as one flat list, so titles and keys must all differ.
  // Groups without options keep their title.
  return (
    <ScrollOptionsWrap>
      {groups.flatMap(({ title, key, options = [] }, place) => [
        <ScrollOptionTitleWrapper key={title} style={place > 0 && apart}>
          <ScrollOptionTitle>{title}</ScrollOptionTitle>
        </ScrollOptionTitleWrapper>,
        <OptionChips
          key={key}
          queryKey={key}
          mode="multiple"
          dataStore={options}
          defaultActiveValue={chosen[key]}
          resetTs={resetTs}
          onChange={change}
        />,
      ])}
    </ScrollOptionsWrap>
  )
})
