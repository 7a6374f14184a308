/** Who may see what a member's jobs were about. */
export const work_content_limit_options = [
  { value: 'all', text: '公开（所有人可见）', dist: 0, d2only: 0, sort_name: '公开' },
  { value: 'limit_colleague', text: '部分人（屏蔽同事、前同事）', dist: 11, d2only: 0, sort_name: '部分人' },
  { value: 'self_contacts', text: '仅我的人脉（同事、校友等）', dist: 2, d2only: 1, sort_name: '我的人脉' },
  { value: 'self_friend', text: '仅好友', dist: 1, d2only: 1, sort_name: '仅好友' },
  { value: 'only_self', text: '仅自己', dist: 10, d2only: 0, sort_name: '仅自己' },
] as const

/**
 * Looks the choice up by `dist`, not by place in the list: 2 gives 我的人脉 and 10 gives 仅自己. A number
 * that no option has, or none, counts as 公开.
 */
export const workContentLimit = (profile_dist?: number) =>
  work_content_limit_options.find(({ dist }) => dist === profile_dist)?.sort_name ?? '公开'
