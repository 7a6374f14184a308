import { getResourceUri } from '@/core/share/getResourceUri'
import right from '@/resource/kit/icon/right.png'

// What the seeker's menu entries are called.

export const RESUME_AND_PRIVACY = '简历与隐私'
export const JOBS_HUNTING_UPDATES = '求职动态'
export const JOB_DELIVERY_PROGRESS = '投递进度'
export const JOB_SUBSCRIBE = '职位订阅'

/** At the end of an entry, before and since the newer look. */
export const RIGHT_ARROW_ICON_URL = getResourceUri({ url: right })
export const NEW_RIGHT_ARROW_ICON_URL = RIGHT_ARROW_ICON_URL
