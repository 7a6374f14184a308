/*
 * Keeps two paged lists for a tab, its people and the results of its search, and gives a page what
 * it needs to show them. Both are loaded through fetchCircleRows and recorded by reported. A
 * change made in another list refreshes the people, while one made here marks the row in both
 * lists and leaves it in place. When all loaded people are gone or marked, the next page is
 * fetched before the tab counts as empty.
 */
import { useEffect } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type CirclePing, reported } from '@/page/network/circle/circlePings'
import { type CircleRow, circleChanged, fetchCircleRows } from '@/page/network/circle/friendCircle'
import { AcquaintFriendManageTab, getManagePageSugUrl, getManagePageTabDataUrl } from '@/page/network/circle/manageTabs'
import { followContactRows } from '@/page/network/followContacts'
import { rowsOfFriends } from '@/page/network/relations'

interface Options {
  tab: AcquaintFriendManageTab
  keyword: string
  /** Names the list to the other tabs. */
  source: string
  pingHandler: CirclePing
}

/** Which changes bring people into the tab, or take some out. */
const concerns: Record<AcquaintFriendManageTab, (oper: string) => boolean> = {
  [AcquaintFriendManageTab.Other]: () => true,
  [AcquaintFriendManageTab.Acquaint]: oper => oper === 'add',
  [AcquaintFriendManageTab.NotCare]: oper => oper === 'remove' || oper === 'not_care',
}

const cardOf = ({ card }: CircleRow) => card
const nobody = { list: [] as CircleRow[], remain: 0 }

/** For an observer: the people of a tab, and those whom its search has found. */
export function useCircleRows({ tab, keyword, source, pingHandler }: Options) {
  const fetchRows = async (page: number) => {
    const report = (fields: object) => pingHandler('network_acquaint_manage_page', { page, ...fields })
    // The pair holds the answer and the page to ask for next: after page 0 that is 1.
    return [await reported(fetchCircleRows(getManagePageTabDataUrl(tab, page)), report), page + 1] as const
  }

  const fetchSugData = async (page: number, word: string) => {
    // Without a word there is nothing to ask, so the page number stays too.
    if (!word) return [nobody, page] as const
    const report = ({ action, ...fields }: { action: string }) =>
      pingHandler('network_acquaint_manage_page_search', { action, keyword: encodeURIComponent(word), ...fields })
    report({ action: 'input' })
    const request = showProgressWithDefaultTips(fetchCircleRows(getManagePageSugUrl(tab, word)))
    // The failure is recorded by reported before it arrives here. It then ends as a toast and an
    // empty result, so the search itself does not fail.
    const found = await reported(request, report).catch(error => {
      toast_error_handler(error)
      return nobody
    })
    return [{ list: found.list }, page + 1] as const
  }

  const rows = usePagedList({ fetcher: fetchRows, follow: followContactRows })
  const found = usePagedList({ fetcher: fetchSugData, filter: keyword, follow: followContactRows })

  useBroadcast(circleChanged, ({ oper, source: changedIn }) => {
    // A change made in this list is skipped, since a refresh could take away the row that has just
    // been marked. One without a source, as from a web page, counts as made elsewhere.
    if (changedIn !== source && concerns[tab](oper)) rows.refresh()
  })

  // A friend found by the search may stand in the list as well, so both are marked, whether the id
  // comes as 1030 or '1030'.
  const mark = (id: unknown, fields: Partial<CircleRow>) => {
    const apply = (list: readonly CircleRow[]) =>
      list.map(row => (isSameId(row.card.id, id) ? { ...row, ...fields } : row))
    rows.changeList(apply)
    found.changeList(apply)
  }

  const friends = rowsOfFriends(rows.list, cardOf)
  // The length is checked first because every is true for an empty list, and a tab not loaded yet
  // would count as used up. With 10 rows loaded and all 10 marked or dropped, it is true.
  const isUsedUp = rows.list.length > 0 && friends.every(row => row.hasClickNotCare)
  const goOn = useEffectEvent(() => void rows.fetchMore())
  const hasMore = rows.moreStatus === 'success'
  // Runs when one of the two flags changes. If the next page brings somebody unmarked, isUsedUp
  // turns false and the fetching stops.
  useEffect(() => {
    if (isUsedUp && hasMore) goOn()
  }, [isUsedUp, hasMore])

  // A used-up list is empty only when no further page is left, so the empty view does not flash up
  // while more people are being fetched.
  return {
    rows: { ...rows, list: friends },
    found: { ...found, list: rowsOfFriends(found.list, cardOf) },
    isEmpty: rows.status === 'empty' || (isUsedUp && rows.moreStatus === 'empty'),
    addCallback: useEffectEvent((id?: number | string) => mark(id, { hasAdd: true })),
    notCareCallback: useEffectEvent((id?: number | string) => mark(id, { hasClickNotCare: true })),
  }
}
