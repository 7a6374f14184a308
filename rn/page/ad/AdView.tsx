import useSWR from 'swr'
import { usePageContext } from '@/core/page/PageContext'
import { getAdData } from '@/page/ad/getAdData'
import { JobAdOffer } from '@/page/ad/JobAdOffer'

/** The places in the list of jobs above which an ad stands. */
export const SHOW_AD_POSITION_INDEX = [3, 13]

/** The slot of job lists. It stands here alone until the server's own is known. */
const z = 13

const once = { revalidateIfStale: false, revalidateOnReconnect: false }

interface Props {
  /** Its place in the list. */
  index?: number
  /** The member has closed it. */
  onClose?: () => void
  /** Members see none. */
  isMember?: boolean
  /** Where the list was opened from. */
  fr?: string
  /** Without the line above. */
  hideBorder?: boolean
}

/** An ad among jobs. All places of a page show the same one, so that it is closed but once. */
export function AdView({ isMember, fr, ...place }: Props) {
  const { react_id } = usePageContext()
  const { data } = useSWR(isMember ? null : ['ads among jobs', react_id, fr], () => getAdData({ z, fr }), once)
  const [ad] = data?.ad_list ?? []
  return ad ? <JobAdOffer {...place} ad={ad} /> : null
}
