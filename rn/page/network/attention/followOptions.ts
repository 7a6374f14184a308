/*
 * Holds the options a member can be told about, with the defaults, texts and keys shared around
 * them.
 */
import type { IconKind } from '@/components/icon/iconPictures'
import { AppConfig } from '@/core/config/AppConfig'

interface FollowOption {
  type: string
  text: string
  /** 1 for paying members alone. */
  vip?: 1
  icon: IconKind
}

/** Of what members are told about the people whom they watch closely. */
export const FOLLOW_OPTIONS: FollowOption[] = [
  { type: 'op_login_in', text: '上线提醒', vip: 1, icon: 'bell' },
  { type: 'op_work_update', text: '职业经历变更', vip: 1, icon: 'building' },
  { type: 'op_new_feed', text: '发布新帖子', icon: 'comment' },
]

/**
 * Must match the options with `vip: 1`: the label is drawn by `vip`, but this list decides who is
 * led to a membership.
 */
export const MEMBER_ATTENTION_SPECIAL_OPTIONS = ['op_login_in', 'op_work_update']
export const ATTENTION_DEFAULT_OPTIONS = ['op_new_feed']

export const FOLLOW_LIMIT_DEFAULT_MSG = '特别关注人数已超上限\n升级会员，提高可关注人数'
export const MEMBER_URL_DEFAULT = `${AppConfig.node}uh_memlist?fr=profile_special_attention`

export const SP_ATTENTIPN_PAGE_TIP_LUMET = 'sp_attention_page_tip'
