/** Of a page. */
export const COUNT = 15
/** Fewer talks are few. */
export const LOW_COMMUNICATED_COUNT = 10

export const TAB_TOTAL = 0
/** Begun by recruiters. */
export const TAB_RECRUITOR = 1
/** Begun by the member. */
export const TAB_CANDIDATE = 2
export const DEFAULT_TAB = TAB_TOTAL

export type ChatTab = typeof TAB_TOTAL | typeof TAB_RECRUITOR | typeof TAB_CANDIDATE

/** As the server names them. */
export const TAB_VALUE = { [TAB_TOTAL]: 'all', [TAB_RECRUITOR]: 'b_recruiter', [TAB_CANDIDATE]: 'c_recruiter' }

export const DEFAULT_EMPTY_TEXT = '最近30天内没有沟通的联系人'
export const TAB_EMPTY_TEXT = {
  [TAB_TOTAL]: DEFAULT_EMPTY_TEXT,
  [TAB_RECRUITOR]: '最近30天内没有招聘方发起沟通',
  [TAB_CANDIDATE]: '最近30天内没有主动发起沟通',
}

export const LOAD_TYPE_COMMUNICATION = 'communication'
export const LOAD_TYPE_ANONYMOUS = 'anonymous'

export const DEFAULT_TIP_TEXT = '最近30天内沟通的联系人低于90%的同行'
