import { observer } from 'mobx-react-lite'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { ListCardSkeleton } from '@/components/skeleton/ListCardSkeleton'
import { usePageContext } from '@/core/page/PageContext'
import type { JobTab } from '@/page/job/home/JobTab'
import { EmptyJobs } from '@/page/job/home/list/EmptyJobs'
import { openPreference } from '@/page/job/home/list/openPreference'

const { Rest, Card } = makeParts(() => ({
  Rest: view({ flexGrow: 1 }),
  Card: part(ListCardSkeleton, { marginHorizontal: 12, marginBottom: 8 }),
}))

export const JobsSkeleton = () => (
  <>
    <Card />
    <Card />
    <Card />
  </>
)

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
