import type { ComponentProps } from 'react'
import type { getAdData } from '@/page/ad/getAdData'
import InFeedAdListTemplate from '@/page/ad/template/InFeedAdListTemplate'
import { useSlotAds } from '@/page/ad/useSlotAds'

type Slot = Pick<Parameters<typeof getAdData>[0], 'z' | 'theme_id' | 'fid' | 'api_version'>

interface Props extends Slot, Omit<ComponentProps<typeof InFeedAdListTemplate>, 'adData'> {}

/** The ad of a slot, below what the page shows. Nothing stands there until it is here. */
export const AdSlotView = ({ z, theme_id, fid, api_version, ...look }: Props) => (
  <InFeedAdListTemplate {...look} adData={useSlotAds({ z, theme_id, fid, api_version })} />
)
