/*
 * Joins the packs, the buy button and the terms in a sheet that scrolls when it is too high.
 * `useCoinPurchase` links the parts: its `core` goes to KelcoinCore, which pays and reports, and
 * the rest to the button. A finished purchase closes the sheet through `onBought`.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { filledText, number } from '@/core/record/values'
import { CoinBuyButton } from '@/page/growth/coin/CoinBuyButton'
import { CoinTips } from '@/page/growth/coin/CoinTips'
import { KelcoinCore } from '@/page/growth/coin/KelcoinCore'
import { useCoinPurchase } from '@/page/growth/coin/useCoinPurchase'

const route = record({ title: filledText, min_balance: number })

/**
 * The body is only as high as its content, and shrinks and scrolls where the sheet has less room.
 */
const { Body, Title, Subtitle, Buy, Tips } = makeParts((tokens, isDark) => ({
  Body: scrollView({ flexGrow: 0, flexShrink: 1, paddingHorizontal: 12 }),
  Title: text({
    marginTop: 20,
    marginBottom: 8,
    marginHorizontal: 36,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: '600',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Subtitle: text({
    marginBottom: 20,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: isDark ? tokens['common-secondary'] : '#6E727A',
  }),
  Buy: view({ marginTop: 16 }),
  Tips: view({ marginTop: 'auto', paddingTop: 20, paddingBottom: 28 }),
}))

/** Sells coins over a page whose price is higher than the balance. It goes once they are there. */
export default function KelcoinModal() {
  const sheet = useSheetPage()
  const { title = '栖点余额不足', min_balance } = useRoute(route)
  const purchase = useCoinPurchase()
  // An unknown balance is left out, but 0 is shown; a need of 0 or none is left out. Balance 3 and
  // need 10 give both parts, joined by a comma.
  const lines = [
    purchase.balance === undefined ? '' : `当前余额 ${purchase.balance} 栖点`,
    min_balance ? `需要 ${min_balance} 栖点` : '',
  ]
  return (
    <PopupModal {...sheet} showTitle={false} footer={null}>
      <Body>
        <Title accessibilityRole="header">{title}</Title>
        <Subtitle>{lines.filter(Boolean).join('，')}</Subtitle>
        <KelcoinCore {...purchase.core} min_balance={min_balance} onBought={sheet.onClose} />
        <Buy>
          <CoinBuyButton {...purchase} />
        </Buy>
        <Tips>
          <CoinTips />
        </Tips>
      </Body>
    </PopupModal>
  )
}
