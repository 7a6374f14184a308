import { AppConfig } from '@/core/config/AppConfig'
import { openSchema } from '@/core/navigation/openSchema'
import { appendParams } from '@/core/util/urls'
import type { ContactSearcher } from '@/page/search/people/filter/ContactSearcher'

/** Under which name the member centre knows who has come from the filters. Recruiters go first. */
function sourceOf({ is_potential_recruiter, isSalesProspect }: ContactSearcher) {
  if (is_potential_recruiter) return { fr: 'social_talent_optional' }
  if (isSalesProspect) return { fr: 'ad_search_sale', page_name: 'search_list_contact', target_mem_id: 8 }
  return { fr: 'search_oor_2_hybrid' }
}

/** Where others get the right to the filters of members. */
export const openMemberCentre = (react_id: string, searcher: ContactSearcher) =>
  openSchema(react_id, appendParams(`${AppConfig.node}uh_memlist`, { tpl: 'show', ...sourceOf(searcher) }))
