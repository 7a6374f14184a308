/*
 * Draws one thing for sale as a radio tile with its title, its price and, where there are any, a
 * struck-out price, a strip of description and a badge. It reads no more than the fields of Priced
 * and hands the whole item back through onChoose, so a caller gets its own type. What is chosen is
 * decided outside and comes in as isChosen.
 */
import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { formatCost } from '@/core/member/formatCost'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { badgeOf, OfferBadge } from '@/page/member/pay/part/OfferBadge'
import { offerCell } from '@/page/member/pay/part/offerCell'
import type { RichDesc } from '@/page/member/piece/RichDesc'
import { renderRichDesc } from '@/page/member/piece/renderRichDesc'
import { memberColor } from '@/styles/member/memberColor'

/**
 * The component is memoised, so a card is left alone only while its item and onChoose keep their
 * identity between renders. memo drops the type parameter; the cast at the end brings it back, so
 * that item and onChoose are checked against the same Item.
 */
interface Props<Item> {
  item: Item
  isChosen: boolean
  /**
   * May be missing: the card can then still be pressed, to no effect.
   */
  onChoose?: (item: Item) => void
  /** The only one on sale takes the whole row. */
  isWide?: boolean
  /** Of an iPhone's shop. */
  inCoins?: boolean
  /** Whether the card says what the offer has: not where that stands below it. */
  hasDesc?: boolean
}

/**
 * The least that an item must fit. cost_ar and is_auto_renew are not read by the card itself, but
 * go to formatCost with the item.
 */
interface Priced {
  title?: string
  cost?: number
  cost_ar?: number
  is_auto_renew?: number
  subscript?: unknown
  tag?: unknown
  promo_subscript?: string
  desc?: RichDesc
}

/**
 * Each part has a base style and named variants, which the component switches on with props of the
 * same name. The strip is 30 high and lies absolutely on the bottom edge, taking no room of its
 * own; striped therefore raises the bottom padding from 12 to 36, which keeps the text 6 clear of
 * it. Change the two together.
 */
const { Tile, Column, Title, Price, Before, Strip, StripText, Light } = makeParts((tokens, isDark) => ({
  Tile: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: offerCell.width,
      minHeight: 116,
      paddingVertical: 12,
      paddingHorizontal: 6,
      borderRadius: 4,
      borderWidth: 1,
      borderColor: tokens['common-border'],
      backgroundColor: tokens['bg-card'],
    },
    {
      chosen: { borderColor: memberColor.champagne, backgroundColor: isDark ? 'rgba(237, 205, 159, 0.12)' : '#FEF7EE' },
      wide: {
        width: '100%',
        minHeight: 110,
        paddingHorizontal: 16,
        borderWidth: 2,
        borderColor: '#FFBE2B',
        backgroundColor: isDark ? 'rgba(255, 190, 43, 0.12)' : '#FFF6DF',
      },
      striped: { paddingBottom: 36 },
    },
  ),
  Column: view(
    { alignItems: 'center', maxWidth: '100%', opacity: 0.9 },
    {
      chosen: { opacity: 1 },
      wide: { flexDirection: 'row', alignSelf: 'stretch', gap: 8 },
    },
  ),
  Title: text(
    { fontSize: 13, lineHeight: 18, textAlign: 'center', color: tokens['common-primary'] },
    {
      wide: { flex: 1, fontSize: 16, lineHeight: 22, textAlign: 'left' },
      chosen: { color: isDark ? memberColor.champagne : memberColor.gold },
    },
  ),
  Price: text(
    {
      marginTop: 6,
      fontFamily: 'DIN-Medium',
      fontSize: 20,
      lineHeight: 26,
      fontWeight: '600',
      letterSpacing: scaleSize(1.52),
      color: isDark ? memberColor.champagne : '#5C3A12',
    },
    {
      chosen: { color: isDark ? memberColor.champagne : memberColor.brown },
      // With its unit it would break into two lines.
      inCoins: { fontSize: 16, letterSpacing: 0 },
      wide: { marginTop: 0, fontSize: 20, letterSpacing: 0 },
    },
  ),
  Before: text({ fontSize: 12, lineHeight: 16, textDecorationLine: 'line-through', color: tokens['common-secondary'] }),
  Strip: view(
    {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      alignItems: 'center',
      justifyContent: 'center',
      height: 30,
      paddingHorizontal: 6,
      borderBottomLeftRadius: 4,
      borderBottomRightRadius: 4,
    },
    {
      chosen: {
        borderBottomLeftRadius: 2,
        borderBottomRightRadius: 2,
        backgroundColor: isDark ? 'rgba(237, 205, 159, 0.2)' : '#FFDF99',
      },
      wide: { alignItems: 'flex-end', paddingHorizontal: 16, backgroundColor: 'transparent' },
    },
  ),
  StripText: text(
    { fontSize: 11, lineHeight: 16, color: isDark ? memberColor.champagne : memberColor.gold },
    { wide: { color: isDark ? memberColor.champagne : '#AD650099' } },
  ),
  Light: text({ color: isDark ? '#FFB999' : '#FF4800' }),
}))

/** One of the things that a sheet sells: a membership or a pack. */
export const OfferItemCard = memo(function OfferItemCard<Item extends Priced>({
  item,
  isChosen,
  onChoose,
  isWide,
  inCoins = false,
  hasDesc = true,
}: Props<Item>) {
  // cost is written struck out only if it is more than the price from formatCost. A cost of 30
  // with a price of 25 shows both; a cost equal to the price, of 0 or missing leaves the price
  // alone.
  const { title, cost, desc } = item
  const price = formatCost(item)
  const badge = badgeOf(item)
  // Falsy where the caller wants no description or there is nothing to draw. The same value
  // decides on the strip and on the padding that makes room for it, so neither comes without the
  // other. Light is passed for a chosen card alone.
  const strip = hasDesc && renderRichDesc(desc, isChosen ? Light : undefined)
  return (
    <Tile
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      chosen={isChosen}
      wide={isWide}
      striped={Boolean(strip)}
      onPress={() => onChoose?.(item)}
    >
      <Column chosen={isChosen} wide={isWide}>
        <Title numberOfLines={1} wide={isWide} chosen={isChosen}>
          {title}
        </Title>
        <Price chosen={isChosen} inCoins={inCoins} wide={isWide}>
          {inCoins ? `${price}栖点` : yuanText(price, 0, '¥')}
        </Price>
        {cost && cost > price ? <Before>{yuanText(cost, 0, '¥')}</Before> : null}
      </Column>
      {strip ? (
        <Strip chosen={isChosen} wide={isWide}>
          <StripText numberOfLines={1} wide={isWide}>
            {strip}
          </StripText>
        </Strip>
      ) : null}
      {badge ? <OfferBadge badge={badge} /> : null}
    </Tile>
  )
}) as <Item extends Priced>(props: Props<Item>) => React.JSX.Element
