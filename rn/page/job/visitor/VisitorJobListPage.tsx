/*
 * Shows a paged list of jobs, where a tap on a card opens a dialog and not the job. List and
 * first-page status live in the props' store, while the status of further pages is local. Both
 * kinds of loading run through `load`, which is told where to put the jobs and where to report.
 * The route decides which of two dialogs a tap opens.
 */
import { useLayoutEffect, useMemo, useRef, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { Page } from '@/components/page/Page'
import { KeltoNative } from '@/core/host/KeltoNative'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { JobListCard } from '@/page/job/card/JobListCard'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { ping } from '@/page/job/jobPing'
import type { mapDispatchToProps, mapStateToProps } from '@/page/job/list/jobData'
import { getVisitorJobs } from '@/page/job/visitor/getVisitorJobs'
import { SignInPrompt } from '@/page/job/visitor/SignInPrompt'

const route = record({ isRegisterBrowseV2Enabled: flag, isRegisterPendingVisitor: flag })

type Props = ReturnType<typeof mapStateToProps> & typeof mapDispatchToProps

/**
 * `id` steps in only where `ejid` is null or undefined.
 */
const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)

/** Jobs for somebody who looks around without a login. All that needs one asks for it. */
export function VisitorJobListPage({ jobList, status, setJobListData, setStatueState, concatListData }: Props) {
  const { req } = usePageContext()
  const [visible, setVisible] = useState(false)
  const [moreStatus, setMoreStatus] = useState<LoadStatus>('success')
  // The page to ask for next. It stays 0 until a first page has come, which is how `loadMore`
  // tells a first load from a further one.
  const page = useRef(0)
  const [requests] = useState(() => new ListRequests())
  const { isRegisterBrowseV2Enabled, isRegisterPendingVisitor } = useRoute(route)
  // Both flags are needed; with one alone the visitor is still offered the login.
  const isRegisterPending = isRegisterBrowseV2Enabled && isRegisterPendingVisitor

  // `take` replaces the list or appends to it, and `tell` reports to the store or to `moreStatus`.
  // The caller has to pass a matching pair.
  const load = async (wanted: number, take: typeof setJobListData, tell: (status: LoadStatus) => unknown) => {
    const isFirst = wanted === 0
    const ask = () => getVisitorJobs(wanted)
    const show = ({ job_list = [], remain }: Awaited<ReturnType<typeof ask>>) => {
      // Moved on only after an answer, so a failed page is asked for again under the same number.
      page.current = wanted + 1
      take(job_list)
      tell(isFirst && job_list.length === 0 ? 'empty' : 'success')
      // Has to come after `tell`: for a further page both write `moreStatus`, and the last write
      // wins. Without `remain` it ends as 'empty', not 'success'.
      setMoreStatus(remain ? 'success' : 'empty')
    }
    tell('loading')
    try {
      await (isFirst ? requests.first(ask, show) : requests.next(ask, show))
    } catch {
      tell('error')
    }
  }
  const getInitData = useEffectEvent(() => load(0, setJobListData, setStatueState))
  const loadMore = () => {
    if (page.current > 0) load(page.current, concatListData, setMoreStatus)
    // An empty list asks for more while its first page is on the way.
    else if (status !== 'loading') getInitData()
  }
  // The store begins as empty: that must not be seen.
  useLayoutEffect(() => {
    // `load` runs up to its first await within this effect, so 'loading' is set before the first
    // paint.
    ping('jobs_visitor_pattern_page_show', { req })
    getInitData()
  }, [req])

  // The empty dependencies hold because the callback uses nothing but a state setter, which React
  // keeps the same. The list thus gets one stable renderer.
  const renderItem = useMemo(
    () =>
      ({ item, index }: { item: JobCardRecord; index: number }) => (
        <JobListCard value={item} cardIndex={index} isVisitorPattern jobClickCallback={() => setVisible(true)} />
      ),
    [],
  )
  const close = () => setVisible(false)
  // A host without `logout` does nothing here. The prompt stays open, since `visible` is not
  // touched.
  const signIn = useTapOnce(() => KeltoNative.logout?.())
  return (
    <Page pageTitle="职位">
      <PagedFlatList
        pages={{
          list: jobList,
          status,
          moreStatus,
          errorMsg: '',
          refreshing: false,
          refresh: getInitData,
          fetchMore: loadMore,
        }}
        keyExtractor={keyOf}
        renderItem={renderItem}
        contentContainerStyle={{ paddingTop: 8 }}
      />
      {isRegisterPending ? (
        <ConfirmDialog
          visible={visible}
          title="注册审核中"
          contentText="审核通过后即可查看职位详情，请稍后再来。"
          singleBtn
          onRequestClose={close}
        />
      ) : (
        <SignInPrompt visible={visible} onModalCancel={close} onModalOk={signIn} />
      )}
    </Page>
  )
}
