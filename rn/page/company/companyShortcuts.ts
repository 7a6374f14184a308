import type { ImageSourcePropType } from 'react-native'
import album from '@/resource/company/album.png'
import jobs from '@/resource/company/jobs.png'
import posts from '@/resource/company/posts.png'

export interface CompanyShortcut {
  icon?: ImageSourcePropType
  name?: string
  /** The company's page is opened with it as `tab`. */
  id?: number
  /** The tab on which that begins. */
  default_tab?: number
}

export const Tab_LIST: readonly CompanyShortcut[] = [
  { icon: album, name: '公司相册', id: 4, default_tab: 1 },
  { icon: jobs, name: '热门岗位', id: 2, default_tab: 2 },
  { icon: posts, name: '员工动态', id: 1, default_tab: 3 },
]
