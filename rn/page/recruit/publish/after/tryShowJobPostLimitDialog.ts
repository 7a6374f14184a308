import { getJobPostLimit, type NoticeOptions } from '@/page/recruit/limit/jobPostLimit'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'

/** Opens the notice of the publish limit where the reply carries one, and says whether it does. */
export function tryShowJobPostLimitDialog(store: PublishStore, reply: object, options: NoticeOptions = {}) {
  if (!getJobPostLimit(reply)) return false
  store.update({ jobPostLimitData: reply, jobPostLimitOptions: options })
  return true
}
