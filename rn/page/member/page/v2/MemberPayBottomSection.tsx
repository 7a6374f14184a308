/*
 * Draws the lower part of the sales page from the loaded page data; while that is missing,
 * defaults of empty objects leave just the service card.
 */
import type { PageInit } from '@/page/member/page/v2/newMember'
import { SectionTitle } from '@/page/member/page/v2/SectionTitle'
import { EquityListCard } from '@/page/member/pay/part/EquityListCard'
import { RecruitServicePromoCard } from '@/page/member/upsell/RecruitServicePromoCard'
import { MemberPayV2Styles } from '@/styles/member/MemberPayV2Styles'

const { BottomSection } = MemberPayV2Styles

/** What the membership brings, and the service for companies. */
export const MemberPayBottomSection = ({ pageInit = {}, fr }: { pageInit?: PageInit; fr?: string }) => (
  <BottomSection>
    <EquityDisplay displayInfo={pageInit.mem_equity_display_info} />
    <RecruitServicePromoCard fr={fr} />
  </BottomSection>
)

/**
 * Title and list appear together or not at all, so an empty or missing equity_list leaves no
 * heading without content.
 */
const EquityDisplay = ({ displayInfo = {} }: { displayInfo?: PageInit['mem_equity_display_info'] }) =>
  displayInfo.equity_list?.length ? (
    <>
      <SectionTitle>会员权益</SectionTitle>
      <EquityListCard equity_list={displayInfo.equity_list} />
    </>
  ) : null
