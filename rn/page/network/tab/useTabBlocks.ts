import { useEffect, useRef, useState } from 'react'
import { useSWRConfig } from 'swr'
import { hostRefresh } from '@/core/events/hostRefresh'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { PeopleListStore } from '@/page/network/people/PeopleListStore'
import type { PendingTasksStore } from '@/page/network/request/PendingTasksStore'

/** The host's number of the tab. */
const hostType = 6

/** Has the host tell its counts anew. */
export const loadRedNum = () => KeltoNative.syncBadgeModel?.()

/** What the page does with the blocks above its people. */
export function useTabBlocks(people: PeopleListStore) {
  const { react_id } = usePageContext()
  const { mutate } = useSWRConfig()
  const [refreshes] = useState(() => new Set<() => void>())
  const [refreshing, setRefreshing] = useState(false)
  const friendMessage = useRef<Pick<PendingTasksStore, 'boradcastCallback'>>(undefined)

  const refreshAll = useEffectEvent(async () => {
    mutate(() => true)
    loadRedNum()
    for (const refresh of refreshes) refresh()
    await people.pages.refresh()
  })
  const refreshData = async () => {
    setRefreshing(true)
    await refreshAll()
    setRefreshing(false)
  }

  // The host has a sign of its own for what it asks.
  useEffect(
    () =>
      hostRefresh.asked.hear(async asked => {
        if (asked.hosttype !== hostType || !isSameId(asked.react_id, react_id)) return
        await refreshAll()
        hostRefresh.complete('', hostType)
      }),
    [react_id],
  )
  return { refreshes, friendMessage, refreshing, refreshData }
}
