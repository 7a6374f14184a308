/*
 * Collects a paged list of people in one growing array. The caller counts the pages and calls
 * loadData for each; a page that arrives is appended, and its more decides whether a further call
 * asks the server at all.
 */
import { useRef, useState } from 'react'
import { AppConfig } from '@/core/config/AppConfig'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { contactCardData } from '@/page/record/person/ContactCardData'

const boostList = record({ contacts: listOf(contactCardData), more: flag })
interface BoostList extends Shaped<typeof boostList> {}

const boostReply = record({ data: boostList })

/** People whom a promoted profile has brought, page by page. */
function useBoostList(path: string) {
  const [data, setData] = useState<BoostList>()
  const [init, setInit] = useState(false)
  const [loading, setLoading] = useState(false)
  // A ref changes at once, while loading waits for the next render, so two calls in a row cannot
  // both start a request.
  const fetching = useRef(false)
  // The same list as data, but readable by a loadData from an earlier render, which would
  // otherwise append to an outdated list.
  const known = useRef<BoostList>(undefined)

  const keep = (list?: BoostList) => {
    known.current = list
    setData(list)
  }

  const loadData = async (page = 0, count = 10, reset = false) => {
    // A reset gets past the end of the list, but not past a request that is still running.
    if (fetching.current || (!reset && known.current && !known.current.more)) return undefined
    fetching.current = true
    if (reset) {
      setInit(false)
      keep(undefined)
    }
    setLoading(true)
    const reply = await kt_get(path, { page, count }, AppConfig.node).then(boostReply, () => undefined)
    const { contacts = [], more } = known.current ?? {}
    // After a failure the member may ask for the same page again.
    keep({
      more: reply ? undefined : (more ?? true),
      ...reply?.data,
      contacts: [...contacts, ...(reply?.data?.contacts ?? [])],
    })
    setLoading(false)
    // Set after a failure too: it means that a first attempt is over, not that there are people.
    setInit(true)
    fetching.current = false
    return reply?.data
  }
  return { data, init, loading, loadData, fetching }
}

export const useBoostGrowthList = () => useBoostList('sdk/profile/boost/get_growth_list')
export const useBoostWelcomeList = () => useBoostList('sdk/profile/boost/get_welcome_list')
