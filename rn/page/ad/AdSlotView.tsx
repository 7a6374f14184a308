import type { ComponentProps } from 'react'
import useSWR from 'swr'
import { usePageContext } from '@/core/page/PageContext'
import { getAdData } from '@/page/ad/getAdData'
import InFeedAdListTemplate from '@/page/ad/template/InFeedAdListTemplate'

type Slot = Pick<Parameters<typeof getAdData>[0], 'z' | 'theme_id' | 'fid' | 'api_version'>

interface Props extends Slot, Omit<ComponentProps<typeof InFeedAdListTemplate>, 'adData'> {}

const once = { revalidateIfStale: false, revalidateOnFocus: false, revalidateOnReconnect: false }

/** The ad of a slot, below what the page shows. It is asked for once, and nothing stands there until it is here. */
export function AdSlotView({ z, theme_id, fid, api_version, ...look }: Props) {
  const { react_id } = usePageContext()
  const slot = { z, theme_id, fid, api_version }
  const { data } = useSWR(['ad slot', react_id, slot], () => getAdData(slot), once)
  return <InFeedAdListTemplate {...look} adData={data?.ad_list} />
}
