import { EmptyPageView } from '@/components/empty/EmptyPageView'

export interface TalentSearchHomeProps {
  /** Starts a search on the page. Words of the boards bring a record of their own. */
  onSearch: (word: string, extra?: object) => void
  /** Goes into every record. */
  actionPingParams?: object
  showTrendingRank?: boolean
  showContactRanks?: boolean
}

/** The home of a page that searches for people. */
export const TalentSearchHome = (_props: TalentSearchHomeProps) => (
  <EmptyPageView title="找人" subtitle="按姓名、公司、职位查找人脉" />
)
