import { useRef, useState } from 'react'
import { useSWRConfig } from 'swr'
import { isPage, usePageSwitch } from '@/core/events/pageSwitch'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { PeopleListStore } from '@/page/network/people/PeopleListStore'
import type { PendingTasksStore } from '@/page/network/request/PendingTasksStore'

/** Has the host tell its counts anew. */
export const loadRedNum = () => KeltoNative.syncBadgeModel?.()

/** What the page does with the blocks above its people. */
export function useTabBlocks(people: PeopleListStore) {
  const { mutate } = useSWRConfig()
  const [refreshes] = useState(() => new Set<() => void>())
  const friendMessage = useRef<Pick<PendingTasksStore, 'boradcastCallback'>>(undefined)

  usePageSwitch((_left, entered) => {
    if (isPage(entered, { type: 'rn', page: 'network' })) people.refreshActiveTimes()
  })

  const refreshData = () => {
    people.pages.refresh()
    mutate(() => true)
    loadRedNum()
    for (const refresh of refreshes) refresh()
  }
  return { refreshes, friendMessage, refreshData }
}
