import { getWorkExpById } from '@/core/member/experiences'
import { toast } from '@/core/message/toast'
import { kel_get } from '@/core/request/kel_get'
import { refusalText } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import type { Saved } from '@/page/profile/edit/editor/saveEdited'
import { froms } from '@/page/profile/edit/store/froms'

// Job seekers can hide their résumé from a company. From the one on their card it always is hidden.

const always = '名片经历默认自动屏蔽，无法修改'

/** What the member has chosen. No path tells how it stands: without a choice, nothing is sent. */
const choiceIn = ({ state }: ExperienceEditor) => state.companyBlockSwitchOn as boolean | undefined

const isOffered = ({ route }: ExperienceEditor) =>
  froms.myResumeAddAndEditFrom.includes(route.from ?? '') && route.resume_privacy === 1

const isOnCard = ({ state: { exp, myInfo }, isNewExp }: ExperienceEditor) =>
  !isNewExp() &&
  exp.company === myInfo.company_info?.stdname &&
  isSameId(exp.cid, myInfo.cid) &&
  getWorkExpById(myInfo, exp.id)?.cur === 1

export const companyShield = (editor: ExperienceEditor) => ({
  enableCompanyBlock: isOffered(editor),
  toggleCompanyBlockSwitch() {
    editor.track('bottom.shield_company.click')
    if (isOnCard(editor)) toast(always)
    else editor.choose({ companyBlockSwitchOn: !choiceIn(editor) })
  },
})

/** Once a job is the one on the card, the switch says nothing. Answers whether the member was told so. */
export function tellAlwaysHidden(editor: ExperienceEditor, { exp, user }: Saved) {
  const isTold = isOffered(editor) && exp.company === user.company && !choiceIn(editor)
  if (isTold) toast(always)
  return isTold
}

/** Hides the résumé from the company of a job that was saved, or shows it again. */
export async function saveCompanyShield(editor: ExperienceEditor, { exp: { company }, user }: Saved) {
  const choice = choiceIn(editor)
  if (choice === undefined || (company === user.company && !choice)) return
  const cid = user.work_exp?.find(job => job.company === company)?.cid
  const query = { set_privacy_open: Number(choice), company, cid }
  try {
    await kel_get('job/v3/privacy/save_private_company?', query, undefined, { outlivesPage: true })
  } catch (error) {
    const msg = `经历已保存，屏蔽简历未成功：${refusalText(error, '请再保存一次')}`
    throw { msg, message: msg }
  }
}
