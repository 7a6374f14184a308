/*
 * Reads and changes the member's own record: picture, jobs and studies, and business card. The
 * changing routes for experiences and the card first run the new words through `judgeWords`, which
 * throws, and only then write, so a refused request leaves the record as it was. What is written
 * goes to several stores (`careers`, `ownChanges`, `customTitles` and, through `changeWork`, the
 * workplace), and `ownUser` then reads the answer back.
 */
import { omit } from 'es-toolkit'
import { Hono } from 'hono'
import type { EduExp } from '@/core/member/EduExp'
import { isProfessionValid } from '@/core/member/professionPath'
import type { WorkExp } from '@/core/member/WorkExp'
import { careers } from '../../world/careers'
import { customTitles } from '../../world/customTitles'
import { directions, industries, pathByCodes } from '../../world/industries'
import { memberSettings } from '../../world/memberSettings'
import { ownChanges, ownUser } from '../../world/ownUser'
import { changeWork } from '../../world/workplace'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { judgeWords } from './judgeWords'

/** What members change of themselves. Each answer has their whole new record. */
export const ownRecord = new Hono<ApiEnv>().basePath('/open/user/v3')

// The settings are added here alone; the changing routes answer with `ownUser` as it is.
ownRecord.get('/get', c => {
  const { world, member } = c.var
  return ok(c, { user: { ...ownUser(world, member.id), config: memberSettings(world).get(member.id) } })
})

/** What the host does with a new picture. */
ownRecord.get('/set_avatar', c => {
  const { world, member, params } = c.var
  const { avatar } = params
  // Spreads the earlier changes first, because `set` replaces the whole entry and would drop them.
  ownChanges(world).set(member.id, { ...ownChanges(world).get(member.id), avatar, avatar_src: avatar, figure: 1 })
  return ok(c)
})

/**
 * Maps each field whose words are judged to the name that goes out as `field_type` when one is
 * refused.
 */
const fieldCodes: Record<'work_exp' | 'education', Record<string, string>> = {
  work_exp: { company: 'company', position: 'position', department: 'work_department', description: 'work_desc' },
  education: { school: 'school', department: 'edu_department', description: 'edu_desc' },
}

type Experience = WorkExp & EduExp

/** Of jobs with `t` 1 to 3, of studies with 4 to 6: update, add, delete. */
ownRecord.post('/update_bg', c => {
  const { world, member, params } = c.var
  const t = Number(params.t)
  const kind = t > 3 ? 'education' : 'work_exp'
  // With `t` 5 the kind is `education` and (5 - 1) % 3 = 1 picks `add`; with `t` 3 the kind is
  // `work_exp` and index 2 picks `delete`.
  const action = (['update', 'add', 'delete'] as const)[(t - 1) % 3]
  const change = JSON.parse(params.infos ?? '{}') as Experience
  // Tags may come as one string with commas: `a,,b` becomes `a` and `b`.
  if (typeof change.tags === 'string') change.tags = (change.tags as string).split(',').filter(Boolean)
  const career = careers(world).get(member.id)
  if (!career) throw new ApiError(404, '没有找到这段经历')
  const list = career[kind] as Experience[]
  const known = list.find(({ id }) => String(id) === String(change.id))
  if (action !== 'add' && !known) throw new ApiError(404, '这段经历已经不在了')

  if (action === 'delete') {
    Object.assign(career, { [kind]: list.filter(item => item !== known) })
    return ok(c, { user: ownUser(world, member.id) })
  }

  const codes = fieldCodes[kind]
  // Keeps only the fields that differ from the stored entry, so that words already saved are not
  // judged again when another field is edited. For a new entry, every field that has a value
  // counts as changed.
  const written = Object.entries(codes).flatMap(([field, code]) => {
    const value = change[field as keyof Experience]
    return value === known?.[field as keyof Experience] ? [] : [[code, value]]
  })
  judgeWords(world, Object.fromEntries(written))
  // Answers with the question alone and saves nothing. The same request with `pass_sus` 1 goes
  // through.
  if (change.description?.includes('待确认') && params.pass_sus !== '1') {
    return ok(c, { user: { sus_msg: '修改后需要重新审核，审核期间他人看到的是原内容，确定保存吗？' } })
  }

  const id =
    known?.id ?? 900_000 + Math.max(0, ...[...careers(world).values()].flatMap(c => c[kind].length)) + list.length
  // Later spreads win: the defaults serve only where neither entry has a value, the stored entry
  // fills what the change leaves out, and `id` comes last so that the one sent cannot replace it.
  const item = { judge: 0, status: 1, ...known, ...change, id }
  const others = list.filter(({ id }) => id !== item.id)
  // The first job stands on the card by itself.
  const isCurrent = params.set_current === '1' || (kind === 'work_exp' && list.length === 0)
  if (isCurrent) {
    // One mark is shared by jobs and studies, so both lists are cleared. `item` is a copy that the
    // loop does not reach, hence its own mark below.
    for (const other of [...career.work_exp, ...career.education]) other.cur = 0
    item.cur = 1
  }
  // Also holds for an entry that was current before, so editing the present job changes the
  // workplace too. A study gives its school and department instead.
  if (item.cur === 1) {
    changeWork(world, member.id, {
      company: item.company ?? item.school,
      position: item.position ?? item.department,
    })
  }
  // A changed entry keeps its place in the list, a new one goes to the front.
  Object.assign(career, { [kind]: known ? list.map(one => (one === known ? item : one)) : [item, ...others] })
  return ok(c, { user: ownUser(world, member.id), update_id: id })
})

