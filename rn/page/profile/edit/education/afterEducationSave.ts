/*
 * Decides what happens after studies are saved. The origin in the route is tested first, and the
 * first match returns: going back, on to the judge page, on to the rank page, or simply closing.
 * Any other origin may open schoolmates for a new entry before the editor closes, with a toast if
 * nothing came of that.
 */
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { openEduRecommend } from '@/core/navigation/openers/openEduRecommend'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { isSameId } from '@/core/util/isSameId'
import { openWorkExpJudgePage } from '@/page/person/openJudgePage'
import { closeEditor } from '@/page/profile/edit/editor/closeEditor'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import type { Saved } from '@/page/profile/edit/editor/saveEdited'
import { eduFroms } from '@/page/profile/edit/store/froms'

const done = '保存成功'

/** Where saved studies lead, by where the member came from. */
export async function afterEducationSave(editor: ExperienceEditor, saved: Saved) {
  const { page, route, isSet } = editor
  const { exp, fromTop } = saved
  // Shared by the early ways out. The close at the end does not set `closesSelf` and hands over
  // `jumpData` instead.
  const close = () => closeEditor(editor, { fromTop, closesSelf: true })
  const from = route.from ?? ''

  // The message travels with `goBack`, and neither the toast nor `closeEditor` below is reached.
  if (from === 'job_detail_accept_talk' || from === 'job_list_complete_banner') return goBack(page.react_id, 0, done)
  if (from === 'certification_guide') {
    // Passes on where the member was before the guide, since `from` itself only names the guide.
    const way = { from: route.origin_from, fromchain: route.origin_fromchain }
    openWorkExpJudgePage({ exp, ...way, exp_scene: 'education' })
    return close()
  }
  if (from === 'rank_guide' || from === 'rank_card_guide') {
    openNodePage('contact/rank_detail', { u2: page.auth_info.u })
    return close()
  }
  if (eduFroms.renderResumeGuide.includes(from)) return close()

  // Awaited before closing because `closeEditor` needs the result. An entry that is not new, a
  // flow that hides schoolmates and a failed request all give undefined, which leads to the toast.
  const jumpData = showsSchoolmates(editor, saved) ? await openSchoolmates(editor, saved) : undefined
  if (!jumpData && !isSet('hideSaveToast')) toast(wordsFor(editor, saved))
  closeEditor(editor, { fromTop, jumpData })
}

/** People whom the member may know from there. Who is still registering has other things to do. */
const showsSchoolmates = ({ isSet }: ExperienceEditor, { isNew }: Saved) =>
  isNew && !['hideFriendsTagsPage', 'registerFlow', 'newRegFormStyle'].some(isSet)

const openSchoolmates = ({ isInGuideFlow, page: { auth_info, req } }: ExperienceEditor, { exp }: Saved) =>
  // There may be nobody.
  openEduRecommend(isInGuideFlow, exp, auth_info, req).catch(() => undefined)

function wordsFor({ route }: ExperienceEditor, { exp, user }: Saved) {
  // Looks at the entry in the saved `user`, not at `exp`. With a `sus_school` there and the scene
  // 'Editbusiness_card' the member reads that the entry is under review; in another scene, or if
  // the entry is not found, the usual message appears.
  const stored = user.education?.find(({ id }) => isSameId(id, exp.id))
  const isReviewed = stored?.sus_school || stored?.sus_department || stored?.sus_description
  return route.scene === 'Editbusiness_card' && isReviewed ? '经历审核中，稍后更新到当前身份' : done
}
