import useSWR from 'swr'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { worksAt } from '@/core/member/worksAt'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { fetchReply, profileFetcher } from '@/page/person/data/profileFetcher'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { feedItem } from '@/page/record/feed/FeedItem'
import { getPostBlock } from '@/page/record/feed/getPostBlock'

const none = { total: 0, data: [] }
/** The viewer looks for work. */
const applying = 3

const jobs = record({ total: number, data: listOf(feedItem) })

/**
 * Positions that the member's company promotes, for who looks for work. Those of the viewer's own company are left out:
 * one tap would tell it of the search. Where that is not known, none are shown.
 */
export function useFetchPromotionJobsList() {
  const { dstu, self_uid } = getUIDInfoFromContext(usePageContext())
  const path = appendParams('job/v3/job_spread_cards', {
    uid2: dstu,
    page: 0,
    count: 8,
    fr: 'job_employee_promotion',
  })
  return useSWR([path, 'jobs'], async ([path]) => {
    const [cards, phase, viewer] = await Promise.all([
      fetchReply(path, 'server'),
      profileFetcher('/sdk/jobs/application/get_phase_by_uid'),
      getMyInfoPromise('PromotedJobs'),
    ])
    const { total, data = [] } = jobs(cards) ?? none
    if (!viewer || dstu === self_uid || Number(phase) !== applying || !(Number(total) > 0)) return none
    return { total, data: data.filter(feed => !worksAt(viewer, getPostBlock(feed)?.job_card ?? {})) }
  })
}
