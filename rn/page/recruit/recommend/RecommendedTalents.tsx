/*
 * Lays out one scrolling list: a header that scrolls away, a row that stays at the top, the
 * talents, and a footer for loading, emptiness or offers. The store owns the talents and their
 * pages; this component turns them into rows, asks for the next page near the end and gives the
 * cards their shared facts through a provider. It does not start the first load: the parent must
 * open the store and call `refreshList`. Before showing other talents, the parent calls
 * `showFirst` through the ref.
 */
import { observer } from 'mobx-react-lite'
import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useImperativeHandle,
  useMemo,
  useRef,
} from 'react'
import { type FlatList, type ListRenderItemInfo, View } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { useMemInfo } from '@/core/member/useMemInfo'
import { showTalentGroupDialog } from '@/page/recruit/bank/showTalentGroupDialog'
import { CandidateCard } from '@/page/recruit/card/CandidateCard'
import { useIsNewLook } from '@/page/recruit/card/TalentCardFrame'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import { useRecentDynamics } from '@/page/recruit/contact/useRecentDynamics'
import { pageSize } from '@/page/recruit/recommend/fetchRecommended'
import { type FooterProps, RecommendFooter } from '@/page/recruit/recommend/RecommendFooter'
import type { TalentRecommendStore } from '@/page/recruit/recommend/TalentRecommendStore'
import { changeTalent } from '@/page/recruit/talent/followTalents'
import { EnterpriseMember } from '@/page/recruit/talent/memberKinds'
import { type TalentItem, talentKey } from '@/page/recruit/talent/TalentItem'
import type { TalentListFacts } from '@/page/recruit/talent/TalentListContext'

export interface RecommendedTalentsHandle {
  /** Where the list was left below what stays at the top: other talents begin with the first one. */
  showFirst: () => void
  /** All that stands above the talents is in view again. */
  scrollToTop: () => void
}

/**
 * `sid` comes in through `FooterProps` instead, and `dataVersion` is read from the store, so a
 * page cannot pass one that differs from it.
 */
interface Props extends Omit<TalentListFacts, 'sid' | 'dataVersion'>, FooterProps {
  ref?: Ref<RecommendedTalentsHandle>
  store: TalentRecommendStore
  /** A memo: what stays at the top changes, and with it how rows are drawn. */
  Card?: typeof UsualCard
  /** Scrolls away; the next part stays at the top. */
  header?: ReactNode
  sticky: ReactElement
  onRefresh: () => unknown
}

/**
 * The string is the one row that is no talent. Functions that take a row tell the two apart by
 * `typeof`.
 */
type Row = 'sticky' | TalentItem

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-card'] }, { isNew: { backgroundColor: tokens['bg-page'] } }),
}))

/**
 * It is wrapped once, outside the component: a wrapper made while drawing would be a new type each
 * time, and the cards would mount anew.
 */
const UsualCard = memo(CandidateCard)

const keyOf = (row: Row) => (typeof row === 'string' ? row : talentKey(row))
const leastHeight = (row: Row) => (typeof row === 'string' ? 44 : 150)
/**
 * Counts the children of the scroll view, not the rows: the header is 0, so 1 is the 'sticky' row.
 */
const underHeader = [1]
/**
 * The `memberLevel` at which the dialog of groups is told `offersCorporate`.
 */
const corporate = 6
/** Of coupons and fast contacts. */
const source = 'recruiter_recommended_list'

