import { useCallback, useEffect, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { besideRecord } from '@/core/list/besideRecord'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { contactCardData } from '@/page/record/person/ContactCardData'

const batchAddList = record({
  contacts: listOf(contactCardData),
  /** Goes back with the request. */
  jtk: text,
})

export interface BatchAddList extends Shaped<typeof batchAddList> {}

const none: BatchAddList = {}

const fetchBatchAddList = (): Promise<BatchAddList> =>
  kel_get('/sdk/profile/tab/batch_add_list', null, AppConfig.node)
    .then(readAs(batchAddList))
    .then(reply => ({ contacts: [], ...reply }))

/** People to ask all at once. Without `contacts` they could not be asked for. */
export function useBatchAddList({ need_init = true } = {}) {
  const [{ data, init }, set] = useState({ data: none, init: false })
  const [ask] = useState(() => besideRecord(fetchBatchAddList, (data = none) => set({ data, init: true })))
  const loadData = useCallback(() => {
    set({ data: none, init: false })
    return ask()
  }, [ask])

  useEffect(() => {
    if (need_init) loadData()
  }, [need_init, loadData])
  return { data, init, loadData }
}

/** Asks several people to become friends. A failure answers an empty record, and the member has been told why. */
export const batchAddFriend = (ids: (number | string)[], from?: string, jtk?: string): Promise<{ result?: string }> =>
  kel_get<{ result?: string }>('contact/v4/init_multi', { us: ids.join(','), from, jtk }, undefined, {
    outlivesPage: true,
  }).catch(error => {
    toast_error_handler(error)
    return {}
  })
