import useSWR from 'swr'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { listOf, number } from '@/core/record/values'
import { appendParams } from '@/core/util/urls'
import { fetchReply, profileFetcher } from '@/page/person/data/profileFetcher'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { feedItem } from '@/page/record/feed/FeedItem'

const none = { total: 0, data: [] }
/** The viewer looks for work. */
const applying = 3

const jobs = record({ total: number, data: listOf(feedItem) })

/** Positions that the member's company promotes, for who looks for work. */
export function useFetchPromotionJobsList() {
  const { dstu } = getUIDInfoFromContext(usePageContext())
  const path = appendParams('job/v3/job_spread_cards', {
    uid2: dstu,
    page: 0,
    count: 8,
    fr: 'job_employee_promotion',
  })
  return useSWR([path, 'jobs'], async ([path]) => {
    const [cards, phase] = await Promise.all([
      fetchReply(path, 'server'),
      profileFetcher('/sdk/jobs/application/get_phase_by_uid'),
    ])
    const answer = jobs(cards) ?? none
    return Number(answer.total) > 0 && Number(phase) === applying ? answer : none
  })
}
