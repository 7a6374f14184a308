/*
 * Draws one product of an AI rank as a row that can be tapped: place, icon, name, a line of
 * remarks and its heat. The position in the list, not the rank in the data, decides the look, and
 * the first three get a coloured band and larger parts. A tap is recorded if the tab has a value,
 * then the product's target is opened; without a target the card is disabled.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { formatNumber } from '@/core/util/counts'
import type { AiProduct } from '@/page/content/hot/hotApi'
import { Rank } from '@/page/post/Rank'

interface Props {
  data: AiProduct
  /** From 0. */
  index: number
  /**
   * When given, the target is opened with this id alone in place of the page's context.
   */
  reactId?: string
  /** Names the tab in the record of a tap; 0 for none. */
  tabName?: number | string
}

/**
 * The first styles of a part hold for every card; the named ones, such as top and divided, are
 * laid over them when the prop of that name is true.
 */
const { Card, Band, Place, Product, Words, Name, Line, Heat, Index, Label } = makeParts(tokens => ({
  Card: touchable(
    { paddingHorizontal: 12, backgroundColor: tokens['bg-card'] },
    { top: { paddingTop: 8 }, divided: { borderTopWidth: 0.5, borderColor: tokens['common-border'] } },
  ),
  Band: part(
    AngleGradient,
    { flexDirection: 'row', alignItems: 'center', gap: 8, height: 64 },
    { top: { height: 76, paddingHorizontal: 12, borderRadius: 8, overflow: 'hidden' } },
  ),
  Place: text({ width: 20, fontSize: 13, fontWeight: 'bold', textAlign: 'center', color: tokens['common-primary'] }),
  Product: part(
    Avatar,
    { width: 40, height: 40, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] },
    { top: { width: 48, height: 48 } },
  ),
  Words: view({ flex: 1, gap: 4 }),
  Name: text(
    { fontSize: 15, lineHeight: 20, fontWeight: '500', color: tokens['common-primary'] },
    { top: { fontSize: 16, lineHeight: 22, fontWeight: '600' } },
  ),
  Line: text({ fontSize: 12, lineHeight: 16, color: tokens['common-primary'] }),
  Heat: view({ alignItems: 'center', minWidth: 56 }),
  Index: text(
    { fontFamily: 'Arial', fontSize: 16, lineHeight: 20, fontWeight: 'bold', color: tokens['common-primary'] },
    { top: { fontSize: 18, lineHeight: 22 } },
  ),
  Label: text({ fontSize: 10, lineHeight: 14, color: tokens['common-primary'] }),
}))

// Thin enough for a dark card too.
const bands = [
  ['rgba(251, 92, 71, 0.30)', 'rgba(251, 92, 71, 0.14)', 'rgba(251, 92, 71, 0.05)'],
  ['rgba(255, 143, 31, 0.30)', 'rgba(255, 143, 31, 0.14)', 'rgba(255, 143, 31, 0.05)'],
  ['rgba(240, 171, 0, 0.30)', 'rgba(240, 171, 0, 0.14)', 'rgba(240, 171, 0, 0.05)'],
]
/**
 * For places past the third, where bands has no entry. Those cards give the gradient no locations
 * either.
 */
const plain = ['transparent']
/**
 * With bottomLeft this sets the slant: the strongest colour is at the top right and fades towards
 * the bottom left.
 */
const topRight = { x: 1, y: 0 }
const bottomLeft = { x: 0, y: 1 }

/**
 * Parts that are missing are dropped together with their dot. A review '写得快' with a count of 0
 * gives just '写得快', and with neither the line is empty.
 */
const describe = ({ hot_review, discuss_count }: AiProduct) =>
  [hot_review, discuss_count ? `${formatNumber(discuss_count)}讨论` : ''].filter(Boolean).join(' · ')

/** An AI product in its rank. The first three stand out. */
export function AiHotPostCard({ data, index, reactId, tabName }: Props) {
  const context = usePageContext()
  // The rank is printed as it came, and only from the fourth card on. A hot_index of 0 or '0' is
  // shown as 0; null, undefined and an empty string become '--'.
  const { product_name, icon, hot_index, rank, target } = data
  // Index 0 to 2. The divider starts only at index 4, so the card at index 3, right below the
  // coloured ones, has no line above it.
  const top = index < 3
  // A tabName of 0 skips the record but still opens the target.
  const open = () => {
    if (tabName) trackEvent('ai_hotpost_card_click', { tab_name: tabName })
    openSchemaThrottle(reactId === undefined ? context : { react_id: reactId }, target)
  }
  return (
    <Card top={top} divided={index > 3} activeOpacity={0.9} pressThrottle={500} disabled={!target} onPress={open}>
      <Band
        top={top}
        colors={bands[index] ?? plain}
        locations={top ? [0, index === 2 ? 0.44 : 0.42, 1] : undefined}
        start={topRight}
        end={bottomLeft}
      >
        {top ? <Rank position={index} /> : <Place numberOfLines={1}>{rank}</Place>}
        <Product top={top} uri={icon} shape="square" />
        <Words>
          <Name top={top} numberOfLines={1}>
            {product_name}
          </Name>
          <Line numberOfLines={1}>{describe(data)}</Line>
        </Words>
        <Heat>
          <Index top={top} numberOfLines={1}>
            {String(hot_index ?? '') || '--'}
          </Index>
          <Label>热度指数</Label>
        </Heat>
      </Band>
    </Card>
  )
}
