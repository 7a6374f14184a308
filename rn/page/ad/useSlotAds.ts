import useSWR from 'swr'
import { usePageContext } from '@/core/page/PageContext'
import { getAdData } from '@/page/ad/getAdData'

const once = { revalidateIfStale: false, revalidateOnReconnect: false }

/** The ads of a slot: a page asks for them once, wherever it shows them. Nothing is asked without a slot. */
export function useSlotAds(slot?: Parameters<typeof getAdData>[0]) {
  const { react_id } = usePageContext()
  const key = slot && (['ads of a slot', react_id, slot] as const)
  return useSWR(key, ([, , asked]) => getAdData(asked), once).data?.ad_list
}