// Only rates the fields and stores nothing: 2 for words that `judgeWords` refuses, 1 for those it
// asks about, 0 for the rest.
ownRecord.post('/batch_check_field', c => {
  const fields = JSON.parse(c.var.params.field_list ?? '[]') as { field_type: string; field: string }[]
  const levelOf = (field: string) => (/违规|敏感/.test(field) ? 2 : field.includes('可疑') ? 1 : 0)
  return ok(c, { data: fields.map(({ field_type, field }) => ({ field_type, level: levelOf(field) })) })
})

ownRecord.post('/update_business_card', c => {
  const { world, member, params } = c.var
  const change = JSON.parse(params.infos ?? '{}') as Record<string, unknown>
  // Industry and direction come as the codes of their levels.
  for (const [field, tree] of [
    ['profession2', industries],
    ['major2', directions],
  ] as const) {
    const codes = change[field]
    // A value that does not consist of strings alone, such as a path already resolved, stays as it
    // is.
    if (Array.isArray(codes) && codes.every(code => typeof code === 'string')) change[field] = pathByCodes(tree, codes)
  }
  const { realname, company, position, address, headline, custom_title, exp_id } = change
  const passed = JSON.parse(params.suspect_pass_list ?? '[]') as unknown
  // Has to precede every write below, because it throws. Fields listed in `suspect_pass_list` are
  // not asked about again.
  judgeWords(world, { realname, company, position, address, headline, custom_title }, passed)
  changeWork(world, member.id, change)
  if (typeof custom_title === 'string') customTitles(world).set(member.id, custom_title)
  const career = exp_id ? careers(world).get(member.id) : undefined
  for (const exp of career ? [...career.work_exp, ...career.education] : []) {
    // Marks the chosen entry and clears all others in one pass. Without `exp_id` the loop has
    // nothing to go through and the marks stay.
    exp.cur = Number(String(exp.id) === String(exp_id))
  }
  if (typeof realname === 'string') member.name = realname
  // Company, position and `exp_id` are left out, as `changeWork` and the marks above have dealt
  // with them.
  ownChanges(world).set(member.id, {
    ...ownChanges(world).get(member.id),
    ...omit(change, ['company', 'position', 'exp_id']),
  })
  // Read again after the writes, so that an industry or employer sent in this very request counts.
  const { company: employer, profession2 } = ownUser(world, member.id)
  // Others can be reached from now on.
  if (employer && isProfessionValid(profession2)) {
    ownChanges(world).set(member.id, { ...ownChanges(world).get(member.id), status: 1 })
  }
  return ok(c, { user: ownUser(world, member.id) })
})
