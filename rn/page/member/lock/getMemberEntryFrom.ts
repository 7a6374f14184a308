const sources: Partial<Record<string, string>> = {
  'webview#/search/everything': 'search_oor_2_hybrid',
  'webview#/search/contacts': 'search_oor_2',
  'webview#/search/contacts_all': 'search_oor_2_contacts_all',
  add_friend_requested: 'search_oor_frreq',
  company_contacts: 'search_oor_comp',
}

/** Under which other memberships a search offers a recruiter to be. */
const ofRecruiters: Partial<Record<number, string>> = { 1: 'recruiter_social_big_search', 2: 'social_talent_optional' }

/** The name of a locked card's list, as the member centre knows it. */
export function getMemberEntryFrom(from = '', recuiter_potential_jump_member_type = 0) {
  const source = sources[from] ?? from
  const isSearch = source.startsWith('search_oor_2')
  return (isSearch && ofRecruiters[recuiter_potential_jump_member_type]) || source
}
