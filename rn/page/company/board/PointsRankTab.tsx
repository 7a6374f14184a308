/*
 * Draws one list of the points board as a paged list, under a banner that names its benefits and
 * links to the rules. Rows and paging live in the PointsList passed in; the tab opens it, observes
 * it and hands its pages to PagedFlatList. It keeps no state of its own and leaves closing the
 * list to the page.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { PointsList, PointsRow } from '@/page/company/board/PointsList'
import { PointsRankRow } from '@/page/company/board/PointsRankRow'
import cup from '@/resource/fragment/cup.png'

/**
 * The right padding of 92 keeps the words clear of the cup, which is 64 wide and 16 from the edge:
 * 80 in all, with 12 to spare.
 */
const { Cover, Cup, Words, Rules, RulesText } = makeParts(() => ({
  Cover: part(AngleGradient, { marginBottom: 8, padding: 16, paddingRight: 92 }),
  Cup: image({ position: 'absolute', top: 20, right: 16, width: 64, height: 48 }),
  Words: text({ fontSize: 13, lineHeight: 20, color: '#FFFFFF' }),
  Rules: touchable({ alignSelf: 'flex-start', marginTop: 8 }),
  RulesText: text({ fontSize: 13, lineHeight: 20, fontWeight: '600', color: '#FFE3B0' }),
}))

const colors = ['#1D2B6B', '#3A54C4']
/**
 * Up to 99 rows the footer says that places are still free; from 100 on it is empty.
 */
const wholeBoard = 100

function Head() {
  const page = usePageContext()
  const openRules = () => openSchemaThrottle(page, screenRoute('BprofileRankRule', { pannable: 1 }))
  return (
    <Cover colors={colors}>
      <Cup source={cup} resizeMode="contain" />
      <Words>
        员工积分排行榜成员享有更多关注推荐、审核绿色通道等权益，同时发布的企业相关动态会获得企业流量倾斜，获得更多曝光，更多提高个人影响力哦~
      </Words>
      <Rules accessibilityRole="link" hitSlop={8} onPress={openRules}>
        <RulesText>{'排行规则>'}</RulesText>
      </Rules>
    </Cover>
  )
}

interface Props {
  list: PointsList
  /** For the tabs above. */
  tabLabel?: string
}

/** One list of the board, under what it is good for. */
export const PointsRankTab = observer(function PointsRankTab({ list }: Props) {
  // A list that was opened before is left as it is, so mounting again asks for nothing. open
  // returns nothing, hence there is no cleanup here.
  useEffect(() => list.open(), [list])
  // Read during the render so that the observer follows them. The store replaces rank_list as a
  // whole with each page, and that is what brings new rows here.
  const { rank_list, list_type, loadMoreStatus } = list
  return (
    <PagedFlatList
      pages={list.pages.of(rank_list)}
      keyExtractor={keyOfRow}
      renderItem={renderRow}
      onEndReachedThreshold={0.3}
      ListHeaderComponent={<Head />}
      emptyText={list_type === 'month' ? '本月榜单虚位以待～' : '暂无数据'}
      footerText={rank_list.length < wholeBoard ? '更多榜单位置虚位以待～' : ''}
      contentContainerStyle={loadMoreStatus === 'empty' ? roomAtEnd : room}
    />
  )
})

/**
 * The list wants text as a key. This and renderRow stand outside the component so that they stay
 * the same function on each render.
 */
const keyOfRow = ({ id }: PointsRow) => String(id)
const renderRow = ({ item }: { item: PointsRow }) => <PointsRankRow row={item} />
// The member's own row lies over the end.
const room = { paddingBottom: 100 }
/**
 * Used when loadMoreStatus is "empty", with 15 more than room. The row lying over the end is 68
 * high plus the safe margin, so even room leaves 32 for that margin and the border.
 */
const roomAtEnd = { paddingBottom: 115 }
