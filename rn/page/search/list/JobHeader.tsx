/*
 * Shows the filter buttons over found jobs and opens the option sheet for the one that was tapped.
 * The buttons and the sheet share one store, and the sheet reports a choice straight to the list
 * through onQueryChange.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import type { OverlayHandle } from '@/components/overlay/useOpen'
import { FilterTabRow } from '@/components/picker/FilterTabRow'
import { usePageContext } from '@/core/page/PageContext'
import { JobFilterModalStore } from '@/page/job/filter/JobFilterModalStore'
import { JobFilterOptionModal } from '@/page/job/filter/JobFilterOptionModal'
import type { ResultHeaderProps } from '@/page/search/list/ResultHeaderProps'

/** What jobs that were found are filtered by. */
export const JobHeader = observer(function JobHeader({ headerKey, onQueryChange }: ResultHeaderProps) {
  const { auth_info } = usePageContext()
  // Created once per mount, so the buttons and the sheet keep working on the same store.
  const [filter] = useState(() => new JobFilterModalStore())
  const modal = useRef<OverlayHandle>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: with each word
  useEffect(() => filter.clearAll(), [filter, headerKey])
  // A tap hands over the current auth_info and names the tapped filter before the sheet is shown,
  // so the sheet appears with its store prepared.
  return (
    <>
      <FilterTabRow
        tabs={filter.tab_data}
        onPress={({ value }) => {
          filter.setAuthInfo(auth_info)
          filter.openModal(value)
          modal.current?.show()
        }}
      />
      <JobFilterOptionModal ref={modal} dataStore={filter} onChange={onQueryChange} />
    </>
  )
})
