import { observer } from 'mobx-react-lite'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { FilterRowParts } from '@/components/picker/FilterRowParts'
import { useTheme } from '@/components/theme/useTheme'
import type { JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'
import { SelectableMenuLabel } from '@/page/job/filter/SelectableMenuLabel'
import type { FilteredJobsStore } from '@/page/job/list/FilteredJobsStore'
import { switchSort } from '@/page/job/list/switchSort'

interface Props {
  filter: JobFilterModalStore
  jobs: FilteredJobsStore
  openModal: () => void
}

const { FilterButton, FilterText } = FilterRowParts
const { Row, Tabs } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 44, backgroundColor: tokens['bg-card'] }),
  Tabs: scrollView({}),
}))

/** What the jobs are filtered by, and their order. */
export const JobListFilters = observer(function JobListFilters({ filter, jobs, openModal }: Props) {
  const { tokens } = useTheme()
  const orders = (filter.option_data.sortby ?? []).map(({ name = '', value = name }) => ({ id: String(value), name }))
  return (
    <Row>
      <Tabs horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={inRow}>
        {filter.tab_data.map(({ value, name, active }) => (
          <FilterButton
            key={value}
            style={close}
            onPress={() => {
              filter.openModal(value)
              openModal()
            }}
          >
            <FilterText active={active} numberOfLines={1}>
              {name}
            </FilterText>
            <IconPicture kind="down" size={12} color={tokens[active ? 'common-blue' : 'common-tertiary']} />
          </FilterButton>
        ))}
      </Tabs>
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

const inRow = { alignItems: 'center', paddingLeft: 16 } as const
const close = { gap: 2 }
const end = { marginRight: 16 }
