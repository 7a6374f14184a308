import { currentPage } from '@/core/page/currentPage'
import { readAs, record } from '@/core/record/record'
import { flag, listOf, number, text } from '@/core/record/values'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'
import { type JdListItem, jdKey, jdListItem } from '@/page/recruit/position/JdListItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

export const jdListPath = 'sdk/jobs/talent/v3/match_jid_or_tsid_list'

const found = record({
  data: listOf(jdListItem),
  /** The entry to select. */
  index: number,
  /** How many positions are open. */
  openJdNum: number,
  showLatestTabTip: flag,
  latestTabTip: text,
})

/** The recruiter's positions and talent subscriptions. */
export const fetchAllJDList = async () => readAs(found)(await workbenchGet(jdListPath))

// The last list, for when there is no network: each member on this phone has one.
const keyOfList = () => `joblist_${currentPage.auth_info.u ?? ''}`
export const keepJdList = (list: readonly JdListItem[]) => setCacheData(keyOfList(), list)
export const readJdList = async () => listOf(jdListItem)(await getCacheData(keyOfList())) ?? []

/** The platform's words for a lost connection, as records know them. Members read others. */
export const unansweredText = 'network request failed'
/** There was no answer, whatever the phone says about it. */
export const isUnanswered = (error: unknown) => error instanceof TypeError

const identityOf = (list: readonly JdListItem[]) =>
  list
    .map(entry => `${jdKey(entry)}${entry.title}`)
    .sort()
    .join()

/** The order alone is no change. */
export const joblistChanged = (current: readonly JdListItem[] | undefined, next: readonly JdListItem[]) =>
  current?.length !== next.length || identityOf(current) !== identityOf(next)
