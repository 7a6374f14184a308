import { memo } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { formatCost } from '@/core/member/formatCost'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { memberColor } from '@/styles/member/memberColor'

interface Props<Item> {
  item: Item
  isChosen: boolean
  onChoose: (item: Item) => void
}

interface Priced {
  title?: string
  cost?: number
  cost_ar?: number
  is_auto_renew?: number
  promo_subscript?: string
}

const { Tile, Title, Price, Before, Tag, TagText } = makeParts((tokens, isDark) => ({
  Tile: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 108,
      minHeight: 116,
      paddingVertical: 12,
      paddingHorizontal: 6,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: tokens['common-border'],
      backgroundColor: tokens['bg-card'],
    },
    {
      chosen: { borderColor: memberColor.champagne, backgroundColor: isDark ? 'rgba(237, 205, 159, 0.12)' : '#FEF7EE' },
    },
  ),
  Title: text({ fontSize: 13, lineHeight: 18, textAlign: 'center', color: tokens['common-primary'] }),
  Price: text({
    marginTop: 6,
    fontSize: 20,
    lineHeight: 26,
    fontWeight: '600',
    color: isDark ? memberColor.champagne : memberColor.brown,
  }),
  Before: text({ fontSize: 12, lineHeight: 16, textDecorationLine: 'line-through', color: tokens['common-secondary'] }),
  Tag: view({
    position: 'absolute',
    top: -1,
    left: -1,
    paddingHorizontal: 6,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: memberColor.champagne,
  }),
  TagText: text({ fontSize: 11, lineHeight: 16, color: memberColor.brown }),
}))

/** One of the things that a sheet sells: a membership or a pack. */
export const OfferItemCard = memo(function OfferItemCard<Item extends Priced>({
  item,
  isChosen,
  onChoose,
}: Props<Item>) {
  const { title, cost, promo_subscript } = item
  const price = formatCost(item)
  return (
    <Tile
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      chosen={isChosen}
      onPress={() => onChoose(item)}
    >
      {promo_subscript ? (
        <Tag>
          <TagText>{promo_subscript}</TagText>
        </Tag>
      ) : null}
      <Title numberOfLines={2}>{title}</Title>
      <Price>{yuanText(price, 0)}</Price>
      {cost && cost > price ? <Before>{yuanText(cost, 0)}</Before> : null}
    </Tile>
  )
}) as <Item extends Priced>(props: Props<Item>) => React.JSX.Element
