import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { equityBought } from '@/core/events/equityBought'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PayFoot } from '@/page/member/pay/kind/PayFoot'
import { usePayModal } from '@/page/member/pay/kind/usePayModal'
import { priceInFront } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'

interface Props extends KindProps, Pick<React.ComponentProps<typeof PopupModal>, 'maskStyle' | 'panelStyle'> {
  title: string
  /** Puts what this sheet sells into the store of its page. */
  sell: () => void
  children: ReactNode
  /** Stands above the choices, also where there are none. */
  tabs?: ReactNode
  /** Closes the sheet in a way of its own, and then runs `hide`. */
  leave?: (hide: () => void) => void
  /** What it sells is no longer offered: it closes, but not under a purchase. */
  isOver?: boolean
  /** As large as the sheet. */
  frameRef?: Ref<View>
}

const { Scroll, Subtitle, Choices, Foot } = makeParts(tokens => ({
  Scroll: scrollView({ flexGrow: 0, flexShrink: 1, paddingHorizontal: 16 }),
  Subtitle: text({ marginBottom: 12, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Choices: view({}, { locked: { pointerEvents: 'none' } }),
  Foot: view({ paddingHorizontal: 16 }),
}))

/** What all pay sheets have: the choices, their price, the button and what the member agrees to. */
export function PaySheet({
  title,
  sell,
  children,
  tabs,
  leave = hide => hide(),
  frameRef,
  isOver = false,
  ...props
}: Props) {
  const { subtitle, modal_id, status, reload, onPaySuccess, onDismiss, maskStyle, panelStyle } = props
  const { visible, close, hide } = usePayModal(props, sell)
  const [isBusy, setBusy] = useState(false)
  const isEmpty = useMemberPay(state => priceInFront(state) === undefined)
  const shown = status === 'success' && isEmpty ? 'empty' : status
  const isLeaving = useRef(false)
  // What seemed to have failed may be confirmed later.
  const goWithNews = () => visible && !isLeaving.current && hide()
  useBroadcast(membershipBought, goWithNews)
  useBroadcast(equityBought, goWithNews)
  const end = useEffectEvent(hide)
  useEffect(() => {
    if (isOver && !isBusy) end()
  }, [isOver, isBusy])
  const celebrate = () => {
    isLeaving.current = true
    leave(hide)
    onPaySuccess?.()
  }
  return (
    <PopupModal
      visible={visible}
      title={title}
      showTitleLine={false}
      maskStyle={maskStyle}
      panelStyle={panelStyle}
      onClose={() => leave(close)}
      onDismiss={() => {
        isLeaving.current = false
        onDismiss?.()
      }}
      footer={
        <>
          <View ref={frameRef} collapsable={false} style={[StyleSheet.absoluteFill, untouchable]} />
          {shown === 'success' ? (
            <Foot>
              <PayFoot modal_id={modal_id} onPaySuccess={celebrate} onBusy={setBusy} onLeave={hide} />
            </Foot>
          ) : null}
        </>
      }
    >
      {tabs ? <Choices locked={isBusy}>{tabs}</Choices> : null}
      {shown === 'success' ? (
        <Scroll>
          {subtitle ? <Subtitle>{subtitle}</Subtitle> : null}
          <Choices locked={isBusy}>{children}</Choices>
        </Scroll>
      ) : (
        <BlockLoader status={shown} emptyText="暂无可购买的套餐" onErrorClick={reload} wrapperStyle={asHigh} />
      )}
    </PopupModal>
  )
}

const untouchable = { pointerEvents: 'none' } as const
// As the choices will be.
const asHigh = { minHeight: 400 }
