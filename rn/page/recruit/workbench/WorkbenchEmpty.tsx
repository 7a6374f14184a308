/*
 * Draws one of three panels where the talent list has no rows to show: a call to publish while
 * there is no position, a loader or an error, or a text for an empty list. The conditions are
 * tried in that order and the first that fits returns. What it shows comes from the store, so the
 * observer redraws it when the tab, filter or load status changes. Actions go out through the
 * search and publish callbacks, or back to the store's pages.
 */
import { observer } from 'mobx-react-lite'
import { useWindowDimensions } from 'react-native'
import { Button } from '@/components/button/Button'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { ping } from '@/core/tracking/ping'
import { TAB } from '@/page/recruit/talent/applicantTabs'
import type { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'
import { VISITOR_TYPE } from '@/page/recruit/workbench/workbenchLists'

interface Props {
  store: WorkbenchStore
  search: () => void
  publish: (source: string) => void
}

const { Room, Publish, Search } = makeParts(() => ({
  Room: view({ justifyContent: 'center' }),
  Publish: part(Button, { alignSelf: 'center', width: 128, marginTop: 25 }),
  Search: part(Button, { alignSelf: 'center', marginTop: 25 }),
}))

/** What stands above it on the screen; without a position there are no tabs. */
const taken = { tabs: 320, noTabs: 220 }

const getEmptyText = ({ selectTab, filter }: WorkbenchStore) => {
  if (selectTab === TAB.RECOMMEND) return '暂无推荐人才'
  if (selectTab === TAB.APPLY) return '暂无投递人才'
  // Reached for the interactive tab, whose two lists share one tab; the filter tells which of them
  // is empty.
  return filter.job_application_type === VISITOR_TYPE ? '暂无职位访客' : '暂无可以聊人才'
}

/** In the place of the people: they are loading, could not be loaded, or there is nobody. */
export const WorkbenchEmpty = observer(function WorkbenchEmpty({ store, search, publish }: Props) {
  const { positionTotal, loadMoreStatus, loaderErrorMsg, selectTab, pages } = store
  // On a window 800 high, 480 are left below the tabs, or 580 without them.
  const height = useWindowDimensions().height - taken[positionTotal === 0 ? 'noTabs' : 'tabs']
  if (positionTotal === 0) {
    const start = () => {
      ping('job_index_recruiter.recommend.empty_pub_job.click')
      publish('job_recruitor_empty')
    }
    return (
      <Room style={{ height }}>
        <EmptyPageView title="请先发布一个职位" />
        <Publish type="button_l_fixed_blue_round" onClick={start}>
          去发布
        </Publish>
      </Room>
    )
  }
  if (loadMoreStatus !== 'empty') {
    // A status of 'success' is drawn as loading too, because the store starts with it before the
    // first answer has come.
    const status = loadMoreStatus === 'error' ? 'error' : 'loading'
    return (
      <Room style={{ height }}>
        <BlockLoader status={status} loaderErrorTitle={loaderErrorMsg} onErrorClick={pages.loadMore} />
      </Room>
    )
  }
  return (
    <Room style={{ height }}>
      <EmptyPageView title={getEmptyText(store)} />
      {selectTab === TAB.RECOMMEND ? (
        <Search type="button_l_exact_black_round" onClick={search}>
          去搜人才
        </Search>
      ) : null}
    </Room>
  )
})
