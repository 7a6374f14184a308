/*
 * Draws a business membership card in two states, switched by `has_discount`. Without a discount a
 * press opens the modal in which one is won; with one, the foot counts down to `expire_time` and a
 * press calls `changeVisible(true)`. When the countdown ends, the details are loaded anew through
 * the pay context, once for each end time, even if several cards show the same one.
 */
import { useEffect, useRef, useState } from 'react'
import { MemId } from '@/components/member/MemId'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { forRun } from '@/core/storage/runMemory'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import type { VipCard } from '@/page/member/ios/VipCard'
import type { Offer } from '@/page/member/pay/model/Offer'
import { UpgradeBusinessVipCardModal } from '@/page/member/upsell/UpgradeBusinessVipCardModal'
import { useDiscountCountdown } from '@/page/member/upsell/useDiscountCountdown'
import { memberColor } from '@/styles/member/memberColor'

interface Props {
  mem_card?: VipCard['mem_card']
  /** Opens what the page sells in. */
  changeVisible?: (isVisible: boolean) => void
  /** What that sells instead, until the page has loaded anew. */
  setOfferList?: (offers: Offer[]) => void
}

const { Card, Picture, Foot, Tip, Face, FaceText } = makeParts(() => ({
  Card: touchable({ aspectRatio: 690 / 240, borderRadius: 8, overflow: 'hidden', backgroundColor: memberColor.cream }),
  Picture: netImage({ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }),
  Foot: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 'auto',
    padding: 10,
  }),
  Tip: text({
    flexShrink: 1,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: '#fff',
    backgroundColor: 'rgba(87, 51, 0, 0.72)',
  }),
  Face: view({ paddingHorizontal: 14, borderRadius: 14, backgroundColor: memberColor.champagne }),
  FaceText: text({ fontSize: 13, lineHeight: 28, fontWeight: '600', color: memberColor.brown }),
}))

/** Ends for which all was asked anew: with a phone whose clock is fast it would never stop. */
const handled = forRun(() => new Set<number>())

/** A discount for business members that can be won, or was. */
export default function UpgradeBusinessVipCard({ mem_card = {}, changeVisible, setOfferList }: Props) {
  const { STATIC = {}, initVipCenterDetail } = useIOSPay()
  const { has_discount, expire_time, lottery_price, card_price, mem_id } = mem_card
  // Undefined without a discount, and then the countdown does not run. A discount whose
  // `expire_time` is missing or no number gets 0, which the hook still takes for an end.
  const end = has_discount ? Number(expire_time) || 0 : undefined
  const [isWinning, setWinning] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // A reload that still waits is dropped when the card unmounts.
  useEffect(() => () => clearTimeout(timer.current), [])

  const left = useDiscountCountdown(end, () => {
    // Cards with the same end each run a countdown. The first to finish notes the end, and the
    // others find it and return. It is noted before the timer starts, as another card may finish
    // within that second.
    if (end === undefined || handled().has(end)) return
    handled().add(end)
    timer.current = setTimeout(() => initVipCenterDetail?.(), 1000)
  })
  // A price of 0 counts as missing: `lottery_price` 0 and `card_price` 550 give `Card550`. A
  // discount price without a picture falls back to `Card550`, while a missing `Old` picture leaves
  // the plain cream card.
  const picture = has_discount
    ? (STATIC[`Card${lottery_price || card_price || 340}`] ?? STATIC.Card550)
    : STATIC[`Old${mem_id || MemId.Business}`]
  return (
    <>
      <Card onPress={() => (has_discount ? changeVisible?.(true) : setWinning(true))}>
        {picture ? <Picture source={{ uri: picture }} /> : null}
        <Foot>
          <Tip numberOfLines={1}>{has_discount ? `折扣价于${left.string}后失效` : '恭喜你被福利砸中'}</Tip>
          <Face>
            <FaceText>{has_discount ? '立即升级' : '查看折扣'}</FaceText>
          </Face>
        </Foot>
      </Card>
      <UpgradeBusinessVipCardModal
        visible={isWinning}
        mem_card={mem_card}
        changeVisible={setWinning}
        showBuyModal={() => changeVisible?.(true)}
        setOfferList={setOfferList}
      />
    </>
  )
}
