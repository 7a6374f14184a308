import { tryShowJobPostLimitDialog } from '@/page/recruit/publish/after/tryShowJobPostLimitDialog'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'
import type { PublishReply } from '@/page/recruit/publish/data/publishApi'

/** Opens the dialog that says what is missing, where the server has published nothing for want of it. */
export function noticeNotPublished(store: PublishStore, reply: PublishReply) {
  const { page, route, dot } = store
  if (tryShowJobPostLimitDialog(store, reply, { context: page, dot, sourcePage: 'publish_job', ejid: route.ejid }))
    return true
  const { company_recruit_paper: companyRecruitPaperData } = reply
  if (companyRecruitPaperData) store.update({ companyRecruitPaperData })
  return Boolean(companyRecruitPaperData)
}
