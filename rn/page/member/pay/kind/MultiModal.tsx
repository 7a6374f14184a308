/*
 * Puts two offers into one pay sheet, a membership and packs of a right, each behind its tab. The
 * tab in front decides which choices are drawn, which load status the sheet gets and what `sell`
 * puts into the store, so the three must change together.
 */
import { useState } from 'react'
import { MemId, MemName } from '@/components/member/MemId'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PaySheet } from '@/page/member/pay/kind/PaySheet'
import { useGoods } from '@/page/member/pay/kind/useGoods'
import { EquityName } from '@/page/member/pay/model/EquityName'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { EquityPackList } from '@/page/member/pay/part/EquityPackList'
import { OfferChoices } from '@/page/member/pay/part/OfferChoices'
import { PayMethodSection } from '@/page/member/pay/part/PayMethodSection'
import { TwoTabs } from '@/page/member/pay/part/TwoTabs'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'

/** Sells the memberships of one kind, and packs of one right for who wants no membership. */
export default function MultiModal(props: KindProps) {
  const { mem_id = MemId.Business, status, packStatus = status } = props
  // Without a right of its caller's choice it sells the first that there is.
  const right = useMemberPay(({ equity_info }) => props.equityType || Object.keys(equity_info)[0] || '')
  const rightName = useMemberPay(({ equity_title_dict }) => EquityName[right] ?? equity_title_dict[right] ?? '单项权益')
  const { sellMembership, sellPacks } = useGoods()
  const [tab, setTab] = useState(0)

  // Takes the tab as an argument because `tab` keeps its old value until the next render: within
  // `change`, it would still sell what the member has just left.
  const sell = (tab: number) => (tab === 0 ? sellMembership(mem_id) : sellPacks(right))
  const change = (next: number) => {
    ping(PingType.Click, { source: PingSource.SelectTab, tab: next })
    setTab(next)
    sell(next)
  }
  const names = [MemName[mem_id as MemId] ?? '会员', rightName] as const
  // `status` has to follow the spread, or the memberships' own status would win on the pack tab.
  // The tabs depend on the memberships alone: packs that failed to load leave them in place, and
  // the member can go back.
  return (
    <PaySheet
      {...props}
      status={tab === 0 ? status : packStatus}
      title="开通会员或购买权益"
      sell={() => sell(tab)}
      tabs={status === 'success' ? <TwoTabs names={names} active={tab} onChange={change} /> : null}
    >
      {tab === 0 ? (
        <OfferChoices mem_id={mem_id} />
      ) : (
        <>
          <EquityPackList />
          <PayMethodSection />
        </>
      )}
    </PaySheet>
  )
}
