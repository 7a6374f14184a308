import { useEffect, useState } from 'react'
import { getVariables } from '@/core/variables/getVariables'
import type { AdvancedSearcher } from '@/page/member/market/advancedSearch'
import { BANNER_MAPS, type PopupBanner, type SearchMode } from '@/page/member/market/BANNER_MAPS'
import { getMemberMarketingCached, type MemberMarketing } from '@/page/member/market/getMemberMarketingCached'

interface Viewer {
  qiuzhi_or_zhaopin: SearchMode
  isMember: boolean
  /** Might buy the membership of salespeople. */
  isSalesProspect: boolean
}

interface Loaded {
  isRemote: boolean
  data: MemberMarketing['data']
}

interface SelectPopup extends Pick<AdvancedSearcher, 'config'> {
  /** Where the server offers nothing. */
  fallback?: PopupBanner
}

const page = 'search_list_contact.advanced_select'

async function load(): Promise<Loaded> {
  const [{ member_search_rn_switch }, marketing] = await Promise.all([
    getVariables({ member_search_rn_switch: '0' }),
    getMemberMarketingCached(page).catch((): MemberMarketing => ({})),
  ])
  return { isRemote: Number(member_search_rn_switch) === 1, data: marketing.data }
}

/** What the panel that narrows a search offers: a banner of our own, and the server's way to the advanced search. */
export function useSelectPopup({ qiuzhi_or_zhaopin, isMember, isSalesProspect }: Viewer): SelectPopup {
  const [loaded, setLoaded] = useState<Loaded>()
  useEffect(() => {
    load().then(setLoaded)
  }, [])
  if (!loaded) return {}
  if (loaded.isRemote) return { config: loaded.data?.['more_select_popup.advanced_search'] ?? {} }
  const isOffered = !isMember && !(qiuzhi_or_zhaopin === 'qiuzhi' && isSalesProspect)
  return { fallback: isOffered ? BANNER_MAPS[`${qiuzhi_or_zhaopin}_no_member`] : undefined }
}
