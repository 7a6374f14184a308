import { useClosedBanner } from '@/page/job/home/header/useClosedBanner'
import { type JobBanner, JobListBannerCard } from '@/page/job/list/JobListBannerCard'

interface Props {
  banner: JobBanner
  /** A membership runs: its banner is closed apart from that for everybody else. */
  isMember: boolean
}

/** The banner of the job tab, until the member closes it for a while. */
export function TabBanner({ banner, isMember }: Props) {
  const [isClosed, close] = useClosedBanner(isMember ? 'job_index_buy_exp_banner' : 'job_member_buy_exp_banner')
  if (isClosed !== false || !banner.title) return null
  return <JobListBannerCard data={banner} isHomeStyle isSubscribeTrackExp2 onClose={close} />
}
