/*
 * Lays out sample states for the notices, tiles, swiper and button of this folder, keyed by
 * component and state. States that depend on pay data get a hand-made context value through
 * `within`, so neither a request nor the reducer takes part in what they show. The records above
 * the list are shared: changing one pack or right alters several samples at once.
 */
import type { ReactElement } from 'react'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import { CoinUseNotice } from '@/page/member/ios/CoinUseNotice'
import { IOSCoinPaySummary } from '@/page/member/ios/IOSCoinPaySummary'
import { IosPurchaseNotice, VipCenterPurchaseNotice } from '@/page/member/ios/IosPurchaseNotice'
import { OfferTiles } from '@/page/member/ios/OfferTiles'
import { type IOSPay, PayIOSContext } from '@/page/member/ios/PayIOSContext'
import { SinglePayMoreButton } from '@/page/member/ios/SinglePayMoreButton'
import { SwiperEquity } from '@/page/member/ios/SwiperEquity'
import fastContact from '@/resource/member/fastContact.png'

/**
 * Gives just the fields that a state is about; `dispatch`, `payAction` and the others stay
 * undefined here.
 */
const within = (pay: IOSPay, element: ReactElement) => <PayIOSContext value={pay}>{element}</PayIOSContext>

const icon_v2 = getResourceUri({ url: fastContact })
const names = ['加好友', '人脉解锁', '极速联系', '立即沟通', '访客查看', '热招职位', '到访提醒', '优先展示', '专属礼物']
const equity = names.map(name => ({ name, icon_v2, price_prompt: '每月30次' }))
/**
 * The coin summary sets a balance of 80 against the second pack's 55, so its sample stays the case
 * of enough coins only while that cost is at most 80.
 */
const packs = [
  { title: '5次极速联系', cnt: 5, cost: 30 },
  { title: '10次极速联系', cnt: 10, cost: 55 },
]

const samples: Samples[] = [
  { name: 'IosPurchaseNotice', states: { 一段话: onStage(<IosPurchaseNotice />), 卡片: <VipCenterPurchaseNotice /> } },
  { name: 'CoinUseNotice', states: { 一句话: <CoinUseNotice /> } },
  {
    name: 'IOSCoinPaySummary',
    states: { 够用: within({ kel_coin_balance: 80, ios_select_offer_item: packs[1] }, <IOSCoinPaySummary />) },
  },
  {
    name: 'OfferTiles',
    states: {
      栖点: within({ ios_select_offer_item: packs[0] }, <OfferTiles offers={packs} isInCoins />),
      金额: within({ ios_select_offer_item: packs[1] }, <OfferTiles offers={packs} />),
    },
  },
  {
    name: 'SwiperEquity',
    states: {
      一张张: onStage(within({ single_pay_info: { equity } }, <SwiperEquity />)),
      两排: onStage(within({ single_pay_info: { equity, swiper_type: 2 } }, <SwiperEquity />)),
    },
  },
  {
    name: 'SinglePayMoreButton',
    inline: true,
    states: {
      会员: <SinglePayMoreButton />,
      权益: within({ single_pay_info_v2: { scene_type: 'equity' } }, <SinglePayMoreButton />),
    },
  },
]

export default samples
