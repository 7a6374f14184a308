import { CandidateCard } from '@/page/recruit/card/CandidateCard'
import type { CardPlace } from '@/page/recruit/contact/talentRecords'
import type { TabKey } from '@/page/recruit/talent/applicantTabs'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

interface Props extends CardPlace {
  item: TalentItem
  /** The tab of the workbench, and on "interaction" the list within it. */
  fr: TabKey
  subFr?: string
  size?: number
  /** A passed applicant stays in this list. */
  keepCardAfterPass?: boolean
}

/** Somebody on the workbench, with what the recruiter decides about them. The decisions are still to be built. */
export const ApplicantResumeCard = ({ item, page, item_no }: Props) => (
  <CandidateCard item={item} page={page} item_no={item_no} />
)
