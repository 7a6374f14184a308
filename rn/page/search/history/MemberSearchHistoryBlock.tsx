import type { ContactCardData } from '@/page/record/person/ContactCardData'

export interface MemberSearchHistoryBlockProps {
  memberCardList?: readonly ContactCardData[]
  changeMemberHistory?: (cards: readonly ContactCardData[]) => void
  /** No words follow. */
  hasHistoryEmpty?: boolean
}

/** Whoever the member has looked at from a search. */
export const MemberSearchHistoryBlock = (_props: MemberSearchHistoryBlockProps) => null
