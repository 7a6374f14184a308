import { observer } from 'mobx-react-lite'
import { useWindowDimensions } from 'react-native'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import { TAB } from '@/page/recruit/talent/applicantTabs'
import type { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'
import { VISITOR_TYPE } from '@/page/recruit/workbench/workbenchLists'

interface Props {
  store: WorkbenchStore
  search: () => void
  publish: (source: string) => void
}

const { Room } = makeParts(() => ({ Room: view({ justifyContent: 'center' }) }))

/** What stands above it on the screen. */
const taken = 320

const getEmptyText = ({ selectTab, filter }: WorkbenchStore) => {
  if (selectTab === TAB.RECOMMEND) return '暂无推荐人才'
  if (selectTab === TAB.APPLY) return '暂无投递人才'
  return filter.job_application_type === VISITOR_TYPE ? '暂无职位访客' : '暂无可以聊人才'
}

/** In the place of the people: they are loading, could not be loaded, or there is nobody. */
export const WorkbenchEmpty = observer(function WorkbenchEmpty({ store, search, publish }: Props) {
  const height = useWindowDimensions().height - taken
  const { positionTotal, loadMoreStatus, loaderErrorMsg, selectTab, pages } = store
  if (positionTotal === 0) {
    const start = () => {
      ping('job_index_recruiter.recommend.empty_pub_job.click')
      publish('job_recruitor_empty')
    }
    return (
      <Room style={{ height }}>
        <EmptyPageView title="请先发布一个职位" btnText="去发布" btnClick={start} />
      </Room>
    )
  }
  if (loadMoreStatus !== 'empty') {
    const status = loadMoreStatus === 'error' ? 'error' : 'loading'
    return (
      <Room style={{ height }}>
        <BlockLoader status={status} loaderErrorTitle={loaderErrorMsg} onErrorClick={pages.loadMore} />
      </Room>
    )
  }
  const canSearch = selectTab === TAB.RECOMMEND
  return (
    <Room style={{ height }}>
      <EmptyPageView
        title={getEmptyText(store)}
        btnText={canSearch ? '去搜人才' : undefined}
        btnClick={canSearch ? search : undefined}
      />
    </Room>
  )
})
