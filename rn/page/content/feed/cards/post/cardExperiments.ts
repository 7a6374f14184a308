import { useGetVariables } from '@/core/variables/useGetVariables'
import type { JobPostTexts } from '@/page/post/blocks/text/postRules'

// The layouts of post cards between which the server chooses. Each is 0 until it has answered.

export interface JobFeedConfig extends JobPostTexts {
  showJobCard: boolean
  showJobDetailLink: boolean
}

export interface NetworkFeedCardConfig {
  /** When the post was written and who can see it, under the author. */
  showLine3: boolean
  /** The time under the content. */
  showBottomTime: boolean
  showVipBadge: boolean
  adjustLineStyle: boolean
}

const hotJob = () => '岗位热招'
const textOfJob = (text?: string) => text || '发布职位'

const jobLayouts: [JobFeedConfig, ...JobFeedConfig[]] = [
  {
    contentTitle: title => title || '',
    contentText: () => '发布职位',
    numberOfLines: null,
    showJobCard: true,
    showJobDetailLink: false,
  },
  { contentTitle: hotJob, contentText: textOfJob, numberOfLines: 2, showJobCard: true, showJobDetailLink: false },
  { contentTitle: hotJob, contentText: textOfJob, numberOfLines: 3, showJobCard: false, showJobDetailLink: true },
]

const lineLayouts: [NetworkFeedCardConfig, ...NetworkFeedCardConfig[]] = [
  { showLine3: false, showBottomTime: true, showVipBadge: true, adjustLineStyle: false },
  { showLine3: true, showBottomTime: false, showVipBadge: true, adjustLineStyle: true },
  { showLine3: false, showBottomTime: false, showVipBadge: false, adjustLineStyle: true },
]

export const getJobFeedConfig = (layout: number) => jobLayouts[layout] ?? jobLayouts[0]
export const getNetworkFeedCardConfig = (layout: number) => lineLayouts[layout] ?? lineLayouts[0]

export const useJobFeedAB = () => getJobFeedConfig(Number(useVariable('feed_positionpostlayout')))
export const useNetworkFeedCardAB = () => getNetworkFeedCardConfig(Number(useVariable('network_feed_card_info')))

/** On only where it came as a text. */
export const useAddFriendPostAB = () => ({ showNewStyle: useVariable('feed_addfriends_post') === '1' })

function useVariable(name: string) {
  const { data } = useGetVariables({ [name]: '0' })
  return data?.[name]
}
