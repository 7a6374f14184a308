/*
 * Shows the ranking in three parts: the winners as the header, the others as rows, and the hidden
 * poster for sharing. Mounting starts the load through getList, which also serves as the retry
 * after an error. The store fills both lists from one answer, and the observer draws the change.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import type { ListRenderItemInfo } from 'react-native'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { CreatorPicture } from '@/page/content/hot/creators/CreatorPicture'
import { CreatorRow } from '@/page/content/hot/creators/CreatorRow'
import { trackCreatorShow } from '@/page/content/hot/creators/openCreator'
import { TopCreators } from '@/page/content/hot/creators/TopCreators'
import type { HotPaneProps } from '@/page/content/hot/HotPaneProps'
import { HotRows } from '@/page/content/hot/HotRows'
import type { RankedCreator } from '@/page/content/hot/hotApi'
import { RulesBox } from '@/page/content/hot/RulesBox'

/** The tab with those who write best about AI. */
const CreatorRankList = observer(function CreatorRankList({ rootStore, onFooterPress, listRef }: HotPaneProps) {
  const { winner, list, loaderStatus, loaderErrorMsg, getList } = rootStore.creatorStore
  useEffect(() => {
    getList()
  }, [getList])
  // One to three creators all go into winner and leave list empty, so it is winner that tells
  // whether anybody is there.
  return (
    <>
      <HotRows
        data={list}
        isEmpty={winner.length === 0}
        keyExtractor={keyOf}
        renderItem={renderCreator}
        listKey="creator"
        listRef={listRef}
        ListHeaderComponent={winner.length > 0 ? <TopCreators winner={winner} /> : null}
        rules={
          <RulesBox title="榜单规则说明：">
            此榜单面向AI创作者开放，根据作者过去7天的发帖数量、曝光量、互动数、内容质量四个维度综合评定，最终解释权归栖栖平台所有
          </RulesBox>
        }
        loaderStatus={loaderStatus}
        errorMsg={loaderErrorMsg}
        onErrorClick={getList}
        onFooterPress={onFooterPress}
      />
      <CreatorPicture rootStore={rootStore} />
    </>
  )
})

const keyOf = ({ uid, euid }: RankedCreator, index: number) => String(uid ?? euid ?? index)

/**
 * The rows start behind the three winners, so index 0 is place 4. With fewer than four creators
 * there is no row whose place could be wrong.
 */
const renderCreator = ({ item, index }: ListRenderItemInfo<RankedCreator>) => (
  <ExposureTracker
    exposureKey={keyOf(item, index)}
    exposure={false}
    once
    click={false}
    onShow={() => trackCreatorShow(item)}
  >
    <CreatorRow creator={item} place={index + 4} />
  </ExposureTracker>
)

export default CreatorRankList
