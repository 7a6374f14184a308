/*
 * Both functions build a web address on AppConfig.node and open it. openJudgePage first checks the
 * card and offers to complete it when the status or the figure falls short, then picks the guide
 * or the detail page by `judge`. openWorkExpJudgePage goes straight to the guide for one job and
 * calls the closing handler afterwards.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { WorkExp } from '@/core/member/WorkExp'
import { showDialog } from '@/core/message/showDialog'
import { openCreateCard } from '@/core/navigation/openers/openCreateCard'
import { openWebPage } from '@/core/navigation/openSchema'
import { addQueryStr, appendParams } from '@/core/util/urls'
import type { UInfo } from '@/page/person/data/UInfo'
import { isBasicInfoCompleted } from '@/page/person/profileStatus'

/** Leads to the verification of who somebody is, or to what is missing for it. */
export function openJudgePage(
  memberId: number | string,
  judge: number | undefined,
  uinfo: Pick<UInfo, 'status'> | undefined,
  figure: number | string | undefined,
  query: string,
  isEducation = false,
) {
  // A missing status passes, since only one code counts as incomplete, while a missing or
  // non-numeric figure becomes NaN and stops the member here.
  if (!isBasicInfoCompleted(uinfo?.status) || !(Number(figure) > 0)) {
    showDialog('提示', '你需要进一步完善名片才能进行认证', [
      { text: '取消' },
      { text: '去完善', onPress: () => openCreateCard() },
    ])
  } else if (judge === 0) {
    const title = isEducation ? '教育经历认证' : '职业身份认证'
    openWebPage(addQueryStr(`${AppConfig.node}contact/auth_guide`, query), title, false)
  } else {
    // An undefined `judge` ends up here too, as only 0 leads to the guide.
    const page = appendParams(`${AppConfig.node}profile/auth_detail`, { dstu: memberId })
    openWebPage(addQueryStr(page, query), '认证', false)
  }
}

interface WorkJudge {
  exp?: Pick<WorkExp, 'id' | 'cur'>
  from?: string
  fromchain?: string
  exp_scene?: string
  /** Mostly closes the page that asks. */
  closeHandler?: () => void
}

const label = 'profile_exp_judge_util'

/** Leads to the verification of one job. */
export function openWorkExpJudgePage(options: WorkJudge = {}) {
  const { exp = {}, from = label, fromchain = label, exp_scene = 'work', closeHandler } = options
  // Without `exp` the id is undefined and the type is 'work'; only a `cur` of exactly 1 gives
  // 'curWork'.
  const query = { id: exp.id, expType: exp.cur === 1 ? 'curWork' : 'work', from, fromchain, exp_scene }
  openWebPage(appendParams(`${AppConfig.node}contact/auth_guide`, query), '职业认证', false)
  closeHandler?.()
}
