/*
 * Draws what follows the last job, or what stands in for the jobs when there are none. With jobs
 * it is a footer that follows the loading of further pages; without them the first load and the
 * further loading are merged into one status, which selects the empty view, the error view or the
 * skeleton. Both error forms retry through the same `tab.retry`. The skeleton is exported as well,
 * for places where a list is not drawn yet.
 */
import { observer } from 'mobx-react-lite'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { ListCardSkeleton } from '@/components/skeleton/ListCardSkeleton'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import type { JobTab } from '@/page/job/home/JobTab'
import { EmptyJobs } from '@/page/job/home/list/EmptyJobs'
import { openPreference } from '@/page/job/home/list/openPreference'
import leftShoulder from '@/resource/job/piece/leftShoulder.png'
import rightShoulder from '@/resource/job/piece/rightShoulder.png'

const { Rest, Waiting, Column, Left, Right } = makeParts(tokens => ({
  Rest: view({ flexGrow: 1 }),
  Waiting: view({ flexDirection: 'row', flexGrow: 1 }),
  Column: view({ flex: 1, paddingTop: 16, backgroundColor: tokens['bg-card'] }),
  Left: image({ width: 12, height: 48 }),
  Right: image({ width: 30, height: 48 }),
}))

/** Jobs are on their way. */
export function JobsSkeleton() {
  // The two shoulder images are left out in dark mode, and the column, having `flex: 1`, takes up
  // their width.
  const { isDark } = useTheme()
  return (
    <Waiting>
      {isDark ? null : <Left source={leftShoulder} />}
      <Column>
        <ListCardSkeleton />
        <ListCardSkeleton />
        <ListCardSkeleton />
      </Column>
      {isDark ? null : <Right source={rightShoulder} />}
    </Waiting>
  )
}

/** Behind the last job: whether more are coming. Without any it says why. */
export const JobsEnd = observer(function JobsEnd({ tab }: { tab: JobTab }) {
  const page = usePageContext()
  const { showListData, loaderStatus, loadMoreStatus, loaderErrorMsg, filters } = tab.list
  if (showListData.length > 0) {
    return (
      <FooterLoader
        status={loadMoreStatus === 'success' ? 'idle' : loadMoreStatus}
        errorText={`${loaderErrorMsg}，点击重试`}
        onErrorClick={tab.retry}
        footerText="没有更多职位了"
      />
    )
  }
  // The first load has the say until it succeeds; only then does `loadMoreStatus` count. So
  // "loading" with "empty" shows the skeleton, while "success" with "empty" shows the empty view.
  // Any status other than "empty" and "error" ends at the skeleton.
  const status = loaderStatus === 'success' ? loadMoreStatus : loaderStatus
  return (
    <Rest style={{ minHeight: tab.scroll.height }}>
      {status === 'empty' ? (
        <EmptyJobs
          places={tab.header.huntingData.address_info}
          options={filters.active}
          clearOption={filters.clear}
          onBtnClick={() => openPreference(page)}
        />
      ) : status === 'error' ? (
        <BlockLoader status="error" loaderErrorTitle={loaderErrorMsg} onErrorClick={tab.retry} />
      ) : (
        <JobsSkeleton />
      )}
    </Rest>
  )
})
