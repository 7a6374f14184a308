import { CommentUserNameType } from '@/page/content/comment/userNames'

export const COMMENT_HINTS = ['友善发言，彼此成就', '栖友一场，知无不言']
export const COMMENT_WIFI_HINT = '使用4G/5G网络，发言更安全'
export const GOSSIP_COMMENT_HINTS = [...COMMENT_HINTS, '社区身份发言，隐私保护更安全', COMMENT_WIFI_HINT]
export const SCORE_GOSSIP_COMMENT_HINTS = [
  '您觉得可以评几分？',
  '希望您留下宝贵的建议',
  '分享一下您的看法吧',
  '不想写评论？可以只评分哦',
  '1到5分，您觉得可以得几分',
]

export const pickHint = (hints: readonly string[]) => hints[Math.floor(Math.random() * hints.length)] || hints[0] || ''

interface Writer {
  /** The kind of name that is chosen. */
  username_type?: number
  isWifi?: boolean
  allowsRealNameOnly?: boolean
}

/** What stands in an empty input. */
export function commentPlaceholder({ username_type, isWifi, allowsRealNameOnly }: Writer) {
  if (allowsRealNameOnly) return '根据作者设置，仅限实名评论'
  // Colleagues on the same Wi-Fi could guess who writes under another name.
  return isWifi && username_type !== CommentUserNameType.realName ? COMMENT_WIFI_HINT : pickHint(COMMENT_HINTS)
}
