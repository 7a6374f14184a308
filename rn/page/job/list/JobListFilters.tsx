/*
 * Shows the row above a job list: filter tabs on one side, the menu of orders on the other. A tab
 * opens the filter sheet, while an order goes through `switchSort` to the jobs store; as an
 * observer the row redraws when either store changes what it reads.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FilterTabRow } from '@/components/picker/FilterTabRow'
import type { JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'
import { SelectableMenuLabel } from '@/page/job/filter/SelectableMenuLabel'
import type { FilteredJobsStore } from '@/page/job/list/FilteredJobsStore'
import { switchSort } from '@/page/job/list/switchSort'

interface Props {
  filter: JobFilterModalStore
  jobs: FilteredJobsStore
  openModal: () => void
}

const { Row } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 44, backgroundColor: tokens['bg-card'] }),
}))

/** What the jobs are filtered by, and their order. */
export const JobListFilters = observer(function JobListFilters({ filter, jobs, openModal }: Props) {
  // An order without a value goes by its name, and numbers become text, so { name: '最新', value: 2
  // } gets the id '2'. Without orders the menu is left out.
  const orders = (filter.option_data.sortby ?? []).map(({ name = '', value = name }) => ({ id: String(value), name }))
  return (
    <Row>
      <FilterTabRow
        tabs={filter.tab_data}
        onPress={({ value }) => {
          // The store learns which tab was tapped before the sheet is shown.
          filter.openModal(value)
          openModal()
        }}
      />
      {orders.length > 0 ? (
        <SelectableMenuLabel
          menu={orders}
          active={jobs.sortId}
          onSelected={id => switchSort(jobs, { id })}
          style={end}
        />
      ) : null}
    </Row>
  )
})

const end = { marginRight: 16 }
