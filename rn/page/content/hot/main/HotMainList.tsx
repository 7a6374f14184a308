/*
 * Draws the tab from `mainListStore`: header, posts and footer in one list, with the picture and
 * the dialog beside it. Mounting asks the store for its data and sets up the listeners; after that
 * the store changes its fields and this observer draws again. The load state picks the look: a
 * block with skeleton or error while there is nothing to show, a notice when a load brought
 * nothing, and otherwise the content with a small footer.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { EmptyRefreshTips } from '@/components/empty/EmptyRefreshTips'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { hearAll } from '@/core/events/broadcastOf'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { FeedList } from '@/page/content/feed/list/FeedList'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'
import { HotRankListFooter } from '@/page/content/hot/HotRankListFooter'
import { hotCardMap } from '@/page/content/hot/hotCardMap'
import { HotCategoryDialog } from '@/page/content/hot/main/HotCategoryDialog'
import { HotMainHeader } from '@/page/content/hot/main/HotMainHeader'
import { allIndustries, ENABLE_HOT_LIST_CATEGORY_SWITCH } from '@/page/content/hot/main/HotMainListStore'
import { HotMainPicture } from '@/page/content/hot/main/HotMainPicture'

const { Foot, Rules, RulesText } = makeParts(tokens => ({
  Foot: view({ alignItems: 'center', paddingTop: 12 }),
  Rules: touchable({ padding: 8 }),
  RulesText: text({ fontSize: 12, color: tokens['common-tertiary'] }),
}))

/** The tab with the hot topics and posts. */
const HotMainList = observer(function HotMainList({ rootStore, onFooterPress, listRef }: HotPaneProps) {
  const context = usePageContext()
  const { mainListStore: store, sceneInfo } = rootStore
  const { list, topics, loaderStatus, loaderErrorMsg, curCategory, categorys } = store
  useEffect(() => {
    if (ENABLE_HOT_LIST_CATEGORY_SWITCH) store.getAllCategory()
    // Not awaited, and it needs no catch: `getList` swallows the failure after the store has put
    // it into `loaderStatus` and `loaderErrorMsg`.
    store.getList()
    // React calls what `hearAll` gives back when the tab goes or gets another store, so the
    // listeners do not outlive it.
    return hearAll(store.listen(), imagePreviewChanged.hear(store.actionToImgPreviewChange))
  }, [store])

  // With all industries chosen this gives category 'main' and tab '-1'; with a category of id '3'
  // it gives 'profession' and '3'.
  const extraFeedInfo = {
    ...sceneInfo,
    category: curCategory.id === allIndustries.id ? 'main' : 'profession',
    tab: curCategory.id,
  }
  const isLoaded = loaderStatus === 'success'
  // Topics count too: with five topics and no posts, the header has something to show, so neither
  // notice nor skeleton appears. While a filled list loads again, its content stays and the small
  // footer gets the state.
  const hasNone = topics.length === 0 && list.length === 0
  return (
    <>
      <FeedList
        data={list}
        feedCardMap={hotCardMap}
        extraFeedInfo={extraFeedInfo}
        listKey="main"
        listRef={listRef}
        scrollEnabled={false}
        disablePingContext
        ListHeaderComponent={<HotMainHeader {...{ rootStore, extraFeedInfo }} />}
        ListEmptyComponent={isLoaded && hasNone ? noneYet : View}
        ListFooterComponent={
          hasNone && !isLoaded ? (
            <BlockLoader
              status={loaderStatus}
              loadingType="skeleton"
              loaderErrorTitle={loaderErrorMsg}
              onErrorClick={store.getList}
            />
          ) : (
            <Foot>
              {isLoaded ? (
                <Rules onPress={() => openSchemaThrottle(context, AppConfig.hot_list_rules)}>
                  <RulesText>栖栖热榜规则说明</RulesText>
                </Rules>
              ) : null}
              <HotRankListFooter {...{ onFooterPress, loaderStatus }} onErrorClick={store.getList} />
            </Foot>
          )
        }
      />
      <HotMainPicture rootStore={rootStore} />
      {ENABLE_HOT_LIST_CATEGORY_SWITCH ? (
        <HotCategoryDialog
          visible={store.showCategoryDialog}
          categorys={categorys}
          curCategory={curCategory}
          onClickItem={store.changeCategory}
          closeDialog={store.changeDialogStatus}
        />
      ) : null}
    </>
  )
})

/**
 * May stand below the component that uses it, since the name is read at render, when the module
 * has already run.
 */
const noneYet = <EmptyRefreshTips emptyTips="榜单正在更新中，先看看其他的吧" />

export default HotMainList
