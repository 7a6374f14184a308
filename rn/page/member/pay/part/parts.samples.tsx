/*
 * Collects samples of the pay parts, each with named states, into one default export. Parts that
 * read the pay store are wrapped in `OnSale`, which fills that store with fixed offers through the
 * same actions a page would dispatch. Parts that take everything from their props are given
 * literal values and need no wrapper.
 */
import dayjs from 'dayjs'
import { type PropsWithChildren, useEffect } from 'react'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import type { Offer } from '@/page/member/pay/model/Offer'
import { CouponRow } from '@/page/member/pay/part/CouponRow'
import { EquityListCard } from '@/page/member/pay/part/EquityListCard'
import { MemberAgreementCheck } from '@/page/member/pay/part/MemberAgreementCheck'
import { MemberAgreementDualCheck } from '@/page/member/pay/part/MemberAgreementDualCheck'
import { OfferCountdown } from '@/page/member/pay/part/OfferCountdown'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { OfferList } from '@/page/member/pay/part/OfferList'
import { OfferPriceLine } from '@/page/member/pay/part/OfferPriceLine'
import { PayMethodSection } from '@/page/member/pay/part/PayMethodSection'
import { SectionCard } from '@/page/member/pay/part/SectionCard'
import { SelectedOfferDesc } from '@/page/member/pay/part/SelectedOfferDesc'
import { ServiceSectionBlock } from '@/page/member/pay/part/ServiceSectionBlock'
import { TwoTabs } from '@/page/member/pay/part/TwoTabs'
import { useMemberPayDispatch, withMemberPayStore } from '@/page/member/pay/store/memberPayStore'

/**
 * Runs of one description, drawn in order: the first is plain and the second is highlighted. The
 * spacing and punctuation between runs have to be inside the texts.
 */
const renewal = [{ text: '到期前一天自动续费，' }, { text: '随时可以取消', is_highlight: true }]
const perDay = [{ text: '每天只要 ' }, { text: '2.9 元', is_highlight: true }]
/**
 * All three share `mem_id` 3, the key they are filed under when dispatched. They differ so that
 * several looks appear together: the first renews and has a second price and a description, the
 * second has only the basics, and the third has a badge and an instalment plan.
 */
const offers: Offer[] = [
  { mem_id: 3, cnt: 1, title: '连续包月', cost: 98, cost_ar: 78.4, is_auto_renew: 1, desc: renewal },
  { mem_id: 3, cnt: 1, title: '1个月', cost: 98 },
  { mem_id: 3, cnt: 12, title: '12个月', cost: 784, promo_subscript: '最划算', hb_fq_list: [{ hb_fq_num: 3 }] },
]

/** A page that sells these offers. All samples share one store, as the components of a page do. */
const OnSale = withMemberPayStore(function OnSale({ children }: PropsWithChildren<{ modal_id?: string }>) {
  const dispatch = useMemberPayDispatch()
  // Effects run after the first render, so the children are first drawn with whatever the store
  // holds by then and are drawn again once the offers arrive.
  useEffect(() => {
    // The key 3 must equal the payload of `SetMemId` below, otherwise the chosen membership has no
    // offers in this list.
    dispatch({ type: 'InitOfferItem', payload: { offer_list: { 3: offers } } })
    dispatch({ type: 'SetMemId', payload: 3 })
    dispatch({ type: 'InitBalance', payload: 120 })
  }, [dispatch])
  return children
})

/**
 * There are two ways to write an entry. One with `name` and `states` holds finished elements,
 * which allows a wrapper such as `OnSale`. `samplesOf` takes the component and a set of props per
 * state. The countdown's end is computed when this module loads, one day ahead, so it does not
 * expire as a fixed date would.
 */
const samples: Samples[] = [
  {
    name: 'OfferList',
    states: {
      三种: (
        <OnSale>
          <OfferList />
        </OnSale>
      ),
    },
  },
  {
    name: 'SelectedOfferDesc',
    states: {
      自动续费: (
        <OnSale>
          <SelectedOfferDesc />
        </OnSale>
      ),
    },
  },
  {
    name: 'CouponRow',
    states: {
      没有券: (
        <OnSale>
          <CouponRow />
        </OnSale>
      ),
    },
  },
  {
    name: 'PayMethodSection',
    states: {
      全部: (
        <OnSale>
          <PayMethodSection />
        </OnSale>
      ),
    },
  },
  {
    name: 'OfferPriceLine',
    states: {
      平常: (
        <OnSale>
          <OfferPriceLine />
        </OnSale>
      ),
    },
  },
  {
    name: 'MemberAgreementCheck',
    states: {
      自动续费: (
        <OnSale>
          <MemberAgreementCheck />
        </OnSale>
      ),
    },
  },
  {
    name: 'MemberAgreementDualCheck',
    states: {
      自动续费: (
        <OnSale>
          <MemberAgreementDualCheck />
        </OnSale>
      ),
    },
  },
  {
    name: 'OfferItemCard',
    states: {
      平常: <OfferItemCard item={{ title: '1个月', cost: 98 }} isChosen={false} />,
      说明在内: <OfferItemCard item={{ title: '3个月', cost: 264.6, tag: '热卖', desc: perDay }} isChosen />,
      整行: <OfferItemCard item={{ title: '3次极速联系', cost: 9.9, desc: perDay }} isChosen isWide />,
    },
  },
  samplesOf(TwoTabs, { 左边: { names: ['VIP会员', '加好友'], active: 0, onChange: () => {} } }),
  samplesOf(OfferCountdown, { 明天: { until: dayjs().add(1, 'day').format('YYYY-MM-DD HH:mm:ss'), onEnd: () => {} } }),
  samplesOf(SectionCard, { 有标题: { title: '会员权益', children: null }, 没有标题: {} }),
  samplesOf(EquityListCard, {
    两项: { equity_list: [{ title: '极速联系', sub_title: '每月 5 次' }, { title: '加好友' }] },
  }),
  samplesOf(ServiceSectionBlock, { 选中: { title: '服务', options: ['定向曝光', '优先展示'], is_selected: true } }),
]

export default samples
