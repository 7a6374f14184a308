// What a recruiter does with a résumé.
export const PASS_PRIMARY_FILTER = 1
export const MARK_NOT_FIT = 2
export const RECOVER_PASS_FILTER = 3
export const VIEWED = 4
export const CONTINUE_CHAT = 5

// How far a received résumé is.
export const RC_STATUS_DEFAULT = 0
export const RC_STATUS_PENDING = 1
export const RC_STATUS_ADOPT = 2
export const RC_STATUS_INAPPROPRIATE = 3

// The gap beside the job modules, and both together.
export const JOB_MODULE_SIDE_GAP_V6 = 12
export const JOB_MODULE_BOTH_SIDES_GAP_V6 = 24
export const JOB_MODULE_SIDE_GAP_V5 = 16
export const JOB_MODULE_BOTH_SIDES_GAP_V5 = 32

// Screens of the positions that are placed on top.
export const SuperExposureJobList = 'SuperExposureJobList'
export const ExposurePosition = 'ExposurePosition'
export const superExposureEffect = 'superExposureEffect'
export const RecentlyExpired = { title: '当前职位近期已约满', subTitle: '建议更换职位尝试' }

/** The states of such a booking, and what can be done about each. */
export const EXPOSURE_STATUS = [
  { status: 1, text: '预约成功', actionText: '取消预约', background: 'rgba(0, 82, 255, 0.1)', color: '#0052FF' },
  { status: 2, text: '预约失败', actionText: '重新预约', background: 'rgba(255, 0, 31, 0.1)', color: '#FF001F' },
  { status: 3, text: '预约取消', actionText: '重新预约', background: '#F4F5FA', color: '#6E727A' },
  { status: 4, text: '置顶中', background: '#E9F5EC', color: '#16AB6A' },
  { status: 5, text: '已结束', background: '#F4F5FA', color: '#6E727A' },
]
