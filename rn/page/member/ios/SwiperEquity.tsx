/*
 * Shows the benefits of a membership in one of two layouts: a snapping row of tiles, or pages of
 * small icons. `SwiperEquity` takes the list and the layout from the single pay info in the
 * context, while the two layouts are exported and take any list as a prop.
 */
import { chunk } from 'es-toolkit'
import { Carousel } from '@/components/carousel/Carousel'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import type { Benefit } from '@/page/member/ios/VipCard'
import { VipCenterCard } from '@/page/member/ios/VipCenterCard'

interface Props {
  equity: readonly Benefit[]
}

const { Tile, Page, Cell, Icon, Name, Prompt } = makeParts((tokens, isDark) => ({
  Tile: view({
    alignItems: 'center',
    padding: 16,
    borderRadius: 12,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FCF6ED',
  }),
  Page: view({ flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8 }),
  Cell: view({ alignItems: 'center', width: '25%', height: 92, paddingHorizontal: 4 }),
  Icon: netImage({ width: 40, height: 40 }),
  Name: text({ marginTop: 8, fontSize: 13, lineHeight: 18, textAlign: 'center', color: tokens['common-primary'] }),
  Prompt: text({ marginTop: 2, fontSize: 12, lineHeight: 17, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/**
 * The place is part of the key, so benefits with equal or missing names don't clash.
 */
const keyOf = ({ name }: Benefit, place: number) => `${place} ${name}`
/**
 * `||` rather than `??`: an empty address falls back to the grey picture too.
 */
const iconOf = ({ icon_v2, icon_gray_v2 }: Benefit) => ({ uri: icon_v2 || icon_gray_v2 })

const renderTile = (benefit: Benefit) => (
  <Tile>
    <Icon source={iconOf(benefit)} />
    <Name numberOfLines={1}>{benefit.name}</Name>
    <Prompt numberOfLines={1}>{benefit.price_prompt}</Prompt>
  </Tile>
)

/** A card for each benefit. */
export const SwiperEquityType1 = ({ equity }: Props) => (
  <SnapCarousel data={equity} itemWidth={132} keyExtractor={keyOf} renderItem={renderTile} />
)

/**
 * Tied to the cell width of 25% and to the 8 that decides on pagination, so these change together.
 * Four benefits fill one row, 92 + 20 = 112 high; five need two rows, 2 × 92 + 20 = 204. Nine are
 * cut into pages of 8 and 1, and the pagination appears.
 */
const inOneRow = 4

/** Two rows of small icons to a page. */
export const SwiperEquityType2 = ({ equity }: Props) => (
  <Carousel loop={false} style={{ height: equity.length > inOneRow ? 204 : 112 }} showsPagination={equity.length > 8}>
    {chunk(equity, 2 * inOneRow).map((page, at) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
      <Page key={at}>
        {page.map((benefit, place) => (
          <Cell key={keyOf(benefit, place)}>
            <Icon source={iconOf(benefit)} />
            <Name numberOfLines={1}>{benefit.name}</Name>
          </Cell>
        ))}
      </Page>
    ))}
  </Carousel>
)

/** What the membership that a page sells is good for. */
export function SwiperEquity() {
  // Only a `swiper_type` of 2 gives the pages; a missing or other number gives the tiles. Without
  // benefits, or before they load, no empty card is left behind.
  const { swiper_type, equity = [] } = useIOSPay().single_pay_info ?? {}
  if (equity.length === 0) return null
  return (
    <VipCenterCard clearCardPadding cardStyle={frame}>
      {swiper_type === 2 ? <SwiperEquityType2 equity={equity} /> : <SwiperEquityType1 equity={equity} />}
    </VipCenterCard>
  )
}

/**
 * The card's own padding is cleared, so this restores it above and below only and lets the
 * carousel reach the side edges.
 */
const frame = { marginTop: 12, paddingVertical: 16, overflow: 'hidden' } as const
