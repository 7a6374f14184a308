/*
 * Shows the head of the membership page: the member's card, a subtitle picked by `memId`, and the
 * switcher between kinds. It keeps no state; a switch goes to the caller through `onMemIdChange`,
 * and the new `memId` comes back as a prop.
 */
import { MemberKindSwitcher } from '@/page/member/page/v2/MemberKindSwitcher'
import { getMemberSubTitle } from '@/page/member/page/v2/memberSubTitles'
import type { MemberKind, PageInit } from '@/page/member/page/v2/newMember'
import { MemberHeaderCard } from '@/page/member/upsell/MemberHeaderCard'
import { MemberPayV2Styles } from '@/styles/member/MemberPayV2Styles'

interface Props {
  pageInit?: PageInit
  memId?: number
  memberList: readonly MemberKind[]
  fr?: string
  onMemIdChange: (memId: number) => void
}

const { TopSection } = MemberPayV2Styles

/**
 * Until the page data is there, `pageInit` is an empty record and the card gets no `my_card`.
 */
export const MemberTopSection = ({ pageInit = {}, memId, memberList, fr, onMemIdChange }: Props) => (
  <TopSection>
    <MemberHeaderCard
      myCard={pageInit.my_card}
      subTitle={getMemberSubTitle(memId)}
      rightSlot={<MemberKindSwitcher memId={memId} memberList={memberList} fr={fr} onChange={onMemIdChange} />}
    />
  </TopSection>
)
