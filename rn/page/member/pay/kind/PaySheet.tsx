import { type ReactNode, useState } from 'react'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { usePayModal } from '@/page/member/pay/kind/usePayModal'
import { BuyButton } from '@/page/member/pay/part/BuyButton'
import { MemberAgreementCheck } from '@/page/member/pay/part/MemberAgreementCheck'
import { OfferPriceLine } from '@/page/member/pay/part/OfferPriceLine'

interface Props extends KindProps {
  title: string
  /** Puts what this sheet sells into the store of its page. */
  sell: () => void
  children: ReactNode
}

const { Scroll, Subtitle, Choices, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flexGrow: 0, flexShrink: 1, paddingHorizontal: 16 }),
  Subtitle: text({ marginBottom: 12, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Choices: view({}, { locked: { pointerEvents: 'none' } }),
  Foot: view({ paddingHorizontal: 16, paddingTop: 8 }),
}))

/** What all pay sheets have: the choices, their price, the button and what the member agrees to. */
export function PaySheet({ title, sell, children, ...props }: Props) {
  const { subtitle, modal_id, status, reload, onPaySuccess, onDismiss } = props
  const { visible, close, hide } = usePayModal(props, sell)
  const [isBusy, setBusy] = useState(false)
  // What seemed to have failed may be confirmed later.
  useBroadcast(membershipBought, () => visible && hide())
  const leave = () => {
    hide()
    onPaySuccess?.()
  }
  return (
    <PopupModal
      visible={visible}
      title={title}
      showTitleLine={false}
      onClose={close}
      onDismiss={onDismiss}
      footer={
        status === 'success' ? (
          <Foot>
            <OfferPriceLine />
            <BuyButton modal_id={modal_id} onPaySuccess={leave} onBusy={setBusy} />
            <MemberAgreementCheck />
          </Foot>
        ) : null
      }
    >
      {status === 'success' ? (
        <Scroll>
          {subtitle ? <Subtitle>{subtitle}</Subtitle> : null}
          <Choices locked={isBusy}>{children}</Choices>
        </Scroll>
      ) : (
        <BlockLoader status={status} onErrorClick={reload} wrapperStyle={asHigh} />
      )}
    </PopupModal>
  )
}

// As the choices will be.
const asHigh = { minHeight: 400 }
