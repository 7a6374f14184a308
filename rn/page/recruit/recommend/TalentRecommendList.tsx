import type { ReactNode, Ref } from 'react'
import type { TalentListFacts } from '@/page/recruit/talent/TalentListContext'

export interface RecommendKey {
  ejid?: string
  tsid?: number | string
  /** 1 for the talents with moves. */
  currentListType?: 0 | 1
  forceRefresh?: boolean
}

export interface TalentRecommendListHandle {
  refreshList: (key: RecommendKey) => void
  /** To the sticky section. */
  scrollToList: (animated?: boolean) => void
}

interface Props extends TalentListFacts {
  ref?: Ref<TalentRecommendListHandle>
  jdinfo?: RecommendKey
  /** The six flags of the subscription filters. */
  subscripeFilter?: Record<string, 0 | 1>
  memberLevel?: number
  paymentText?: string
  paymentStatus?: number
  paymentDisabled?: boolean
  /** Above the list, and below it what stays at the top. */
  renderTopSection: () => ReactNode
  renderStickySection: () => ReactNode
  setTotalNum?: (total: number) => void
  guardRecruitSearch?: () => boolean
}

/** The recommended talents in the older face of the index. Still to be built. */
export const TalentRecommendList = ({ renderTopSection, renderStickySection }: Props) => (
  <>
    {renderTopSection()}
    {renderStickySection()}
  </>
)
