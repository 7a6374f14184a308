import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { useFetchMemberStatus } from '@/page/network/data/useFetchMemberStatus'
import { isNetworkTabShowActiveAb, isNetworkUseV7Style } from '@/page/network/networkTabs'
import type { PeopleQuery } from '@/page/network/people/PeopleSource'
import { isOn } from '@/page/network/people/useCardLook'

/** What the page's lists of people are asked with. It is settled once the member's `status` is known. */
export function usePeopleQuery() {
  const { req } = usePageContext()
  const { data: status } = useFetchMemberStatus()
  const query: PeopleQuery = {
    req,
    recid: getReqFieldCompatibility(req, 'recid'),
    showsActiveTimes: isNetworkTabShowActiveAb(status),
    isTabV7: isNetworkUseV7Style(req),
    cardAbValue: getReqFieldCompatibility(req, 'cardAbValue'),
    isNetworkNewTag: isOn(getReqFieldCompatibility(req, 'isNetworkNewTag')),
  }
  return { status, query }
}
