/*
 * Shows the gift ranking, with the first three members drawn in the head and the rest as rows
 * below. One paged list feeds the head, the rows and the foot button. A tap on a member goes
 * through `open` to that member's page, and a tap to give goes through `giveTo`, which also
 * decides whether giving is offered. When `giftsChanged` is broadcast the list is refreshed, so
 * the counts follow a gift that was just given.
 */
import { useCallback, useEffect, useState } from 'react'
import { Animated, type ListRenderItemInfo } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { Button } from '@/components/button/Button'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { KTTrack } from '@/core/bridge/KTTrack'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useTapOnce } from '@/core/util/useTapOnce'
import { GiftRankingHead } from '@/page/growth/gift/GiftRankingHead'
import { GiftRankRow } from '@/page/growth/gift/GiftRankRow'
import { fetchRanking, type RankedMember } from '@/page/growth/gift/giftApi'
import { giftsChanged } from '@/page/growth/gift/giftsChanged'
import { memberTarget } from '@/page/growth/gift/memberTarget'
import { canGiveGifts, openMemberGifts } from '@/page/growth/openMemberGifts'

const { List, Foot } = makeParts(tokens => ({
  List: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Foot: view({ paddingTop: 12, paddingHorizontal: 16, paddingBottom: 28, backgroundColor: tokens['bg-card'] }),
}))

/**
 * A member may come without an id, and then the name has to tell the rows apart.
 */
const keyOf = ({ id, name }: RankedMember) => String(id ?? name)
/**
 * How many members stand in the head. The slices and the rank of the rows both count from it, so
 * they cannot drift apart.
 */
const onPodium = 3

/** Who has got the most gifts. */
export default function GiftRankingPage() {
  const page = usePageContext()
  const { u } = page.auth_info
  const ranking = usePagedList({ fetcher: fetchRanking })
  const { list: listData, extra: headerInfo, status } = ranking
  useBroadcast(giftsChanged, ranking.refresh)
  useEffect(() => KTTrack.trackEvent('gift_ranking_list.main.main.show', {}), [])

  // Partial, because the head opens the member himself with nothing but an id. Without an id the
  // target is an empty string.
  const open = useCallback(
    ({ id, trackable_token }: Partial<RankedMember>) =>
      openSchemaThrottle(page, memberTarget({ uid: id, trackable_token }, u)),
    [page, u],
  )
  const give = useTapOnce((to?: RankedMember['id']) => openMemberGifts({ react_id: page.react_id, from: u, to }))
  // Gives a handler, or undefined where no gift can be given: to a member without an id, to the
  // member himself, or on a host that cannot give. The foot is left out on undefined.
  const giveTo = ({ id }: RankedMember) =>
    id === undefined || isSameId(id, u) || !canGiveGifts() ? undefined : () => give(id)

  // Made once and kept in state: a new value on a later render would cut the title bar off from
  // the scrolling that the handler below writes into it.
  const [scrollY] = useState(() => new Animated.Value(0))
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: false }),
  )
  // The rows start after the podium, so index 0 gets rank 0 + 3 + 1 = 4.
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<RankedMember>) => (
      <GiftRankRow member={item} rank={index + onPodium + 1} onPress={() => open(item)} />
    ),
    [open],
  )
  const [first] = listData
  const giveFirst = first && giveTo(first)
  // The list gets the paging state of the whole ranking but only the members from the fourth on.
  // The head gets members on success or empty and undefined otherwise, so a ranking still loading
  // differs from one where nobody stands.
  return (
    <Page showTitleBar={false}>
      <List>
        <PagedFlatList
          pages={{ ...ranking, list: listData.slice(onPodium) }}
          keyExtractor={keyOf}
          rowKey={({ name }, index) => `${index}-${name}`}
          renderItem={renderItem}
          onEndReachedThreshold={0.2}
          onScroll={onScroll}
          scrollEventThrottle={16}
          emptyText="更多名次，等你来送"
          ListHeaderComponent={
            <GiftRankingHead
              headerInfo={headerInfo}
              onOpenSelf={() => open({ id: u })}
              members={status === 'success' || status === 'empty' ? listData.slice(0, onPodium) : undefined}
              onOpen={open}
              giveTo={giveTo}
            />
          }
        />
      </List>
      {status === 'success' && giveFirst ? (
        <Foot>
          <Button type="button_xl_block_blue_round" onClick={giveFirst}>
            {`送礼给榜首${first.name}`}
          </Button>
        </Foot>
      ) : null}
      <AnimatedTitleBar animateScrollY={scrollY} title="礼物" scrollTitle="礼物" dark />
    </Page>
  )
}
