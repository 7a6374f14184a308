/*
 * Shows in one row how the chosen offer stands with coupons: the discount of the chosen coupon, or
 * else how many can be used. The offer comes from the store and goes both to useCouponList and, on
 * a tap, to the web page, together with the id of the present coupon. The row draws nothing where
 * the phone's shop sells or where there is no coupon to speak of.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useTapOnce } from '@/core/util/useTapOnce'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { serverPaths } from '@/page/member/pay/model/payTypes'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { isSoldInShop } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { useCouponList } from '@/page/member/pay/store/useCouponList'
import { memberColor } from '@/styles/member/memberColor'

const { Row, Label, Value } = makeParts((tokens, isDark) => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 }),
  Label: text({ flex: 1, fontSize: 14, color: tokens['common-primary'] }),
  Value: text({ fontSize: 14, color: isDark ? memberColor.champagne : memberColor.gold }),
}))

/** What coupon the chosen offer has. A web page chooses another. */
export function CouponRow() {
  const { tokens } = useTheme()
  const dispatch = useMemberPayDispatch()
  const select_offer_item = useMemberPay(state => state.select_offer_item)
  const is_google_play = useMemberPay(state => state.is_google_play)
  const count = useMemberPay(({ coupon_list }) => coupon_list.length)
  // An undefined id is what this row takes to mean that no coupon is chosen; it settles both the
  // text at the right and whether the row is drawn.
  const { id, discount = 0 } = useMemberPay(({ select_coupon_info }) => select_coupon_info)
  // Stands ahead of the early return below, so it also runs while the row is hidden, and the order
  // of hooks stays the same.
  useCouponList({ dispatch, select_offer_item, is_google_play })

  const open = useTapOnce(() => {
    const { mem_id, cnt, is_auto_renew } = select_offer_item
    ping(PingType.Click, { source: PingSource.SelectVipCoupon, mem_id, cnt })
    openNodePage(serverPaths.couponPage, { mem_id, cnt, auto_renew: is_auto_renew, coupon_id: id }, { title: '优惠券' })
  })

  const isTaken = useMemberPay(state => !isSoldInShop(state))

  // A chosen coupon keeps the row even when the list is empty. With a count of 0 and no id there
  // is no row; with a count of 0, an id and a discount of 10 it reads a minus sign and the text of
  // 10 yuan.
  if (!isTaken || (count === 0 && id === undefined)) return null
  return (
    <Row onPress={open}>
      <Label>优惠券</Label>
      <Value>{id === undefined ? `${count} 张可用` : `-${yuanText(discount, 0)}`}</Value>
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Row>
  )
}
