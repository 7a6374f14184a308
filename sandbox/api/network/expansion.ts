/*
 * Shows a member new people who are not friends yet, greets them, and keeps which permissions and
 * intentions the member has chosen. Greetings and permissions are strings in sets that all members
 * share, with the member's id in front to keep them apart, while intentions are one list per
 * member. The questions themselves are fixed lists, and the stored choice is laid over them with
 * each answer.
 */
import { type Context, Hono } from 'hono'
import { serverPaths } from '@/page/network/data/serverPaths'
import { expansionAuths, memberIntentions, welcomed } from '../../world/expansion'
import { friends } from '../../world/friends'
import { newPeople } from '../../world/newPeople'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { signUrl } from '../pictures/urls'
import { ok } from '../reply'
import { peopleOf } from './friendsOf'
import { personCard } from './personCard'

/** People who have just come, and whom one can greet all at once. */
export const quickExpansion = new Hono<ApiEnv>().basePath('/open')

function newcomers(c: Context<ApiEnv>) {
  const { world, member } = c.var
  // This is undefined for a member without an entry for friends, and then the filter below leaves
  // everybody in.
  const known = friends(world).get(member.id)
  return peopleOf(
    c,
    newPeople.map(({ id }) => id).filter(id => !known?.has(id)),
  )
}

const isWelcomed = ({ var: { world, member } }: Context<ApiEnv>, id: number) =>
  welcomed(world).has(`${member.id} ${id}`)

/** Shown without a face. */
const hidden = 1104

quickExpansion.get(serverPaths.expansionPeople, c => {
  const { items, remain } = pageOf(c, newcomers(c))
  // The index counts within the page, so the places 0, 3 and 6 of every page carry the tip. An id
  // above 1103 counts as read from the start, the others once they were welcomed.
  const contacts = items.map((person, index) => ({
    ...personCard(c, person),
    login_tip: index % 3 === 0 ? '刚刚活跃' : undefined,
    judge_work_lock: Number(person.id === hidden),
    read_status: Number(person.id > 1103 || isWelcomed(c, person.id)),
  }))
  return ok(c, { contacts, remain })
})

quickExpansion.get('/contact/exp_new/do_welcome', c => {
  const { world, member, params } = c.var
  // Without `uids` this takes all newcomers, not just the page that the member sees.
  const asked = params.uids?.split(',').map(Number) ?? newcomers(c).map(({ id }) => id)
  // Has to be worked out before the loop, since afterwards everybody would count as welcomed. The
  // reply thus names only those whom this call greets, and the same call again answers with an
  // empty list.
  const success_uids = asked.filter(id => !isWelcomed(c, id))
  for (const id of success_uids) welcomed(world).add(`${member.id} ${id}`)
  return ok(c, { success_uids })
})

const auths = [
  { auth_type: 1, title: '匹配通讯录', desc: '找到手机里已经认识的人' },
  { auth_type: 2, title: '推荐给新朋友', desc: '同行和校友加入时，先看到你' },
]

quickExpansion.get('/contact/exp_new/get_auth_list', c => {
  const { world, member } = c.var
  const list = auths.map(auth => ({
    ...auth,
    is_auth: Number(expansionAuths(world).has(`${member.id} ${auth.auth_type}`)),
  }))
  return ok(c, { list })
})

quickExpansion.get('/contact/exp_new/set_auth_status', c => {
  const { world, member, params } = c.var
  // Must have the same form as the key that the list of permissions looks up, or the switch would
  // seem to have no effect.
  const key = `${member.id} ${params.auth_type}`
  // Only the text `1` turns a permission on; another value, or none, turns it off.
  if (params.is_auth === '1') expansionAuths(world).add(key)
  else expansionAuths(world).delete(key)
  return ok(c)
})

export const intentionQuestion = new Hono<ApiEnv>().basePath('/web')

const intentions = [
  { type: 'job', icon: signUrl('briefcase'), title: '找到好机会', subtitle: '认识正在招人的团队和内推人' },
  { type: 'colleague', icon: signUrl('people'), title: '联系同事和校友', subtitle: '找回散落在各处的老朋友' },
  { type: 'partner', icon: signUrl('rocket'), title: '拓展客户与合作', subtitle: '找到能一起把事情做成的人' },
  { type: 'learn', icon: signUrl('topic'), title: '向同行请教', subtitle: '看看别人怎么解决同样的问题' },
]

intentionQuestion.get(serverPaths.intentions, c => {
  const { world, member } = c.var
  // Who has not answered yet has no entry, and sees each intention with `selected` at 0.
  const chosen = memberIntentions(world).get(member.id) ?? []
  return ok(c, { list: intentions.map(entry => ({ ...entry, selected: Number(chosen.includes(entry.type)) })) })
})

intentionQuestion.get(serverPaths.saveIntentions, c => {
  const { world, member, params } = c.var
  // Replaces the earlier answer as a whole, so a type that is not sent again is no longer
  // selected. `job,learn` is stored as two entries.
  memberIntentions(world).set(member.id, (params.types ?? '').split(','))
  return ok(c)
})
