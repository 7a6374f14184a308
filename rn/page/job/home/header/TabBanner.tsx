import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useClosedBanner } from '@/page/job/home/header/useClosedBanner'
import { type JobBanner, JobListBannerCard } from '@/page/job/list/JobListBannerCard'

interface Props {
  banner: JobBanner
  /** A membership runs: its banner is closed apart from that for everybody else. */
  isMember: boolean
}

const { Box, Close } = makeParts(() => ({
  Box: view({}),
  Close: touchable({ position: 'absolute', top: 8, right: 12, padding: 6 }),
}))

/** The banner of the job tab, until the member closes it for a while. */
export function TabBanner({ banner, isMember }: Props) {
  const [isClosed, close] = useClosedBanner(isMember ? 'job_index_buy_exp_banner' : 'job_member_buy_exp_banner')
  if (isClosed !== false || !banner.title) return null
  return (
    <Box>
      <JobListBannerCard data={banner} isHomeStyle isSubscribeTrackExp2 />
      <Close accessibilityLabel="关闭" hitSlop={8} onPress={close}>
        <IconPicture kind="close" size={10} color="#FFFFFF" />
      </Close>
    </Box>
  )
}
