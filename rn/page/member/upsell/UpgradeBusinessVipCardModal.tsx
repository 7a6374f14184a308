/*
 * Shows the sheet for a discount just won and leads from there to the purchase. Mounting calls
 * `sendWonTheLotteryUser`, whose answer is the end time for the countdown. On OK the sheet closes,
 * the member's cards are fetched, the offers of the matching card go to `setOfferList`, and
 * `showBuyModal` opens the purchase.
 */
import { useEffect, useState } from 'react'
import { MemId } from '@/components/member/MemId'
import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { showProgressWhenSlow } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { isSameId } from '@/core/util/isSameId'
import { sendWonTheLotteryUser } from '@/page/member/activity/wheel'
import { getMemberInfoIosV2 } from '@/page/member/ios/iosLoaders'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import type { VipCard } from '@/page/member/ios/VipCard'
import type { Offer } from '@/page/member/pay/model/Offer'
import { DiscountCountdownRow } from '@/page/member/upsell/DiscountCountdownRow'

interface Props {
  visible: boolean
  mem_card?: VipCard['mem_card']
  changeVisible: (isVisible: boolean) => void
  /** Opens what the page sells in. */
  showBuyModal: () => void
  setOfferList?: (offers: Offer[]) => void
}

const { Picture } = makeParts(() => ({
  Picture: netImage({ width: '100%', aspectRatio: 690 / 240, marginBottom: 16, borderRadius: 8 }),
}))

/** The member has won a discount, for a short while. */
export const UpgradeBusinessVipCardModal = ({ visible, ...props }: Props) =>
  visible ? <WonDiscount {...props} /> : null

/**
 * Mounted only while visible, so each opening asks for the end time again and starts without a
 * countdown.
 */
function WonDiscount({ mem_card = {}, changeVisible, showBuyModal, setOfferList }: Omit<Props, 'visible'>) {
  const { STATIC = {}, initVipCenterDetail } = useIOSPay()
  const [end, setEnd] = useState<number>()
  useEffect(() => {
    sendWonTheLotteryUser().then(setEnd)
  }, [])

  const { mem_id, lottery_price, card_price } = mem_card
  const hide = () => changeVisible(false)
  /** Nobody is shown a price that the server does not have. */
  const { send } = useSending(async () => {
    const { mem_info = [] } = await showProgressWhenSlow(getMemberInfoIosV2())
    const card = mem_info.find(card => isSameId(card.mem_id, mem_id || MemId.Business))
    // A card that is not found and one with an empty offer list end alike: a toast, with the old
    // offers kept and the purchase not opened.
    if (!card?.offer?.length) return toast('折扣加载失败，请稍后重试')
    // The offers go first, so that the purchase opens with the discounted prices.
    setOfferList?.(card.offer)
    initVipCenterDetail?.()
    showBuyModal()
  })
  const picture = STATIC[`Card${lottery_price || card_price || 340}`] ?? STATIC.Card550
  return (
    <OfferSheet
      title="恭喜你获得限时折扣"
      words="现在升级商务会员，享受专属折扣价"
      picture={picture ? <Picture source={{ uri: picture }} /> : undefined}
      okText="立即升级"
      onOk={() => {
        // Hiding unmounts this component, as the parent sets `visible` to false; `send` goes on
        // with the callbacks it already holds.
        hide()
        void send()
      }}
      onClose={hide}
    >
      {end === undefined ? null : <DiscountCountdownRow expire_time={end} onHide={hide} />}
    </OfferSheet>
  )
}
