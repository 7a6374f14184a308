/*
 * Joins the page's request, its route and the member's fetched status into one query, and returns
 * the status beside it so that a caller can wait for it.
 */
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { useFetchMemberStatus } from '@/page/network/data/useFetchMemberStatus'
import { isNetworkTabShowActiveAb, isNetworkUseV7Style } from '@/page/network/networkTabs'
import type { PeopleQuery } from '@/page/network/people/PeopleSource'

/**
 * `cardAbValue` stays text here; `recommendSource` makes it a number when it asks, or 0 if it is
 * none.
 */
const route = record({ recid: text, cardAbValue: text, isNetworkNewTag: flag })

/** What the page's lists of people are asked with. It is settled once the member's `status` is known. */
export function usePeopleQuery() {
  const { req } = usePageContext()
  const { recid, cardAbValue, isNetworkNewTag } = useRoute(route)
  const { data: status } = useFetchMemberStatus()
  const query: PeopleQuery = {
    req,
    recid,
    showsActiveTimes: isNetworkTabShowActiveAb(status),
    isTabV7: isNetworkUseV7Style(req),
    cardAbValue,
    isNetworkNewTag: Boolean(isNetworkNewTag),
  }
  return { status, query }
}
