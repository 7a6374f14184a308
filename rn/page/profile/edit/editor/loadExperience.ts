import { isEmptyObject } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { readEduExp } from '@/core/member/EduExp'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { readWorkExp } from '@/core/member/WorkExp'
import { readAs, record } from '@/core/record/record'
import { filledText, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { err_to_msg } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { toDate } from '@/core/util/months'
import { getVariables } from '@/core/variables/getVariables'
import { checkFields, InfoParamToRefillMap, InterceptTypeToInfoMap, valuesOf } from '@/page/profile/edit/badInput'
import type { Experience } from '@/page/profile/edit/editor/Experience'
import type { ExperienceEditor } from '@/page/profile/edit/editor/ExperienceEditor'

/** `edit_exp_stay_popup`: leaving with changes asks first. `edu_time_test`: the dates of studies follow the degree. */
const editorVariables = { edit_exp_stay_popup: '1', edu_time_test: '1' }

const lists = record({ work_exp: listOf(readWorkExp), education: listOf(readEduExp) })

/** The member's experiences as the server has them. */
export async function askStored({ settings, page }: ExperienceEditor) {
  const { u } = page.auth_info
  const reply = await kel_get(settings.path, { u, visitorid: u }, AppConfig.online_url).then(readAs(lists))
  return (reply[settings.list] ?? []) as Experience[]
}

async function findStored(editor: ExperienceEditor, id: string): Promise<Experience | undefined> {
  const { settings, isSet, state } = editor
  const isMeant = (exp: Experience) => isSameId(exp.id, id)
  const known = (state.myInfo[settings.list] as Experience[] | undefined)?.find(isMeant)
  if (known) return known
  const stored = (await askStored(editor)).find(isMeant)
  // A step whose experience is gone asks for a new one.
  return stored ?? (isSet('isStep') ? { id: 0 } : undefined)
}

/** Fills the form. A new experience needs nothing for it, and whatever the member has typed by then stays. */
export async function loadExperience(editor: ExperienceEditor) {
  const id = editor.route.id ?? ''
  const { isOfStored, kind, route, state } = editor
  // A new job of today, whose end nobody can choose.
  if (!isOfStored && kind === 'work' && route.limit_end_date === 1 && !state.exp.end_date) {
    editor.updateInfo({ end_date: toDate })
  }
  editor.change({ status: isOfStored ? 'loading' : 'finished' })
  getVariables(editorVariables).then(variables => editor.change({ variables }))
  loadSamples(editor)

  const own = await getMyInfoPromise(editor.settings.pageType)
  // News of the member may have come first.
  if (own && isEmptyObject(editor.state.myInfo)) editor.change({ myInfo: own })
  if (isOfStored) {
    const stored = await findStored(editor, id).catch(() => undefined)
    if (!stored) {
      trackCheck(editor, 'no_exp', id)
      return editor.change({ status: 'error' })
    }
    const { exp, tags } = editor.state
    const known = (stored.tags ?? []).map(name => ({ name, checked: true }))
    editor.change({
      status: 'finished',
      oldExp: stored,
      exp: { ...stored, ...exp },
      tags: tags.length > 0 ? tags : known,
    })
  }
  await batchCheckField(editor)
}

const samplesOf = record({ examples: listOf(record({ text: filledText }, 'text')) })

/** What others have written, for the description. Whoever loads the form again gets newer examples. */
async function loadSamples(editor: ExperienceEditor) {
  if (editor.isLoadingSamples) return
  editor.isLoadingSamples = true
  const reply = kel_get('user/v5/enrich_sample?', { bg: editor.settings.short }).then(readAs(samplesOf))
  // Without them the editor of the description is only plainer.
  const loaded = await reply.catch(() => undefined)
  editor.isLoadingSamples = false
  const { samples = loaded } = editor.state
  if (loaded) editor.change({ samples: { ...samples, examples: loaded.examples ?? samples?.examples } })
}

const trackCheck = ({ settings }: ExperienceEditor, action: string, exp_id?: number | string, fields?: object) =>
  ping('profile_batch_check_field_track', { page_type: settings.pageType, action, exp_id, ...fields })

/** Marks the values that the server would refuse by now, and those that the opener names. */
export async function batchCheckField(editor: ExperienceEditor) {
  const { exp } = editor.state
  const types = editor.getNeedCheckList()
  const track = (action: string, fields: object) => trackCheck(editor, action, exp.id, fields)

  const checkList = toJson(types)
  track('getNeedCheckList', { checkList })
  track('begin_req', { checkList, fieldList: toJson(valuesOf(exp, types)) })
  try {
    const { flags, judgements } = await checkFields(exp, types, editor.page.auth_info.u)
    track('req_ok', { resData: toJson(judgements) })
    const now = editor.state.exp
    const refused = editor.settings.judged.flatMap(type => {
      const field = InterceptTypeToInfoMap[type] as keyof Experience
      const refill = InfoParamToRefillMap[field] ?? ''
      // The member may have written something else meanwhile.
      return now[field] === exp[field] && (flags[refill] || editor.isSet(refill)) ? [[refill, true]] : []
    })
    if (refused.length > 0) editor.updateInfo(Object.fromEntries(refused))
  } catch (error) {
    track('req_error', { err_msg: err_to_msg(error) })
  }
}
