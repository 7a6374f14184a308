import type { AdvancedSearcher } from '@/page/member/market/advancedSearch'
import type { SearchMode } from '@/page/member/market/BANNER_MAPS'

/** What decides about offers and ways on in the panel. */
export interface ContactSearcher extends Omit<AdvancedSearcher, 'config'> {
  mode: SearchMode
  /** An active one, who may use the panel. */
  isMember: boolean
  isSalesProspect: boolean
}
