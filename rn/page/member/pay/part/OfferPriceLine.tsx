/*
 * Writes the price of the thing in front and, if a coupon lowers it, the price without the coupon
 * struck out beside it. pricesOf packs both into one string with a space between, and the
 * component splits them again. As the selector gives a string, equal prices compare as equal,
 * which a new array would not.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { formatCost } from '@/core/member/formatCost'
import { yuanText } from '@/page/member/pay/model/yuanText'
import {
  costsCoins,
  isSoldInShop,
  itemInFront,
  type MemberPayState,
  priceInFront,
} from '@/page/member/pay/store/MemberPayState'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'
import { memberColor } from '@/styles/member/memberColor'

const { Row, Price, Before } = makeParts((tokens, isDark) => ({
  Row: view({
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: 6,
    minHeight: 32,
    marginBottom: 8,
  }),
  Price: text({
    fontSize: 24,
    lineHeight: 32,
    fontWeight: '600',
    color: isDark ? memberColor.champagne : memberColor.brown,
  }),
  Before: text({
    fontSize: 13,
    textDecorationLine: 'line-through',
    color: isDark ? tokens['common-tertiary'] : '#999',
  }),
}))

/** What is in front costs, and what it would cost without the coupon. */
function pricesOf(state: MemberPayState) {
  const price = priceInFront(state)
  // Splitting '' gives one empty text, so the row keeps its height while there is no price.
  if (price === undefined) return ''
  const whole = formatCost(itemInFront(state))
  // Returns before coupons are looked at, so a price in coins has no second one.
  if (costsCoins(state)) return `${whole}栖点`
  const isEquity = state.pay_offer_type === 'equity'
  // An empty select_coupon_info means no coupon. Packs of a right are left out, even if a coupon
  // is still selected for an offer.
  const hasCoupon = !isEquity && Object.keys(state.select_coupon_info).length > 0 && !isSoldInShop(state)
  // With a price of 20 and a whole of 25, the text of 20 comes first and that of 25 is struck out.
  // The space parts the two, so yuanText must not write one itself.
  return hasCoupon ? `${yuanText(price, 2)} ${yuanText(whole, 0)}` : yuanText(whole, 1)
}

/** The price beside the buy button. */
export function OfferPriceLine() {
  const [price, before] = useMemberPay(pricesOf).split(' ')
  return (
    <Row>
      <Price>{price}</Price>
      {before ? <Before>{before}</Before> : null}
    </Row>
  )
}
