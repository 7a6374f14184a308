import { useState } from 'react'
import { MemId, MemName } from '@/components/member/MemId'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { usePayModal } from '@/page/member/pay/kind/usePayModal'
import { BuyButton } from '@/page/member/pay/part/BuyButton'
import { CouponRow } from '@/page/member/pay/part/CouponRow'
import { MemberAgreementCheck } from '@/page/member/pay/part/MemberAgreementCheck'
import { OfferList } from '@/page/member/pay/part/OfferList'
import { OfferPriceLine } from '@/page/member/pay/part/OfferPriceLine'
import { PayMethodSection } from '@/page/member/pay/part/PayMethodSection'
import { SelectedOfferDesc } from '@/page/member/pay/part/SelectedOfferDesc'
import { useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

const { Scroll, Subtitle, Choices, Methods, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flexGrow: 0, flexShrink: 1, paddingHorizontal: 16 }),
  Subtitle: text({ marginBottom: 12, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Choices: view({}, { locked: { pointerEvents: 'none' } }),
  Methods: view({ marginVertical: 8 }),
  Foot: view({ paddingHorizontal: 16, paddingTop: 8 }),
}))

/** Sells the memberships of one kind. */
export default function PackageModal(props: KindProps) {
  const { mem_id = MemId.Business, subtitle, modal_id, status, reload, onPaySuccess, onDismiss } = props
  const dispatch = useMemberPayDispatch()
  const { visible, close, hide } = usePayModal(props, () => {
    dispatch({ type: 'SetPayOfferType', payload: '' })
    dispatch({ type: 'SetMemId', payload: mem_id })
  })
  const [isBusy, setBusy] = useState(false)
  const leave = () => {
    hide()
    onPaySuccess?.()
  }
  return (
    <PopupModal
      visible={visible}
      title={`开通${MemName[mem_id as MemId] ?? '会员'}`}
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
          <Choices locked={isBusy}>
            <OfferList />
            <SelectedOfferDesc />
            <Methods>
              <CouponRow />
              <PayMethodSection />
            </Methods>
          </Choices>
        </Scroll>
      ) : (
        <BlockLoader status={status} onErrorClick={reload} wrapperStyle={asHigh} />
      )}
    </PopupModal>
  )
}

// As the offers will be.
const asHigh = { minHeight: 400 }
