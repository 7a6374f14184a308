/*
 * Shows the balance with a link to its history, and below it the packs, the buy button and the
 * terms. As in the sale dialog, `useCoinPurchase` carries state between KelcoinCore and the
 * button. No `onBought` is added here, so the page has no step of its own after a purchase: the
 * core loads the menu again and reports the new balance.
 */
import { ScrollView } from 'react-native'
import { BackgroundTitleBar } from '@/components/bar/BackgroundTitleBar'
import { IconPicture } from '@/components/icon/IconPicture'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { HrefLink } from '@/components/touch/HrefLink'
import { AppConfig } from '@/core/config/AppConfig'
import { isIOS } from '@/core/device/isIOS'
import { getResourceUri } from '@/core/share/getResourceUri'
import { CoinBuyButton } from '@/page/growth/coin/CoinBuyButton'
import { CoinTips } from '@/page/growth/coin/CoinTips'
import { KelcoinCore } from '@/page/growth/coin/KelcoinCore'
import { useCoinPurchase } from '@/page/growth/coin/useCoinPurchase'
import ground from '@/resource/growth/coin/ground.png'

/**
 * The words at the top have fixed light colours, because they lie on the picture and not on a
 * ground that follows the theme. The card takes its ground from the tokens.
 */
const { Top, Line, Label, Balance, History, HistoryText, Card, Buy, Tips } = makeParts(tokens => ({
  Top: view({ paddingHorizontal: 20, paddingTop: 16 }),
  Line: view({ flexDirection: 'row', alignItems: 'flex-end' }),
  Label: text({ fontSize: 14, lineHeight: 20, color: '#D9E3FF' }),
  Balance: text({ flex: 1, fontSize: 40, lineHeight: 52, fontWeight: '600', color: '#fff' }),
  History: view({ flexDirection: 'row', alignItems: 'center', gap: 2, paddingVertical: 14 }),
  HistoryText: text({ fontSize: 13, lineHeight: 18, color: '#fff' }),
  Card: view({ margin: 16, padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Buy: view({ marginHorizontal: 16 }, { low: { marginTop: 80 } }),
  Tips: view({ padding: 16, paddingBottom: 40 }),
}))

/**
 * Made once, when the module loads, so each render passes the same object.
 */
const background = { uri: getResourceUri({ url: ground }), height: 320 }

/** The member's coins, and what more of them cost. */
export default function KelcoinRechargePage() {
  // Its balance is undefined until it is known, and the page then shows two dashes. A balance of 0
  // appears as 0, since `??` replaces only null and undefined.
  const purchase = useCoinPurchase()
  return (
    <Page CustomTitleBar={<BackgroundTitleBar title="栖点充值" background={background} />}>
      <ScrollView>
        <Top>
          <Label>栖点余额</Label>
          <Line>
            <Balance numberOfLines={1}>{purchase.balance ?? '--'}</Balance>
            <HrefLink href={`${AppConfig.node}n/platform/my-wallet/history?type=kelcoin`}>
              <History>
                <HistoryText>查看明细</HistoryText>
                <IconPicture kind="right" size={12} color="#fff" />
              </History>
            </HrefLink>
          </Line>
        </Top>
        <Card>
          <KelcoinCore {...purchase.core} />
        </Card>
        <Buy low={isIOS()}>
          <CoinBuyButton {...purchase} />
        </Buy>
        <Tips>
          <CoinTips />
        </Tips>
      </ScrollView>
    </Page>
  )
}
