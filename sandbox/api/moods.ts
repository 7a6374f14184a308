/** How the demo API behaves, for a request that names it in the header `x-mood`. */
export const moods = {
  normal: '正常',
  slow: '缓慢',
  failing: '出错',
  failingStart: '第一页出错',
  failingThird: '第三页出错',
  empty: '没有数据',
  expired: '登录过期',
  captcha: '需要验证码',
  late: '回复太晚',
  page: '不是 JSON',
  offline: '断网',
} as const

export type Mood = keyof typeof moods

export const moodHeader = 'x-mood'
