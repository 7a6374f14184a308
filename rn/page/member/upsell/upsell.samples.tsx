/*
 * Lists the upsell components in their notable states for display as samples. Those that need only
 * plain props go through `samplesOf`; the others are given as ready elements, wrapped in what they
 * need, such as the pay context or the member pay store.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { onStage } from '@/components/sample/onStage'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { type IOSPay, PayIOSContext } from '@/page/member/ios/PayIOSContext'
import { withMemberPayStore } from '@/page/member/pay/store/memberPayStore'
import { BottomBuyOverlay } from '@/page/member/upsell/BottomBuyOverlay'
import { DiscountBuyArea } from '@/page/member/upsell/DiscountBuyArea'
import { MemberHeaderCard } from '@/page/member/upsell/MemberHeaderCard'
import { MemberNoticeBar } from '@/page/member/upsell/MemberNoticeBar'
import { MemberTalkCarousel } from '@/page/member/upsell/MemberTalkCarousel'
import { PayIconButton } from '@/page/member/upsell/PayIconButton'
import { RecruitServicePromoCard } from '@/page/member/upsell/RecruitServicePromoCard'
import { SectionMarkImage } from '@/page/member/upsell/SectionMarkImage'
import UpgradeBusinessVipCard from '@/page/member/upsell/UpgradeBusinessVipCard'

const bell = '/api/pictures/sign/bell.svg'
const myCard = { name: '林晚', avatar: '/api/pictures/avatar/1001.svg' }
const text = ['陈先生刚刚开通了VIP会员', '本周有 1280 人解锁了新人脉']

/**
 * The discount card reads `STATIC` and `initVipCenterDetail` from this context. With the empty
 * default it finds no pictures, so the samples show its plain cream ground, and a countdown that
 * ends loads nothing.
 */
const inCentre = (element: ReactElement, pay: IOSPay = {}) => <PayIOSContext value={pay}>{element}</PayIOSContext>
/**
 * Wrapped once, outside any render: wrapping while drawing would make a new component type each
 * time, and React would throw away its state.
 */
const BuyArea = withMemberPayStore(() => <DiscountBuyArea />)
const Overlay = withMemberPayStore(() => <BottomBuyOverlay visible />)

/**
 * `Date.now() + 600_000` is taken when the module loads, so the sample discount has ten minutes
 * from then, not from when it is first looked at.
 */
const samples: Samples[] = [
  {
    name: 'UpgradeBusinessVipCard',
    states: {
      可以抽奖: inCentre(<UpgradeBusinessVipCard />),
      有折扣: inCentre(<UpgradeBusinessVipCard mem_card={{ has_discount: true, expire_time: Date.now() + 600_000 }} />),
    },
  },
  samplesOf(MemberHeaderCard, { 平常: { myCard }, 没有头像: { myCard: { name: '林晚' }, subTitle: '会员三天后到期' } }),
  { name: 'MemberTalkCarousel', states: { 商务会员: onStage(<MemberTalkCarousel cur_mem_id={2} />) } },
  samplesOf(MemberNoticeBar, { 平常: { notice: { icon: bell, text } }, 没有图标: { notice: { text } } }),
  samplesOf(RecruitServicePromoCard, { 找人才: {}, 发职位: { fr: 'recruiter_online_job_limit' } }),
  { name: 'DiscountBuyArea', states: { 没有折扣: onStage(<BuyArea />) } },
  {
    name: 'BottomBuyOverlay',
    states: {
      显示: onStage(
        <View style={{ height: 120 }}>
          <Overlay />
        </View>,
      ),
    },
  },
  samplesOf(PayIconButton, { 平常: { icon: bell } }, { inline: true }),
  samplesOf(SectionMarkImage, { 平常: {} }, { inline: true }),
]

export default samples
