/*
 * Loads the demands of a member, or the entries of a window, in pages of ten for useLoadedList.
 */
import { useCallback } from 'react'
import { useLoadedList } from '@/core/list/useLoadedList'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'
import { getCooperationList, getUniversalWindowList, readCooperations } from '@/page/profile/showcase/showcaseApi'

interface Params {
  uid?: number | string
  /** "universal_window": the entries of that window; else demands. */
  target_type?: string
  window_type?: string
}

const count = 10
const firstPage = 1

/** Whom or what a member looks for, page by page. */
export function useCooperationList(given: Params) {
  // Callers may pass a new object on each render; comparing by content keeps ask the same until a
  // value really changes.
  const params = useDeepCompareMemo(() => given, given)
  const ask = useCallback(
    async (page: number) => {
      const request = params.target_type === 'universal_window' ? getUniversalWindowList : getCooperationList
      const reply = await request({ page, count, ...params })
      const { cooperate_infos: entries = [] } = reply.data ?? {}
      // A refusal gives undefined, which keeps it apart from an empty list.
      const items = reply.result === 'ok' ? (readCooperations(entries) ?? []) : undefined
      // Raw entries are counted, so one unreadable entry among ten does not end the list early.
      return { reply, items, remain: entries.length === count }
    },
    [params],
  )
  return useLoadedList(ask, firstPage)
}
