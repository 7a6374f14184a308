import { AppConfig } from '@/core/config/AppConfig'
import { getResourceUri } from '@/core/share/getResourceUri'
import membership from '@/resource/member/membership.png'

/** What the member looks for: a job, or somebody to hire. */
export type SearchMode = 'qiuzhi' | 'zhaopin'

export interface PopupBanner {
  banner?: string
  banner_target?: string
  banner_title: string
  text?: string
}

const memberCentre = (fr: string) => ({
  banner: getResourceUri({ url: membership }),
  banner_target: `${AppConfig.node}uh_memlist?tpl=show&fr=${fr}`,
  banner_title: '购买会员',
})

/** What the panel that narrows a search offers where the server says nothing. */
export const BANNER_MAPS: Record<SearchMode | `${SearchMode}_no_member`, PopupBanner> = {
  zhaopin_no_member: memberCentre('recruiter_big_search'),
  zhaopin: { text: '招聘会员智能搜索', banner_title: '会员权益' },
  qiuzhi_no_member: memberCentre('search_tips'),
  qiuzhi: { text: '销售会员智能搜索', banner_title: '会员权益' },
}