/** Recommended talents under whatever a page has to say and to choose. */
export const RecommendedTalents = observer(function RecommendedTalents({
  ref,
  store,
  Card = UsualCard,
  header,
  sticky,
  onRefresh,
  ...props
}: Props) {
  const mem_info = useMemInfo()
  const isNew = useIsNewLook()
  const { recommendList, loadMoreStatus, pages } = store
  const { sid, memberLevel, paymentText, paymentStatus, paymentDisabled, ...others } = props
  // Whatever is not named here or above ends up in `facts` and goes to the provider. A new prop
  // meant for the footer has to be taken out here and added to `footer`.
  const { guardRecruitSearch, isPart, onApplyTrial, ...facts } = others
  const payment = { memberLevel, paymentText, paymentStatus, paymentDisabled }
  const footer = { sid, ...payment, guardRecruitSearch, isPart, onApplyTrial }
  const { showMoves, sheet } = useRecentDynamics()

  // What was cut for want of a membership is whole now.
  useBroadcast(membershipBought, () => store.dynamicLimit > 0 && onRefresh())

  const list = useRef<FlatList<Row>>(null)
  // A ref, as scrolling writes to it many times a second and must not draw the list again.
  const place = useRef({ offset: 0, header: 0 })
  useImperativeHandle(
    ref,
    () => ({
      // With a header of 300, an offset of 900 goes back to where the sticky row meets the top,
      // while an offset of 120 stays, so the header does not jump out of view.
      showFirst: () => {
        const { offset, header } = place.current
        if (offset > header) list.current?.scrollToIndex({ index: 0, animated: false })
      },
      scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: false }),
    }),
    [],
  )

  // The sticky row is there even without talents, so the list is never empty and the tabs stay in
  // reach while the footer tells that nobody was found.
  const rows = useMemo<Row[]>(() => ['sticky', ...recommendList], [recommendList])
  // The sticky row takes index 0, so talents count from `index - 1`. Index 20 is item 19 of page
  // 0, and index 21 is item 20 of page 1.
  const renderRow = useCallback(
    ({ item, index }: ListRenderItemInfo<Row>) =>
      typeof item === 'string' ? (
        sticky
      ) : (
        <Card item={item} page={Math.floor((index - 1) / pageSize)} item_no={index - 1} onShowMoves={showMoves} />
      ),
    [sticky, Card, showMoves],
  )
  // The list is read from the store when a group has been chosen, not when the dialog opened,
  // because pages may have been added or replaced meanwhile.
  const openGroups = (talent: TalentItem) =>
    showTalentGroupDialog(talent, group_name => changeTalent(store.recommendList, talent.uid, { group_name }), {
      offersCorporate: memberLevel === corporate,
      widgetParams: store.getCommonPingData(sid),
    })
  // The order of the props matters: `facts` may replace those above it, while `dataVersion`, `sid`
  // and `talents` come after it and hold. `talents` is a function, so a caller gets the list of
  // that moment.
  return (
    <TalentListProvider
      disableDCChat={!EnterpriseMember(mem_info)}
      fr={source}
      goFastFr={source}
      fastContactFromForDisableDCChat={source}
      openGroups={openGroups}
      pingData={store.getCommonPingData(sid)}
      {...facts}
      dataVersion={store.dataVersion}
      sid={sid}
      talents={() => store.recommendList}
    >
      <Frame isNew={isNew}>
        <ExposureContainer exposureMode="virtualList">
          <KTFlatList
            listRef={list}
            data={rows}
            keyExtractor={keyOf}
            renderItem={renderRow}
            leastHeight={leastHeight}
            isMainScrollView
            stickyHeaderIndices={underHeader}
            onScroll={({ nativeEvent }) => (place.current.offset = nativeEvent.contentOffset.y)}
            scrollEventThrottle={16}
            ListHeaderComponent={
              <View onLayout={({ nativeEvent }) => (place.current.header = nativeEvent.layout.height)}>{header}</View>
            }
            refreshing={pages.refreshing}
            onRefresh={onRefresh}
            onEndReachedThreshold={0.3}
            onEndReached={() => {
              // What has failed waits for a tap.
              if (loadMoreStatus === 'success' && recommendList.length > 0) pages.loadMore()
            }}
            ListFooterComponent={<RecommendFooter store={store} {...footer} />}
          />
        </ExposureContainer>
      </Frame>
      {sheet}
    </TalentListProvider>
  )
})
