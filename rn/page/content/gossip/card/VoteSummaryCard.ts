import { VoteSubjectCard } from '@/page/post/blocks/text/VoteSubjectCard'

/** For callers who name it. */
export const VoteSummaryCard = VoteSubjectCard
