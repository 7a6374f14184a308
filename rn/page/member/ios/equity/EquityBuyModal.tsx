/*
 * A sheet that sells packs of one right, open for as long as the context holds a chosen right. The
 * right's type picks the packs, a tile chooses one of them, and the button buys it. Where
 * `useIsKelCoin` says that coins are the means of payment, prices turn to coins and the coin
 * summary and notice join in.
 */
import { isEmptyObject } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { PopupModal } from '@/components/overlay/PopupModal'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { CoinUseNotice } from '@/page/member/ios/CoinUseNotice'
import { EquityBuyButton } from '@/page/member/ios/equity/EquityBuyButton'
import { keyOfEquity } from '@/page/member/ios/equity/useEquityBuyAction'
import { IOSCoinPaySummary } from '@/page/member/ios/IOSCoinPaySummary'
import { OfferTiles } from '@/page/member/ios/OfferTiles'
import { PayHelpEntry } from '@/page/member/ios/PayHelpEntry'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { useCentreLoad } from '@/page/member/ios/useCentreLoad'
import { useIsKelCoin } from '@/page/member/ios/useIsKelCoin'
import { VipCenterCard } from '@/page/member/ios/VipCenterCard'
import { isBeingBought } from '@/page/member/pay/buyMembership'

/**
 * `locked` stops touches on the tiles but leaves them visible, so the pack being paid for can't be
 * swapped midway.
 */
const { Body, Title, Line, Choices } = makeParts(tokens => ({
  Body: scrollView({ flexGrow: 0, flexShrink: 1, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 16 }),
  Title: text({ fontSize: 20, lineHeight: 28, fontWeight: '600', color: tokens['common-primary'] }),
  Line: text({ marginTop: 4, marginBottom: 16, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Choices: view({}, { locked: { pointerEvents: 'none' } }),
}))

/** The packs of the right in front. While one is on its way no other can be chosen. */
const OfferPart = observer(function OfferPart() {
  const { ios_equity_offers, set_ios_select_equity: equity } = useIOSPay()
  const { is_kel_coin_balance } = useIsKelCoin()
  const { status, retry } = useCentreLoad(ios_equity_offers)
  // Looks up the packs under the type of the right; an unknown type gives an empty list. The
  // offers are passed on uncopied, because `OfferTiles` finds the chosen one by identity.
  const packs = ios_equity_offers?.equity_list?.[equity?.type ?? ''] ?? []
  // A load that succeeded without packs for this right counts as empty. For example, packs for
  // other types alone still lead to the empty text, while loading and failure keep their own
  // status.
  const shown = status === 'success' && packs.length === 0 ? 'empty' : status
  if (shown !== 'success') return <BlockLoader status={shown} emptyText="暂无可购买的方案" onErrorClick={retry} />
  return (
    <Choices locked={isBeingBought(keyOfEquity(equity?.type))}>
      <OfferTiles offers={packs} isInCoins={is_kel_coin_balance} />
    </Choices>
  )
})

function Content() {
  // The right is undefined again once the sheet is told to close, and the member info may not be
  // loaded, so both names fall back to nothing.
  const { is_member_info: { my_card } = {}, set_ios_select_equity: equity } = useIOSPay()
  const { is_kel_coin_balance } = useIsKelCoin()
  return (
    <Body>
      <Title>{`Hi，${my_card?.name ?? ''}`}</Title>
      <Line>{`为你推荐${equity?.name ?? ''}充值方案`}</Line>
      <VipCenterCard clearCardPadding>
        <OfferPart />
      </VipCenterCard>
      {is_kel_coin_balance ? <IOSCoinPaySummary /> : null}
      <EquityBuyButton />
      <PayHelpEntry />
      {is_kel_coin_balance ? <CoinUseNotice /> : null}
    </Body>
  )
}

/** Sells packs of the right that was picked on its page. */
export function EquityBuyModal() {
  const { dispatch, set_ios_select_equity: equity } = useIOSPay()
  // Clearing the right is what closes the sheet; there is no separate open flag to keep in step.
  const close = () => dispatch?.({ type: 'set-ios-select-equity', payload: { value: undefined } })
  // An empty object counts as no right, so it doesn't open a sheet without a name or packs.
  return (
    <PopupModal visible={Boolean(equity) && !isEmptyObject(equity)} showTitle={false} footer={null} onClose={close}>
      <Content />
    </PopupModal>
  )
}
