import type { CommunicationRecord } from '@/page/job/contact/CommunicationRecord'
import { type ChatTab, TAB_VALUE } from '@/page/job/contact/communicationConstants'
import { getTalks, type Talks } from '@/page/job/contact/communicationRequests'
import { serverPaths } from '@/page/job/serverPaths'

export interface TalkCursor {
  /** Talks of another kind follow the usual ones: older ones, or those with somebody who stays anonymous. */
  isOther: boolean
  last_id?: number | string
}

export interface TalkPage {
  list: readonly CommunicationRecord[]
  remain: boolean
  /** What the first page says besides. */
  beside?: Talks
}

export type TalkSource = (cursor: TalkCursor | 0) => Promise<readonly [TalkPage, TalkCursor]>

const first: TalkCursor = { isOther: false }
export const firstOther: TalkCursor = { isOther: true }

/** With the others behind the last of the usual ones, where they follow by themselves. */
function pageOf({ listData = {} }: Talks, { isOther }: TalkCursor, othersFollow: boolean) {
  const { data: list = [], last_id, remain } = listData
  const hasMore = Number(remain) > 0
  return [{ list, remain: hasMore || othersFollow }, hasMore ? { isOther, last_id } : firstOther] as const
}

/** Older talks follow by themselves only where there are no recent ones. Else the member asks for them. */
export const recentTalks: TalkSource = async cursor => {
  const { isOther, last_id } = cursor || first
  const path = cursor ? 'sdk/jobs/get_job_recent_communicated_list' : 'sdk/jobs/get_job_recent_communicated'
  const talks = await getTalks(path, { last_id, is_history: Number(isOther) })
  // Behind the recent ones the server may go on with the older ones by itself.
  const reached = { isOther: Boolean(talks.listData?.is_history ?? isOther) }
  if (cursor) return pageOf(talks, reached, false)

  const { has_recent_record, has_history_record } = talks.countInfo ?? {}
  const [page, next] = pageOf(talks, reached, Boolean(!has_recent_record && has_history_record))
  return [{ ...page, beside: talks }, next]
}

/** The talks of a tab, and behind them the anonymous ones. */
export function talksOfTab(tab: ChatTab): TalkSource {
  let hasAnonymous = false
  return async cursor => {
    const { isOther, last_id } = cursor || first
    const talks = await getTalks(isOther ? serverPaths.anonymousChats : serverPaths.tabbedChats, {
      last_id,
      tab: TAB_VALUE[tab],
    })
    if (cursor) return pageOf(talks, cursor, !isOther && hasAnonymous)

    hasAnonymous = Boolean(talks.anonymousTotal)
    const [page, next] = pageOf(talks, first, hasAnonymous)
    return [{ ...page, beside: talks }, next]
  }
}
