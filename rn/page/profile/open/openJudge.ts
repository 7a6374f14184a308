/*
 * Starts the verification from a profile, choosing between education and current work by whether
 * the member is studying. The same choice decides the kind of experience, the id sent along and
 * the last argument of `openJudgePage`.
 */
import { showDialog } from '@/core/message/showDialog'
import { currentPage } from '@/core/page/currentPage'
import { toQuery } from '@/core/util/query'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { isStudying } from '@/page/person/data/UInfo'
import { openJudgePage } from '@/page/person/openJudgePage'
import type { OnProfile } from '@/page/profile/open/ProfileProps'

/** Leads to the verification of who the member is. */
export function openJudge({ basicData = {}, pingParams }: OnProfile) {
  const { srcu_blocked, card, uinfo = {}, myCertificationInfo = {} } = basicData
  // A blocked account's tap is recorded as well, since this comes before the check.
  if (pingParams) contact_detail_new_ping(pingParams)
  if (srcu_blocked) {
    showDialog('提示', '您的账号已被封禁，请与栖栖官方服务联系', [{ text: '确定' }])
    return
  }
  const isLearning = isStudying(uinfo)
  const { company, position, name } = uinfo
  // A student gets `education` with `edu_exp_id`, others `curWork` with `work_exp_id`; an unknown
  // id becomes 0.
  const query = toQuery({
    company,
    position,
    name,
    expType: isLearning ? 'education' : 'curWork',
    itemId: (isLearning ? myCertificationInfo.edu_exp_id : myCertificationInfo.work_exp_id) ?? 0,
    from: 'profile_detail',
    fromchain: 'profile_detail',
  })
  openJudgePage(currentPage.auth_info.u ?? '', card?.judge, uinfo, uinfo.figure, query, isLearning)
}
