/*
 * Shows the offers of the membership card in front in a sheet, with the words of the chosen offer
 * below and the buy button in the footer. Card and choice come from the shared pay context, so the
 * tiles, the description and the button speak of the same offer. The component is an observer,
 * which lets it lock the tiles as soon as a purchase under the card's key begins.
 */
import { observer } from 'mobx-react-lite'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { IosPurchaseNotice } from '@/page/member/ios/IosPurchaseNotice'
import { OfferTiles } from '@/page/member/ios/OfferTiles'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { keyOfMembership } from '@/page/member/page/centre/CenterBuyButton'
import CentreFooter from '@/page/member/page/centre/Footer'
import { isBeingBought } from '@/page/member/pay/buyMembership'
import { DescParts } from '@/page/member/piece/DescParts'
import { renderRichDesc } from '@/page/member/piece/renderRichDesc'

interface Props {
  visible: boolean
  onClose: () => void
}

const { Scroll, Choices, Words } = makeParts(() => ({
  Scroll: scrollView({ flexGrow: 0, flexShrink: 1, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 }),
  // Those without words leave the others where they are.
  Words: view({ minHeight: 31 }),
  Choices: view({}, { locked: { pointerEvents: 'none' } }),
}))

/** For how long the membership in front can be had. While one is on its way no other can be chosen. */
export const CardOffersSheet = observer(function CardOffersSheet({ visible, onClose }: Props) {
  const { ios_select_mem_info: card = {}, ios_select_offer_item: chosen } = useIOSPay()
  // Compares with the card in front when the purchase ends, not when it began. If kind 5 was
  // bought and kind 11 is in front by then, the sheet stays open.
  const finish = useEffectEvent((mem_id?: number) => {
    if (mem_id === card.mem_id) onClose()
  })
  return (
    <PopupModal
      visible={visible}
      title={card.mem_card?.name}
      showTitleLine={false}
      onClose={onClose}
      footer={<CentreFooter onBought={finish} />}
    >
      <Scroll>
        <Choices locked={isBeingBought(keyOfMembership(card.mem_id))}>
          <OfferTiles offers={card.offer ?? []} />
        </Choices>
        <Words>
          <DescParts.Desc2>{renderRichDesc(chosen?.desc)}</DescParts.Desc2>
        </Words>
        <IosPurchaseNotice style={flush} />
      </Scroll>
    </PopupModal>
  )
})

/**
 * Stands below the component but is read only when it renders, after the module has loaded. Being
 * outside, it stays the same object from render to render.
 */
const flush = { paddingHorizontal: 0 }
