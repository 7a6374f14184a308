/*
 * Stacks the reasons to buy below the offers, chosen by `mem_id`. Recruitment gets the savings of
 * the selected offer, career development gets the comparison table. The picture and the gifts are
 * mounted for every kind, and each renders nothing when it has nothing to show.
 */
import { MemId } from '@/components/member/MemId'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { formatCost } from '@/core/member/formatCost'
import { MemberEquityImage } from '@/page/member/equity/MemberEquityImage'
import { PrivilegeDiffTable } from '@/page/member/equity/PrivilegeDiffTable'
import RecruitEquityTable from '@/page/member/equity/RecruitEquityTable'
import { TryGiftList } from '@/page/member/equity/TryGiftList'
import { SectionCard } from '@/page/member/pay/part/SectionCard'
import { useMemberPay, withMemberPayStore } from '@/page/member/pay/store/memberPayStore'

const { Column } = makeParts(() => ({ Column: view({ gap: 12, paddingTop: 12 }) }))

/** What the offer saves that is chosen on the page. */
const ChosenOfferTable = withMemberPayStore(function ChosenOfferTable() {
  const offer = useMemberPay(({ select_offer_item }) => select_offer_item)
  // A `cnt` of 0 must not reach the table: with a cost of 198 it would count zero months and
  // announce a saving of -198. No `days` are passed, so an offer with a price is counted by
  // months.
  return offer.cnt ? <RecruitEquityTable cost={formatCost(offer)} real_cnt={offer.cnt} /> : null
})

/** Below the offers of a kind of membership: why to buy one. */
export const MemberAdvantages = ({ mem_id }: { mem_id: number }) => (
  <Column>
    {mem_id === MemId.Recruitment ? <ChosenOfferTable /> : null}
    {mem_id === MemId.CareerDevelopment ? (
      <SectionCard title="会员特权对比">
        <PrivilegeDiffTable />
      </SectionCard>
    ) : null}
    <MemberEquityImage mem_id={mem_id} />
    <TryGiftList />
  </Column>
)
