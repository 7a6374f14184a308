/*
 * Decides what follows a saved job: which page opens, which toast shows and how the editor closes.
 * Entrances that simply go back come first, then the interception flow, then the question about a
 * high position, and last the pages chosen by origin, which share one close at the end. The editor
 * supplies the route and the flags, saved the job and the user. Helpers look the job up again in
 * user.work_exp, because they read its review and verification fields from there.
 */
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { openExpFriendsTags } from '@/core/navigation/openers/openExpFriendsTags'
import { openExpListPage } from '@/core/navigation/openers/openExpListPage'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { readAs, record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ping_catch_error } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { badProfileIntercept } from '@/page/content/badProfileIntercept'
import { openWorkExpJudgePage } from '@/page/person/openJudgePage'
import { closeEditor } from '@/page/profile/edit/editor/closeEditor'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'
import type { Saved } from '@/page/profile/edit/editor/saveEdited'
import { tellAlwaysHidden } from '@/page/profile/edit/work/companyShield'

const done = '保存成功'
const closingAtOnce = ['job_detail_accept_talk', 'job_list_complete_banner', 'influence_rank_list']

/** Where a saved job leads, by where the member came from. The first that applies is all that happens. */
export async function afterWorkSave(editor: ExperienceEditor, saved: Saved) {
  const { page, route, isSet } = editor
  const { react_id, auth_info } = page
  const close = () => closeEditor(editor, { fromTop: editor.ifTopSave, closesSelf: true })
  const from = route.from ?? ''

  // The words travel with goBack here, so there is no toast call of its own.
  if (closingAtOnce.includes(from)) return goBack(react_id, 350, done)
  if (from === 'MyRatingsPage') {
    toast(done)
    sendNativeBroadcast('review_card_call_success', {})
    return goBack(react_id)
  }
  if (isSet('isChainInterception')) {
    toast(done)
    await badProfileIntercept({ jumpNoDialog: true })
    return close()
  }
  // When the proof page opens, the editor is not closed here: close goes along as that page's
  // closeHandler.
  if (await saveThenGoJudge(saved, close)) return
  // Remembered, so that the last branch does not replace this message with the usual one.
  const isTold = tellAlwaysHidden(editor, saved)

  if (from === 'certification_guide') {
    const way = { from: route.origin_from, fromchain: route.origin_fromchain }
    openWorkExpJudgePage({ exp: saved.exp, ...way, exp_scene: 'work' })
  } else if (from === 'rank_guide' || from === 'rank_card_guide') {
    openNodePage('contact/rank_detail', { u2: auth_info.u })
  } else if (route.pageName === 'new_project') {
    toast(done)
    await openExpList(saved)
  } else {
    // Toast and close wait for the friends page to settle. A failure there is swallowed, so it
    // holds back neither.
    if (showsFriends(editor, saved)) await openFriends(editor, saved)
    if (!isTold && !isSet('hideSaveToast')) toast(wordsFor(editor, saved))
  }
  close()
}

const goal = record({ is_big_company_goal_position: flag })

/** Somebody high up in a large company is asked to prove it. */
async function saveThenGoJudge({ exp, user }: Saved, closeHandler: () => void) {
  const query = { company_name: exp.company, position: exp.position }
  // A failed request counts as no, so that the saved job still leads on in the usual way.
  const { is_big_company_goal_position } = await kel_get('user/v5/check_big_company_and_high_position?', query)
    .then(readAs(goal))
    .catch(() => ({ is_big_company_goal_position: false }))
  const stored = user.work_exp?.find(({ id }) => isSameId(id, exp.id))
  // Only a judge of exactly 0 leads to the proof page. A job that is not found, or that has no
  // judge value, gives undefined and is passed over.
  if (!is_big_company_goal_position || stored?.judge !== 0) return false
  const from = 'profile_exp_big_company_goal_position_save'
  openWorkExpJudgePage({ exp: stored, from, fromchain: from, closeHandler })
  return true
}

/** People whom the member may know from a new job. Who is still registering has other things to do. */
const showsFriends = ({ isSet }: ExperienceEditor, { isNew }: Saved) =>
  isNew && !['hideFriendsTagsPage', 'registerFlow', 'newRegFormStyle'].some(isSet)

const openFriends = ({ page: { auth_info, req } }: ExperienceEditor, { exp }: Saved) =>
  // There may be nobody.
  openExpFriendsTags(false, exp, auth_info, req).catch(() => {})

/**
 * One filled sus_ field of the stored job is enough for the words about the review, but only in
 * the scene Editbusiness_card. Elsewhere a job under review gets the usual words.
 */
function wordsFor({ route }: ExperienceEditor, { exp, user }: Saved) {
  const stored = user.work_exp?.find(({ id }) => isSameId(id, exp.id))
  const isReviewed = stored?.sus_company || stored?.sus_position || stored?.sus_department || stored?.sus_description
  return route.scene === 'Editbusiness_card' && isReviewed ? '经历审核中，稍后更新到当前身份' : done
}

async function openExpList({ exp, user }: Saved) {
  try {
    const own = await getMyInfoPromise('editWorkExpHOC openExpListPage')
    // The list that came with the save goes first, and the own one fills in only if there is none.
    // A missing own record spreads to nothing and does not throw.
    const uinfo = { ...own, work_exp: user.work_exp ?? own?.work_exp }
    openExpListPage({
      uinfo,
      exp_id: exp.id,
      isWork: 1,
      isPreviewingMyPublicProfile: false,
      ta: 'TA',
      noSendRenderData: true,
    })
  } catch (e) {
    // Reported but not thrown on, so afterWorkSave still reaches its close.
    ping_catch_error({ e, error_from: 'editWorkExpHOC openExpListPage catch' })
  }
}
