// What the seeker's menu entries are called.

export const RESUME_AND_PRIVACY = '简历与隐私'
export const JOBS_HUNTING_UPDATES = '求职动态'
export const JOB_DELIVERY_PROGRESS = '投递进度'
export const JOB_SUBSCRIBE = '职位订阅'
