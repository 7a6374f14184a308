import { computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { RadioOptionGroup } from '@/components/choice/RadioOptionGroup'
import { readOption } from '@/components/picker/readOption'
import type { JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'

/** The salaries that are offered. The one that the slider shows is chosen, if it is among them. */
export const SalaryChips = observer(function SalaryChips({ dataStore }: { dataStore: JobFilterModalStore }) {
  const options = (dataStore.option_data.salaries ?? []).map(readOption)
  const chosen = useMemo(
    () => computed(() => dataStore.option_data.salaries?.find(({ name }) => name === dataStore.modal_salary_text)),
    [dataStore],
  ).get()
  return (
    <RadioOptionGroup
      options={options}
      value={options.filter(({ label }) => label === chosen?.name)}
      onChange={([option]) => dataStore.updateSalaryByOption(option?.label ?? '')}
    />
  )
})
