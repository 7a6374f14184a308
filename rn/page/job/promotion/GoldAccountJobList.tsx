/*
 * Lists the jobs behind a post as invitation cards, for the fid, uid and post_uid of the route.
 * usePagedList asks getPromotedJobs for each page, and the jobs it holds serve three ends: the
 * rows, the patch that every card gets for its updates, and the header. The header takes its name
 * and its wording from the first job, so it stays away until a load has ended.
 */
import { useCallback } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { readAs, record } from '@/core/record/record'
import { asItCame, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import { followJobs } from '@/page/job/card/followJobs'
import { InvitationsSpin } from '@/page/job/invite/InvitationsSpin'
import { ReachInviteJobCard } from '@/page/job/invite/ReachInviteJobCard'
import { useJobPatch } from '@/page/job/invite/useJobPatch'
import { type JobCardRecord, jobCardRecord } from '@/page/job/JobCardRecord'
import { PromotionListHeader } from '@/page/job/promotion/PromotionListHeader'

const route = record({ fid: text, uid: text, post_uid: text })

const promoted = record({ job_cards: listOf(jobCardRecord), remain: asItCame<unknown>() })

/**
 * Answers with the page and the number of the next one: page 1 gives [{ list, remain }, 2]. Where
 * job_cards is undefined the list is empty; remain is handed on as it came, without being judged
 * here.
 */
async function getPromotedJobs(page: number, { uid, post_uid, fid }: Record<string, string | undefined>) {
  const query = { uid, post_uid, fid, page, size: 10 }
  const { job_cards: list = [], remain } = await kel_get('/job/v3/gold_account/get_job_list', query).then(
    readAs(promoted),
  )
  return [{ list, remain }, page + 1] as const
}

const { Row, Head } = makeParts(() => ({
  Row: view({ paddingHorizontal: 16 }),
  Head: part(AngleGradient, { paddingTop: 24, paddingHorizontal: 16, paddingBottom: 16 }),
}))

/**
 * The id goes first and ejid stands in where it is null or undefined. keyOfJob of the delivery
 * list prefers them the other way round, so the two don't give the same key for one job.
 */
const keyOf = ({ id, ejid }: JobCardRecord) => String(id ?? ejid)

/** The jobs behind a post, under the name of who spreads them. */
export default function GoldAccountJobList() {
  const { auth_info } = usePageContext()
  const { isDark } = useTheme()
  const { fid, uid, post_uid } = useRoute(route)
  const pages = usePagedList({ fetcher: getPromotedJobs, filter: { fid, uid, post_uid }, follow: followJobs })
  const patch = useJobPatch(pages.list)
  // Keeps its identity as long as patch does, so a render of the page alone doesn't hand the list
  // a new renderItem.
  const renderJob = useCallback(
    ({ item }: ListRenderItemInfo<JobCardRecord>) => (
      <Row>
        <ReachInviteJobCard data={item} updateListDataByOperated={patch} />
      </Row>
    ),
    [patch],
  )
  // Undefined while the list is empty, which is why the header reads it with optional chaining and
  // falls back to an empty name.
  const [first] = pages.list
  // An empty result counts as loaded too, so the header also stands above the words for no jobs.
  const isLoaded = pages.status === 'success' || pages.status === 'empty'
  return (
    <Page pageTitle="推荐职位">
      <PagedFlatList
        pages={pages}
        keyExtractor={keyOf}
        renderItem={renderJob}
        ListHeaderComponent={
          isLoaded ? (
            <Head colors={isDark ? night : day}>
              <PromotionListHeader
                recommendUser={first?.user?.name ?? ''}
                isPromoter={isSameId(auth_info.u, first?.uid)}
              />
            </Head>
          ) : null
        }
        skeleton={<InvitationsSpin />}
        emptyText="暂无推荐职位"
        footerText="没有更多职位了"
      />
    </Page>
  )
}

/**
 * Both pairs may stand below the component, since they are read only when it renders, after the
 * module has run.
 */
const day = ['#D9E6FF', '#F4F5FA']
const night = ['#1D2A45', '#0E0F13']
