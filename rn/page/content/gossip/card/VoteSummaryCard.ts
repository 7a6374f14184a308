import { VoteSubjectCard } from '@/page/content/feed/cards/blocks/text/VoteSubjectCard'

/** For callers who name it. */
export const VoteSummaryCard = VoteSubjectCard
