/*
 * Shows the gifts on sale in a grid and, below it, a bar to set the number and buy. `useGiftMall`
 * brings the gifts, balance and wallet and carries out the purchase; the page itself keeps only
 * which gift is chosen, how many, and how far it is scrolled. While `isBuying` is true, neither
 * gift nor count can be changed, so the bar goes on showing what is being bought. The scroll
 * position drives the title bar.
 */
import { useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions } from 'react-native'
import { AnimatedTitleBar } from '@/components/bar/AnimatedTitleBar'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { Button } from '@/components/button/Button'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { CountStepper } from '@/page/growth/gift/CountStepper'
import { GiftMallHead } from '@/page/growth/gift/GiftMallHead'
import type { MallGift } from '@/page/growth/gift/giftApi'
import { useGiftMall } from '@/page/growth/gift/useGiftMall'

/**
 * `Cell` has a transparent border when it is not chosen, so choosing one changes the colour and
 * moves nothing. The side padding and gap of `Cells` are part of the sum for the cell width and
 * must change together with it.
 */
const { Cells, Cell, Picture, Name, Price, Foot, Total, Sum, Words } = makeParts(tokens => ({
  Cells: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 24 }),
  Cell: touchable(
    {
      alignItems: 'center',
      paddingVertical: 14,
      paddingHorizontal: 4,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: 'transparent',
      backgroundColor: tokens['bg-card'],
    },
    { active: { borderColor: tokens['common-main'] } },
  ),
  Picture: netImage({ width: 56, height: 56, borderRadius: 8 }),
  Name: text({ marginTop: 8, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Price: text({ marginTop: 2, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Foot: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    paddingBottom: 28,
    backgroundColor: tokens['bg-card'],
  }),
  Words: view({ flex: 1 }),
  Total: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Sum: text({ fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] }),
}))

/**
 * The most pieces in one purchase. At a price of 20 coins the total shown can reach 1980.
 */
const mostPieces = 99
/**
 * Leaves room for the title bar drawn over the page, and 12 more.
 */
const belowBar = { paddingTop: BAR_HEIGHT + 12 }

/** Sells gifts for coins. They go into the member's bag. */
export default function GiftMallPage() {
  // Three cells fit in a row after 48 is taken off: two side paddings of 16 and two gaps of 8. A
  // width of 412 leaves 364, so each cell is 121 wide.
  const { width } = useWindowDimensions()
  const { mall, balance, wallet, isBuying, buy } = useGiftMall()
  // Empty until the gifts are loaded, which also keeps the bar at the bottom away.
  const { gifts = [] } = mall.data ?? {}
  const [chosenId, setChosenId] = useState<MallGift['id']>()
  const [count, setCount] = useState(1)
  // Looked up anew at each render, so price and name come from the latest list. Before any choice,
  // or when the chosen gift has left the list, the first gift counts as chosen. With an empty list
  // there is none.
  const chosen = gifts.find(({ id }) => id === chosenId) ?? gifts[0]
  // A new choice starts again from one: five pieces of one gift do not become five of the next.
  const choose = ({ id }: MallGift) => {
    if (isBuying) return
    setChosenId(id)
    setCount(1)
  }

  // Made once and kept for the life of the page. A new value at each render would start from 0 and
  // lose the link between scrolling and title bar.
  const [scrollY] = useState(() => new Animated.Value(0))
  // Kept for the same reason. The native driver needs an animated component to attach to, hence
  // `Animated.ScrollView`.
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: true }),
  )
  return (
    <Page showTitleBar={false}>
      <Animated.ScrollView
        style={styles.all}
        contentContainerStyle={belowBar}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        <GiftMallHead balance={balance} wallet={wallet} />
        <RecordLoader record={mall} wrapperStyle={styles.high}>
          {() =>
            gifts.length === 0 ? (
              <BlockLoader status="empty" emptyText="礼物正在路上，晚点再来看看" wrapperStyle={styles.high} />
            ) : (
              <Cells accessibilityRole="radiogroup" accessibilityLabel="礼物">
                {gifts.map(gift => (
                  <Cell
                    key={gift.id}
                    accessibilityRole="radio"
                    accessibilityState={{ checked: gift === chosen }}
                    active={gift === chosen}
                    // An exact third may be a hair too wide on the device, and the last one falls out of the row.
                    style={{ width: Math.floor((width - 48) / 3) }}
                    onPress={() => choose(gift)}
                  >
                    <Picture source={{ uri: gift.icon }} />
                    <Name numberOfLines={1}>{gift.name}</Name>
                    <Price>{`${gift.kel_dian ?? 0} 栖点`}</Price>
                  </Cell>
                ))}
              </Cells>
            )
          }
        </RecordLoader>
      </Animated.ScrollView>
      {chosen ? (
        <Foot>
          <Words>
            <Total numberOfLines={1}>{chosen.name}</Total>
            <Sum>{`共 ${(chosen.kel_dian ?? 0) * count} 栖点`}</Sum>
          </Words>
          <CountStepper count={count} most={mostPieces} onChange={next => !isBuying && setCount(next)} />
          <Button type="button_l_exact_blue_round" sending={isBuying} onClick={() => buy(chosen, count)}>
            购买
          </Button>
        </Foot>
      ) : null}
      <AnimatedTitleBar animateScrollY={scrollY} title="礼物商城" scrollTitle="礼物商城" />
    </Page>
  )
}

/**
 * The loader and the empty notice share one least height, so the page does not jump between them.
 */
const styles = StyleSheet.create({ all: { flex: 1 }, high: { minHeight: 320 } })
