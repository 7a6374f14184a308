import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { codeOf, messageOf } from '@/core/request/Reply'
import { err_to_msg } from '@/core/request/RequestError'
import { type GroupKind, groupKinds } from '@/page/recruit/bank/talentGroups'
import { talentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

const group = record({ id, name: text, talent_total: number }, 'id')
export interface TalentGroup extends Shaped<typeof group> {}

const groups = record({ rows: listOf(group), talent_total: number, group_max_cnt: number })
const manageList = readAs(record({ user_group: groups, mbr_group: groups }))

/** The groups of the talent bank, by their kind. */
export async function fetchBank() {
  const { user_group = {}, mbr_group = {} } = manageList(await ask('manage_list'))
  return { personal: user_group, corporate: mbr_group }
}
export type TalentBank = Awaited<ReturnType<typeof fetchBank>>

const ask = (path: string, params: object = {}) =>
  workbenchGet(`sdk/jobs/talent_bank/${path}`, { ...params, client: 'app' })

const changed = readAs(record({ code: number, msg: text, data: record({ id }) }))

/** What the recruiter decides is told also when the page is gone. */
async function change(path: string, params: object) {
  const options = { outlivesPage: true }
  const reply = await workbenchGet(`sdk/jobs/talent_bank/${path}`, { ...params, client: 'app' }, options)
  const answer = changed(reply)
  if (codeOf(answer.code ?? 0) !== 0) throw answer.msg
  return answer
}

export const lostText = '网络好像有问题~'

/** Why a change was refused, or the caller's words where no answer came. */
export const refusalOf = (error: unknown, lost = lostText) => (error instanceof Error ? lost : err_to_msg(error, lost))

export const addGroup = (kind: GroupKind, name: string) => change(`add_${groupKinds[kind].path}`, { name })

export const renameGroup = (kind: GroupKind, id: TalentGroup['id'], name: string) =>
  change(`modify_${groupKinds[kind].path}`, { name, id })

export const deleteGroup = (kind: GroupKind, group_id: TalentGroup['id']) =>
  change(`delete_${groupKinds[kind].path}`, { group_id })

const talents = readAs(record({ data: listOf(talentItem), remain: number, can_send: flag, limit_tip: text }))

const failed = '网络错误，请重试'

async function fetchTalents(path: string, params: { page: number; count: number; fr?: string }) {
  try {
    const reply = await ask(path, params)
    if (reply.result !== 'ok' || messageOf(reply)) throw messageOf(reply) || failed
    const { data = [], remain, can_send = true, limit_tip: limitTip = '' } = talents(reply)
    return { list: data, remain, extra: { canSend: Boolean(can_send), limitTip } }
  } catch (error) {
    // The footer of a list has no room for the reason.
    if (params.page > 0) toast_error_handler(error, failed)
    throw error
  }
}

export const pageSize = 20

/** A page of the talents in a group. */
export const fetchGroup = (params: { page: number; fr: string }) =>
  fetchTalents('get_talent_list', { ...params, count: pageSize })

/** A page of what the talents of the bank have done lately. */
export const fetchMoves = (page: number) => fetchTalents('get_dynamic_list', { page, count: pageSize })
