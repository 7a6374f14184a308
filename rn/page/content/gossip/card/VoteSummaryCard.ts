import { VoteSubjectCard } from '@/page/content/post/blocks/text/VoteSubjectCard'

/** For callers who name it. */
export const VoteSummaryCard = VoteSubjectCard
