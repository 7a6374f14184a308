/*
 * Lays boards of words side by side under a tab bar and handles what happens when they are seen or
 * pressed. When a board is first drawn it reports its list, and each of its items is recorded with
 * its position. A press is recorded too and then either opens the item's link or starts a search.
 * A list may name a custom view instead, which takes the place of the words and is left out of
 * these records. The height of the whole is computed beforehand from the longest board.
 */
import { type ComponentType, useEffect, useRef } from 'react'
import { Keyboard, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { UnderlineTabBar } from '@/components/tab/UnderlineTabBar'
import { useTheme } from '@/components/theme/useTheme'
import { openSchema, openSchemaThrottle } from '@/core/navigation/openSchema'
import type { PageContextValue } from '@/core/page/PageContext'
import { ping_by_key } from '@/core/tracking/ping'
import { BoardRow, boardRowHeight } from '@/page/search/board/BoardRow'
import type { BoardItem, RankList } from '@/page/search/request/homeRecords'
import { setMatchParams } from '@/page/search/request/matchParams'

interface Props {
  rank_list?: readonly RankList[]
  sid?: string
  doSearch?: (word: string, ptype?: string) => void
  context: PageContextValue
  /** What stands in the place of words, by the name that a list gives. */
  customViews?: Record<string, ComponentType>
  initialPage?: number
  /** Go into every record. */
  ping_params?: object
  tabTitleStyle?: StyleProp<TextStyle>
  tabContainerStyle?: StyleProp<ViewStyle>
}

const barHeight = 47
/** For a view that scrolls by itself. */
const customHeight = 520

/** Boards of words side by side, each under its tab. */
export function RankBoardTabs({ rank_list = [], customViews = {}, initialPage, ...props }: Props) {
  const { sid, doSearch, context, ping_params, tabTitleStyle, tabContainerStyle } = props
  const { tokens, isDark } = useTheme()
  // Kept for the life of the component, so a board that is drawn anew is not recorded a second
  // time.
  const shown = useRef(new Set<string | undefined>()).current
  // Stands below the hooks, which have to run in the same order on each render, also when the
  // lists arrive later.
  if (rank_list.length === 0) return null

  const tell = (ptype: string | undefined, item: BoardItem, position: number, fields: object) => {
    const { show_text, query, type } = item
    // Later fields win: ping_params can replace anything set before it. The position counts ads
    // too, unlike the rank.
    ping_by_key('search_board', { sid, ptype, show_text, query, item_type: type, position, ...fields, ...ping_params })
  }
  /** The server names any route, and an ad must not open a page by being seen. */
  const track = (route?: string) => {
    // A route to pingv2 is passed on; one that names a screen, or a web address, is dropped.
    if (route && /^vornkelto:\/\/pingv2\b/.test(route)) openSchema(context.react_id, route)
  }
  const show = ({ ptype, boards = [] }: RankList) => {
    if (shown.has(ptype)) return
    shown.add(ptype)
    for (const [index, item] of boards.entries()) {
      tell(ptype, item, index, { action: 0 })
      track(item.showping)
    }
  }
  const press = ({ ptype }: RankList, item: BoardItem, index: number) => {
    // An item without a query is searched for by the words it shows.
    const { show_text, query = show_text, is_ad, clickping, link, etopic_id } = item
    tell(ptype, item, index, { text: show_text, action: 1, ...(is_ad && { is_ad: 1 }) })
    track(clickping)
    // A link ends the press here: the item opens its page and no search begins.
    if (link) return openSchemaThrottle(context, link)
    // Stored under the same words before the search starts, so that the search can find the topic
    // that belongs to them.
    if (etopic_id) setMatchParams(query, { etopic: etopic_id })
    // The words of an ad are searched without the type of the board they stand in.
    doSearch?.(query, is_ad ? undefined : ptype)
  }

  // A name without an entry in customViews gives undefined, and the list is then drawn as words.
  const viewOf = ({ custom_view = '' }: RankList) => customViews[custom_view]
  // The tallest board sets the height for all tabs. Boards of 3 and 12 words give 47 + 12 × 40 =
  // 527; with a custom view beside them it is 47 + 520 = 567.
  const heights = rank_list.map(list => (viewOf(list) ? customHeight : (list.boards?.length ?? 0) * boardRowHeight))
  return (
    <View style={{ height: barHeight + Math.max(...heights) }}>
      <ScrollableTabView
        initialPage={initialPage}
        renderTabBar={() => (
          <UnderlineTabBar
            useScrollView
            scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
            onClickTab={Keyboard.dismiss}
            tabHeight={barHeight}
            tabBarStyle={[{ height: barHeight }, tabContainerStyle]}
            tabsItemStyle={styles.tab}
            titleStyleNormal={[styles.title, { color: isDark ? tokens['common-tertiary'] : '#AFB1BC' }, tabTitleStyle]}
            titleStyleActive={[styles.title, { color: tokens['common-primary'] }, tabTitleStyle]}
            tabUnderlineDefaultWidth={20}
            tabUnderlineDefaultHeight={2}
            underlineColor={tokens['common-blue']}
            underlineStyle={rank_list.length === 1 && styles.none}
          />
        )}
      >
        {rank_list.map((list, place) => (
          <Board
            // biome-ignore lint/suspicious/noArrayIndexKey: a board is its place
            key={place}
            tabLabel={list.title}
            list={list}
            CustomView={viewOf(list)}
            onShow={show}
            onPress={press}
          />
        ))}
      </ScrollableTabView>
    </View>
  )
}

interface BoardProps {
  tabLabel?: string
  list: RankList
  /** In the place of the words. */
  CustomView?: ComponentType
  onShow: (list: RankList) => void
  onPress: (list: RankList, item: BoardItem, index: number) => void
}

/** Drawn when its tab is first shown. */
function Board({ list, CustomView, onShow, onPress }: BoardProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    // A custom view has no words of the board to record.
    if (!CustomView) onShow(list)
  }, [])
  if (CustomView) return <CustomView />
  const { boards = [] } = list
  // Counts the ads up to and including the current row. For an ad followed by two words, the words
  // have index 1 and 2 and get rank 0 and 1, so the ad takes a row but no rank.
  let ads = 0
  return boards.map((item, index) => {
    if (item.is_ad) ads++
    return (
      <BoardRow
        // biome-ignore lint/suspicious/noArrayIndexKey: the same word may stand there twice
        key={index}
        item={item}
        rank={item.is_ad ? undefined : index - ads}
        isLast={index === boards.length - 1}
        onPress={() => onPress(list, item, index)}
      />
    )
  })
}

const styles = StyleSheet.create({
  tab: { flex: 0, marginRight: 24 },
  // One tab is a title.
  none: { display: 'none' },
  title: { fontSize: 17, fontWeight: 'bold' },
})
