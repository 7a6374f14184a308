/** What can be searched for, in the order of the server. */
export const stypeAllData = [
  'everything',
  'contact',
  'community',
  'company_account',
  'rt',
  'job',
  'qa',
  'topic',
  'global_topic',
] as const

/** The tabs of the host's own search page, and the route that shows each. */
export const tabsData = {
  default_index: 0,
  pages: [
    { stype: 'everything', tab_text: '综合', target: 'vornkelto://rct?component=SearchResultPage' },
    {
      stype: 'contact',
      tab_text: '找人',
      target: 'vornkelto://rct?component=SearchListContact&search_type=contact',
    },
    {
      stype: 'community',
      tab_text: '社区',
      target: 'vornkelto://rct?component=SearchListCommunity&search_type=community',
    },
    { stype: 'job', tab_text: '职位', target: 'vornkelto://rct?component=SearchListByKey&search_type=job' },
    { stype: 'rt', tab_text: '实时', target: 'vornkelto://rct?component=SearchListByKey&search_type=rt' },
    {
      stype: 'global_topic',
      tab_text: '话题',
      target: 'vornkelto://rct?component=SearchListByKey&search_type=global_topic',
    },
  ],
} as const

/** The tabs of our own result page. */
export const TABS = [
  { ptype: 'everything', label: '综合', searchPlaceholder: '找内容' },
  { ptype: 'contact', label: '找人', searchPlaceholder: '找人' },
  { ptype: 'community', label: '社区', searchPlaceholder: '找内容' },
  { ptype: 'job', label: '职位', searchPlaceholder: '找职位' },
] as const

export type TabKey = (typeof TABS)[number]['ptype']

const ofCommunity = ['gossip', 'feed']

/** Under which of our tabs the results of a search type stand. */
export function tabOf(ptype?: string): TabKey {
  const own = TABS.find(tab => tab.ptype === ptype)
  if (own) return own.ptype
  return ofCommunity.includes(ptype ?? '') ? 'community' : 'everything'
}

export const tabIndexOf = (ptype?: string) => TABS.findIndex(tab => tab.ptype === tabOf(ptype))

/** Asks the host's own search page for another tab. */
export const NotiSearchAction = 'search_action'
