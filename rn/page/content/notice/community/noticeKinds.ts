/*
 * Holds the fixed facts about each kind of notice, looked up by the server's notice_type: title,
 * icon, list page, status texts and the name used in records. The store merges a config into each
 * entry it loads and drops entries that have none, so a new kind needs its line in ITEM_CONFIGS
 * before the hub can show it.
 */
import type { ImageSourcePropType } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import comment from '@/resource/notice/comment.png'
import follow from '@/resource/notice/follow.png'
import followContent from '@/resource/notice/followContent.png'
import invite from '@/resource/notice/invite.png'
import like from '@/resource/notice/like.png'

/** The kinds that have a badge, as `notice_type` names them. Invitations are -1. */
export const TAB_BADGE_TYPE = { comment: 1, like: 2, follow: 16, follow_content: 17 } as const

/**
 * A kind that is missing here is recorded with an undefined notice_type, so keep the keys the same
 * as in ITEM_CONFIGS.
 */
export const NOTICE_TYPE_TRACK_NAME: Record<string, string> = {
  1: 'comment',
  2: 'like',
  16: 'follow',
  17: 'followcontent',
  '-1': 'invite',
}

export interface NoticeKindConfig {
  _title: string
  _icon: string
  /** Where all notices of the kind are listed. */
  _target: string
  /** 1 when there are new notices, 2 when there are none. */
  _statusLabels: Record<1 | 2, string>
}

/**
 * The target must already hold a query, because the hub appends &originalNewCnt=12 or the like to
 * it.
 */
const kind = (_title: string, icon: ImageSourcePropType, component: string, news: string): NoticeKindConfig => ({
  _title,
  _icon: getResourceUri({ url: icon }),
  _target: `vornkelto://rct?component=${component}&fr=community_notice`,
  _statusLabels: { 1: news, 2: '没有新通知' },
})

export const ITEM_CONFIGS: Record<string, NoticeKindConfig> = {
  1: kind('评论和@', comment, 'CommunityNoticeComment', '收到新的评论或@'),
  2: kind('点赞', like, 'CommunityNoticeLike', '收到新的赞'),
  16: kind('新增关注', follow, 'CommunityNoticeFollow', '有人关注了你'),
  17: kind('关注内容更新', followContent, 'CommunityNoticeFollowContent', '关注帖子有新评论'),
  '-1': kind('邀请参与', invite, 'CommunityNoticeInvite', '有人向你提问'),
}
