import { getWorkExpById } from '@/core/member/experiences'
import { toast } from '@/core/message/toast'
import { kel_get } from '@/core/request/kel_get'
import { isSameId } from '@/core/util/isSameId'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import type { Saved } from '@/page/profile/edit/editor/saveEdited'
import { froms } from '@/page/profile/edit/store/froms'

// Job seekers can hide their résumé from a company. From the one on their card it always is hidden.

const always = '名片经历默认自动屏蔽，无法修改'

/** No path tells how it stands. */
const initCompanyBlockSwitchOn = false

const isOn = ({ state }: ExperienceEditor) => Boolean(state.companyBlockSwitchOn ?? initCompanyBlockSwitchOn)

const isOffered = ({ route }: ExperienceEditor) =>
  froms.myResumeAddAndEditFrom.includes(route('from') ?? '') && Number(route('resume_privacy')) === 1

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
    else editor.change({ companyBlockSwitchOn: !isOn(editor) })
  },
})

/** Saves the switch with the job. Answers whether the member was told something in the place of the usual words. */
export async function saveCompanyBlockJudge(editor: ExperienceEditor, { exp, isNew, user }: Saved) {
  if (!isOffered(editor)) return false
  if (exp.company === user.company && !isOn(editor)) {
    toast(always)
    return true
  }
  if (!isNew && isOn(editor) === initCompanyBlockSwitchOn) return false
  const { company } = exp
  const cid = user.work_exp?.find(job => job.company === company)?.cid
  const query = { set_privacy_open: Number(isOn(editor)), company, cid }
  // The job is saved, whatever becomes of this.
  await kel_get('job/v3/privacy/save_private_company?', query).catch(() => {})
  return false
}
