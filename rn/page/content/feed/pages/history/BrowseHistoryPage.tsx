/*
 * Lists what the member has read and lets them delete entries after a confirmation. The store
 * holds the entries, the edit mode and the choice; the page keeps only whether the dialog is open
 * and the number it names. Loading starts on mounting, and further pages follow as the end of the
 * list is reached. Deleting goes from the bar to the dialog and only then to the store, which
 * leaves edit mode once it has succeeded.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { hearAll } from '@/core/events/broadcastOf'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { BrowseHistoryStore } from '@/page/content/feed/pages/history/BrowseHistoryStore'
import { DeletionBar } from '@/page/content/feed/pages/history/DeletionBar'
import { HistoryRow } from '@/page/content/feed/pages/history/HistoryRow'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import historyStyles, { Wrapper } from '@/styles/profile/HistoryListPageStyles'

const page = 'browse_history_page'
/**
 * Defined outside the component, so the list gets the same object on each render.
 */
export const EXTRA_FEED_INFO = { page_belong: page, tab: page, fr: page }

const { Heading, HeadingText } = makeParts((tokens, isDark) => ({
  Heading: view({ ...historyStyles.historyTitle, paddingHorizontal: 16 }),
  HeadingText: text({ ...historyStyles.historyTitleText, ...(isDark && { color: tokens['common-primary'] }) }),
}))

/** What the member has read, to find it again or to forget it. */
const BrowseHistoryPage = observer(function BrowseHistoryPage() {
  const [store] = useState(() => new BrowseHistoryStore())
  const [asks, setAsks] = useState(false)
  // What was asked stays legible while the dialog leaves, when nothing is chosen any more.
  const [askedCount, setAskedCount] = useState(0)
  const { isDark, tokens } = useTheme()

  // The first page is requested here; the returned cleanup ends the listening when the page goes.
  useEffect(() => {
    store.initList()
    return hearAll(store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange))
  }, [store])
  // Held in state to remain one function for the life of the page. It can close over `store`
  // because that never changes, but it would keep the first value of anything else taken from a
  // render.
  const [renderItem] = useState(() => ({ item, index }: ListRenderItemInfo<FeedItem>) => (
    <HistoryRow store={store} entry={item} index={index} />
  ))

  const { editMode, deleteCount, listData } = store
  // The bar shows everything as chosen only if `selectAll` has no exceptions. With one exception
  // the box is unticked, and pressing it passes true, which clears the exception; pressing it
  // again passes false and chooses nothing.
  return (
    <Wrapper style={isDark && { backgroundColor: tokens['bg-page'] }}>
      <TitleBar
        title="浏览历史"
        rightComponent={
          listData.length > 0 ? (
            <RightButton onPress={() => store.changeEditMode()}>{editMode ? '取消' : '管理'}</RightButton>
          ) : null
        }
      />
      <FeedList
        data={listData}
        // Its cards tell the list what to record.
        feedCardMap={MainFeedCardMap}
        renderItem={renderItem}
        extraFeedInfo={EXTRA_FEED_INFO}
        isMainScrollView
        ListHeaderComponent={
          listData.length > 0 ? (
            <Heading>
              <HeadingText>{`最近看过 ${store.totalCount} 条`}</HeadingText>
            </Heading>
          ) : null
        }
        loaderStatus={store.loaderStatus}
        loaderErrorMsg={store.loaderErrorMsg}
        retryOnInitError={store.initList}
        emptyText="还没有浏览记录"
        loadMoreStatus={store.loadMoreStatus}
        onEndReached={store.loadMore}
        footerText="没有更多了"
      />
      {editMode ? (
        <DeletionBar
          count={deleteCount}
          isAllChosen={store.selectAll && store.selectIds.length === 0}
          isDeleting={store.deleting}
          onPressAll={() => store.changeSelectAll(!store.selectAll || store.selectIds.length > 0)}
          onPressDelete={() => {
            // Copied when the dialog opens, because a successful deletion sets the store's count
            // back to 0.
            setAskedCount(deleteCount)
            setAsks(true)
          }}
        />
      ) : null}
      <ConfirmDialog
        visible={asks}
        title="删除浏览记录"
        contentText={`确定删除选中的${askedCount}条记录吗？删除后无法恢复。`}
        okText="删除"
        onOk={() => {
          // The dialog closes without waiting for the server. `delHistory` catches its own
          // failures and reports them in a toast, so there is nothing to handle here.
          setAsks(false)
          store.delHistory()
        }}
        onRequestClose={() => setAsks(false)}
      />
    </Wrapper>
  )
})

export default BrowseHistoryPage
