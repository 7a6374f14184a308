/*
 * Manages a recruiter's personal and corporate groups of talents. Both kinds go through the same
 * helpers, with `BankKind` selecting the list and its limit, and a loop registers the add, modify
 * and delete routes for each kind. Groups hold only talent ids, so a talent may stand in several,
 * and the records are joined in when a list is asked for. Refusals are thrown as `ApiError` before
 * a group is changed.
 */
import { type Context, Hono } from 'hono'
import { type BankKind, collector, movesInBank, type TalentGroup, talentBank } from '../../world/recruit/talentBank'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { talentRecord } from './talentRecord'

const most = { personal: 10, corporate: 20 }

const bankIn = ({ var: { world, member } }: Context<ApiEnv>) => talentBank(world, member.id)

/** The names of the groups that hold a talent. */
const groupNames = (c: Context<ApiEnv>, uid: number) =>
  [...(c.var.member.id === collector ? bankIn(c).corporate : []), ...bankIn(c).personal]
    .filter(({ talents }) => talents.includes(uid))
    .map(({ name }) => name)
    .join('/')

function findGroup(c: Context<ApiEnv>, kind: BankKind, id: unknown) {
  // Ids arrive as text, hence `Number`; a missing one becomes NaN, matches no group and ends in
  // the 404 below.
  const group = bankIn(c)[kind].find(group => group.id === Number(id))
  if (!group) throw new ApiError(404, '分组不存在')
  return group
}

/**
 * Only the test for emptiness trims the name; it is compared and returned as sent. The caller
 * decides which groups count as rivals.
 */
function checkName(groups: TalentGroup[], name = '') {
  if (!name.trim()) throw new ApiError(1, '分组名不能为空')
  if (groups.some(group => group.name === name)) throw new ApiError(1, '已有同名分组')
  return name
}

function addGroup(c: Context<ApiEnv>, kind: BankKind) {
  const groups = bankIn(c)[kind]
  // The limit is checked before adding: a tenth personal group still goes in, an eleventh is
  // refused.
  if (groups.length >= most[kind]) throw new ApiError(1, '分组已达到上限')
  const name = checkName(groups, c.var.params.name)
  // Ids are gathered over the whole bank and not just this kind, so a new id is unique across
  // both. A highest id of 74005 gives 74006, and an empty bank starts at 74001.
  const ids = Object.values(bankIn(c)).flatMap(groups => groups.map(({ id }) => id))
  const group = { id: Math.max(74_000, ...ids) + 1, name, talents: [] }
  groups.unshift(group)
  return ok(c, { code: 0, data: { id: group.id, name } })
}

/**
 * The `Set` counts a talent once even if several groups hold it: groups of 3 and 2 that share one
 * talent show 3 and 2 in their rows, but 4 as the total.
 */
const summary = (kind: BankKind, groups: TalentGroup[]) => ({
  rows: groups.map(({ id, name, talents }) => ({ id, name, talent_total: talents.length })),
  talent_total: new Set(groups.flatMap(({ talents }) => talents)).size,
  group_max_cnt: most[kind],
})

/** Whose chats of today are used up. */
const silent = 1133
/**
 * Spread into the replies of both talent lists, so the two agree on whether the recruiter may
 * still write.
 */
const allowance = ({ var: { member } }: Context<ApiEnv>) =>
  member.id === silent ? { can_send: false, limit_tip: '今日沟通次数已用完，明天再来' } : { can_send: true }

/** The recruiter's talent bank. */
export const bank = new Hono<ApiEnv>().basePath('/web/sdk/jobs/talent_bank')

bank.get('/manage_list', c =>
  ok(c, {
    mbr_group: summary('corporate', bankIn(c).corporate),
    user_group: summary('personal', bankIn(c).personal),
  }),
)

// `as const` keeps `kind` a literal type, which the helpers need to index the bank and the limits.
for (const [kind, path] of [
  ['personal', 'user_group'],
  ['corporate', 'mbr_group'],
] as const) {
  bank.get(`/add_${path}`, c => addGroup(c, kind))

  bank.get(`/modify_${path}`, c => {
    const group = findGroup(c, kind, c.var.params.id)
    // The group itself is left out of the comparison, so saving it under its present name is not
    // taken for a duplicate.
    const others = bankIn(c)[kind].filter(other => other !== group)
    group.name = checkName(others, c.var.params.name)
    return ok(c, { code: 0 })
  })

  bank.get(`/delete_${path}`, c => {
    const groups = bankIn(c)[kind]
    // For an unknown id `findGroup` throws before `splice` runs. Otherwise `indexOf` could give -1
    // and the last group would be removed.
    groups.splice(groups.indexOf(findGroup(c, kind, c.var.params.group_id)), 1)
    return ok(c, { code: 0 })
  })
}

bank.get('/get_talent_list', c => {
  const { user_group_id, mbr_group_id } = c.var.params
  // A personal group id has precedence. With neither id the corporate lookup fails and answers
  // 404.
  const group = user_group_id ? findGroup(c, 'personal', user_group_id) : findGroup(c, 'corporate', mbr_group_id)
  const { items, remain } = pageOf(c, group.talents)
  const data = items.map(uid => ({ ...talentRecord(c, uid), group_name: groupNames(c, uid) }))
  return ok(c, { data, remain, ...allowance(c) })
})

bank.get('/get_dynamic_list', c => {
  const { world, member } = c.var
  const { items, remain } = pageOf(c, movesInBank(world, member.id))
  // `hours` counts back from the start of the world, so a move with 2 hours lies 7,200,000
  // milliseconds before it.
  const data = items.map(({ id, uid, words, hours }) => ({
    ...talentRecord(c, uid),
    ddid: id,
    crtime: world.start - hours * 3_600_000,
    group_name: groupNames(c, uid),
    tips_ex: { prefix: '{ta}', content: { text: words }, suffix: '' },
  }))
  return ok(c, { data, remain, ...allowance(c) })
})

bank.get('/group_list', c => {
  const uid = Number(c.var.params.uid2)
  // Lists all groups of a kind and marks those that already hold the talent, so a dialog can show
  // the present choice.
  const list = (kind: BankKind) =>
    bankIn(c)[kind].map(({ id, name, talents }) => ({ id, name, selected: talents.includes(uid) }))
  return ok(c, { code: 0, user_group: { list: list('personal') }, mbr_group: { list: list('corporate') } })
})

/** What the host's own dialog asks. */
export const pool = new Hono<ApiEnv>().basePath('/open/enterprise/talent_pool')

pool.get('/user_group/add', c => addGroup(c, 'personal'))
pool.get('/mbr_group/add', c => addGroup(c, 'corporate'))

pool.get('/group_talent/modify', c => {
  const { uid, user_group_ids, mbr_group_ids } = c.var.params
  const changed = { personal: user_group_ids, corporate: mbr_group_ids }
  for (const kind of ['personal', 'corporate'] as const) {
    // Groups of a kind that was not offered stay as they are.
    const ids = changed[kind]?.split(',').map(Number)
    // Absent and empty differ: an absent list skips the kind, while an empty text becomes the list
    // [0], so the talent leaves each group whose id is not in it.
    if (!ids) continue
    for (const group of bankIn(c)[kind]) {
      // Taking the talent out first keeps it from standing twice in a group that is chosen again;
      // it then moves to the end.
      const others = group.talents.filter(id => id !== Number(uid))
      group.talents = ids.includes(group.id) ? [...others, Number(uid)] : others
    }
  }
  return ok(c, { code: 0 })
})
