/*
 * Lays out the sales page for memberships on top of the shared pay state. The provider at the
 * bottom holds that state; the carousel and the offer tip change the selected card, and the title,
 * the gradient and the buy button are drawn from what is selected. Both the button and the
 * discount start a sale through one function, which opens a sheet on this page on iOS and a
 * separate page elsewhere.
 */
import { useState } from 'react'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { Button } from '@/components/button/Button'
import { MenuContext } from '@/components/menu/MenuContext'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { calcPaddingBottom, vwv } from '@/components/scale/design750'
import { ThemeProvider } from '@/components/theme/ThemeProvider'
import { isIOS } from '@/core/device/isIOS'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { SelectedMemberBenefits } from '@/page/member/equity/SelectedMemberBenefits'
import { VipCenterPurchaseNotice } from '@/page/member/ios/IosPurchaseNotice'
import { PayContextIOSProvider } from '@/page/member/ios/PayContextIOSProvider'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { useCentreLoad } from '@/page/member/ios/useCentreLoad'
import { VIP_CARD_CHANNEL } from '@/page/member/ios/VIP_CARD_CHANNEL'
import { CardDiscount } from '@/page/member/page/centre/CardDiscount'
import { CardOffersSheet } from '@/page/member/page/centre/CardOffersSheet'
import { LimitedOfferTip } from '@/page/member/page/centre/LimitedOfferTip'
import TopSwiperVipCard from '@/page/member/page/centre/TopSwiperVipCard'
import { VipCardBackground } from '@/page/member/page/centre/VipCardBackground'
import { useSaleTitle } from '@/page/member/pay/useSaleTitle'
import { MemberNoticeBar } from '@/page/member/upsell/MemberNoticeBar'
import { MemberTalkCarousel } from '@/page/member/upsell/MemberTalkCarousel'

/**
 * Backdrop and VipCardBackground share the vwv(240): it is added to the height here and left free
 * at the bottom there, so the coloured part is BAR_HEIGHT + 90 high. Change both together.
 */
const { Backdrop, Scroll, Head, Sections, Foot } = makeParts(tokens => ({
  // The ground ends behind the middle of the cards.
  Backdrop: view({ position: 'absolute', top: 0, left: 0, right: 0, height: BAR_HEIGHT + 90 + vwv(240) }),
  Scroll: scrollView({ flex: 1, paddingBottom: 24 }),
  Head: view({ paddingTop: 8, paddingBottom: 16 }),
  Sections: view({ gap: 12, paddingHorizontal: 16 }),
  Foot: view({
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: calcPaddingBottom(),
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * Only fr is read from the route here; without it the sale is put down to the VIP_CENTER channel.
 */
const route = record({ fr: text })

/**
 * Spread into the route of MemberPayPop so that it opens without animation and see-through, like a
 * sheet over this page.
 */
const overCaller = { animation_disabled: 1, transparent: 1 }

/** The memberships on sale: the card in front, what it is good for, and the way to buy it. */
export function VipCenter() {
  const page = usePageContext()
  const { fr = VIP_CARD_CHANNEL.VIP_CENTER } = useRoute(route)
  const { member_info_ios_v2, ios_select_mem_info: card, vip_center_info } = useIOSPay()
  // The loader goes by two things: the loaded member info and whether a card is selected. Its
  // retry is what the error view of the page calls.
  const { status, retry } = useCentreLoad(member_info_ios_v2, Boolean(card))
  const [isSelling, setSelling] = useState(false)
  // An empty card name is passed as undefined, so useSaleTitle never gets an empty string for a
  // name.
  const title = useSaleTitle(card?.mem_id, card?.mem_card?.name || undefined)

  /** Other phones pay in a sheet of their own. */
  const sell = () => {
    // The sheet on this page needs no parameters, as it is under the same provider. The other page
    // is not, so the card goes along as target_mem_id, and fr with it.
    if (isIOS()) setSelling(true)
    else openSchemaThrottle(page, screenRoute('MemberPayPop', { target_mem_id: card?.mem_id, fr, ...overCaller }))
  }
  // The title bar is forced into the dark theme because each ground in BACKGROUND_MAP is dark,
  // whatever the theme of the phone. The button stays disabled until there is a card to sell.
  return (
    <Page
      CustomTitleBar={
        <>
          <Backdrop>
            <VipCardBackground />
          </Backdrop>
          <ThemeProvider mode="dark">
            <FadingTitleBar title="会员中心" bgColor="transparent" transparentStatusBarBg />
          </ThemeProvider>
        </>
      }
      loaderStatus={status}
      onErrorClick={retry}
    >
      <Scroll>
        <Head>
          <TopSwiperVipCard />
        </Head>
        <Sections>
          <LimitedOfferTip />
          <CardDiscount onSell={sell} />
          <SelectedMemberBenefits />
          <MemberTalkCarousel />
          <MemberNoticeBar notice={vip_center_info?.notice} />
          {isIOS() ? <VipCenterPurchaseNotice /> : null}
        </Sections>
      </Scroll>
      <Foot>
        <Button type="button_xl_block_gold_round" disabled={!card} onClick={sell}>
          {title}
        </Button>
      </Foot>
      <CardOffersSheet visible={isSelling} onClose={() => setSelling(false)} />
    </Page>
  )
}

/**
 * VipCenter reads the pay state with useIOSPay, so the provider has to be above it and cannot move
 * into VipCenter itself.
 */
export default function VipCenterPage() {
  return (
    <PayContextIOSProvider type="vip-center-v2">
      <MenuContext>
        <VipCenter />
      </MenuContext>
    </PayContextIOSProvider>
  )
}
