/*
 * Lays out offers as a wrapping group of radio tiles, priced in coins or in yuan. The choice isn't
 * kept here: a press dispatches the offer to the iOS pay context, and the tile lights up once the
 * context hands that offer back as the chosen one. Each tile is two nested gradients, the outer
 * one showing as a border through its padding of 2.
 */
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { formatCost } from '@/core/member/formatCost'
import { iosPayConfig } from '@/page/member/ios/iosPayConfig'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import type { EquityItem, Offer } from '@/page/member/pay/model/Offer'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  offers: readonly (Offer | EquityItem)[]
  /** Prices are in coins. */
  isInCoins?: boolean
}

const { Row, Press, Edge, Ground, Title, Price, Coin } = makeParts(() => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
  Press: touchable({ flexGrow: 1, flexBasis: '30%' }),
  Edge: part(AngleGradient, { flexGrow: 1, padding: 2, borderRadius: 8 }),
  Ground: part(AngleGradient, {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 84,
    padding: 8,
    borderRadius: 6,
  }),
  Title: text({ fontSize: 13, lineHeight: 18, textAlign: 'center', color: memberColor.gold }),
  Price: text({ marginTop: 4, fontSize: 18, lineHeight: 24, fontWeight: '600', color: memberColor.brown }),
  Coin: netImage({ width: 26, height: 18, marginBottom: 4 }),
}))

/** What can be bought in the phone's shop. The chosen one is golden. */
export function OfferTiles({ offers, isInCoins = false }: Props) {
  // Without a provider `dispatch` is undefined, and a press then does nothing.
  const { dispatch, ios_select_offer_item } = useIOSPay()
  const { isDark, tokens } = useTheme()
  // A single colour in a list, because the gradient parts take their colours as an array; edge and
  // ground share it, so a dim tile shows no border.
  const dim = [tokens['tag-gray-bg']]
  // The coin pictures repeat when there are more offers than icons: with 3 icons, the tile at
  // place 4 would take icon 4 % 3 = 1.
  const { linear_gradient_colors: colors, linear_gradient_start, linear_gradient_end, icon } = iosPayConfig
  return (
    <Row accessibilityRole="radiogroup">
      {offers.map((offer, place) => {
        // Compared by identity, so the chosen offer must be the very object in `offers`; an equal
        // copy would light no tile.
        const isChosen = offer === ios_select_offer_item
        // The config is keyed by the words `true` and `false`, hence the template strings. A
        // chosen tile reads `true` for its ground and `border_true` for its edge.
        const line = { start: linear_gradient_start[`${isChosen}`], end: linear_gradient_end[`${isChosen}`] }
        const price = formatCost(offer)
        // Cream would outshine the chosen one in the dark.
        const isDim = isDark && !isChosen
        // Undefined leaves the gold and brown of the parts in force; only dim tiles override them.
        const ink = isDim ? { color: memberColor.champagne } : undefined
        return (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same words
            key={`${place} ${offer.title}`}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            onPress={() => dispatch?.({ type: 'set-ios-select-offer', payload: { value: offer } })}
          >
            <Edge colors={isDim ? dim : colors[`border_${isChosen}`]} {...line}>
              <Ground colors={isDim ? dim : colors[`${isChosen}`]} {...line}>
                {isInCoins ? <Coin source={{ uri: icon[place % icon.length] }} resizeMode="contain" /> : null}
                <Title numberOfLines={2} style={ink}>
                  {offer.title}
                </Title>
                <Price style={ink}>{isInCoins ? `${price}栖点` : yuanText(price, 0)}</Price>
              </Ground>
            </Edge>
          </Press>
        )
      })}
    </Row>
  )
}
