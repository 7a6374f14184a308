import type { MemberState } from '@/components/member/MemberState'

type Id = number | string
type Flag = number | boolean

/** One post or card of a feed. Its content lies in the block of its card style. */
export interface FeedItem {
  id?: Id
  /** Made when the item first enters a list. */
  uuid?: string
  /** The client's own mark of a post that has no id yet. */
  hash?: number
  request_id?: string
  /** Its show record has been sent. */
  exposed?: boolean
  config?: FeedConfig
  common?: FeedCommon
  style1?: PostBlock
}

export interface FeedConfig {
  /** An app route that a tap opens in place of the detail page. */
  target?: string
  exclude_detail?: Flag
  is_collected?: Flag
  show_pings?: string[]
  click_pings?: string[]
}

export interface FeedCommon {
  action_bar?: ActionBarData
  attitude?: { selected_like_type?: number; like_results?: LikeResult[] }
}

export interface ActionBarData {
  liked?: number
  like_cnt?: number
  comment_cnt?: number
  share_cnt?: number
  selected_like_type?: number
  like_results?: LikeResult[]
  like_pings?: string[]
}

/** How many members chose one of the like kinds. */
export interface LikeResult {
  type: number
  name: string
  icon: string
  count?: number
}

/** A real-name post. */
export interface PostBlock {
  header: PostHeader
  title?: string
  text?: string
  imgs?: PostImage[]
  like_style?: Flag
  is_job_qa?: Flag
  like_list?: Liker[]
}

export interface PostHeader {
  /** The author's name. */
  title: string
  /** Who the author is: company and position. */
  desc?: string
  time_subtitle?: string
  /** The app route of the author's profile. */
  target?: string
  avatar_card: { avatar: { icon_url?: string; author_uid?: Id } }
  mem_info?: MemberState
}

export interface PostImage {
  /** The small picture for lists. */
  turl: string
  url: string
  w: number
  h: number
}

export interface Liker {
  id: Id
  name: string
  avatar?: string
}
