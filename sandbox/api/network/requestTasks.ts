/*
 * Lists what waits for the member and carries out his answers. An answer looks for its number
 * among friend requests, then level requests, then the other tasks, and the task must also be
 * addressed to the member. Accepting or ignoring takes the entry out of its store, which is what
 * removes it from the next list; only the first step of an alumni task leaves it there.
 */
import { type Context, Hono } from 'hono'
import { friendLevel, levelRequests, setFriendLevel } from '../../world/friendLevels'
import { countNewRequests, friendRequests } from '../../world/friendRequests'
import { friends } from '../../world/friends'
import { earnInfluence, type OtherTask, otherTasks, taskKind } from '../../world/requestTasks'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { requestsTo } from './requestsTo'

/** Requests that wait for the member, and the answers to them. */
export const requestTasks = new Hono<ApiEnv>().basePath('/open/contact/v3')

requestTasks.get('/tasks', c => {
  const all = requestsTo(c)
  const { items, remain } = pageOf(c, all)
  return ok(c, {
    requests: items,
    all_total: all.length,
    remain,
    reddot_num: countNewRequests(c.var.world, c.var.member.id),
    // The entry of the newer tab lays more stress on what people have in common.
    to_add_card_highlights: Number(c.var.params.card_scene === 'network_v7_pending_entry'),
  })
})

requestTasks.get('/expose_req_task', c => ok(c))

/** A request between two people by its number, as its key and who asked. */
function findBetween(c: Context<ApiEnv>, requests: Map<string, unknown>) {
  const { member, params } = c.var
  // The two maps differ in their values: a friend request is the number itself, a level request is
  // an object with an `id`. In the key '1113 1001' person 1113 asks 1001; the space before the
  // member's id keeps 11001 from matching.
  const found = [...requests].find(([key, request]) => {
    const id = typeof request === 'object' ? Object(request).id : request
    return key.endsWith(` ${member.id}`) && String(id) === params.id
  })
  return found && { key: found[0], from: Number(found[0].split(' ')[0]) }
}

const findOther = ({ var: { world, member, params } }: Context<ApiEnv>) =>
  otherTasks(world).find(({ id, to }) => String(id) === params.id && to === member.id)

const gone = () => new ApiError(404, '该申请已失效')

/**
 * The task must be the very object from the list, as findOther returns it: for a copy `indexOf`
 * gives -1 and `splice` would take out the last task. Removal comes before the throw, so a settled
 * task is refused once and then gone.
 */
function remove(c: Context<ApiEnv>, task: OtherTask) {
  const tasks = otherTasks(c.var.world)
  tasks.splice(tasks.indexOf(task), 1)
  if (task.settled) throw new ApiError(30050, task.settled)
}

function complete(c: Context<ApiEnv>) {
  const { world, member, params } = c.var
  const asked = findBetween(c, friendRequests(world))
  if (asked) {
    friendRequests(world).delete(asked.key)
    // Friendship is kept on both sides, so both sets have to change together.
    friends(world).get(asked.from)?.add(member.id)
    friends(world).get(member.id)?.add(asked.from)
    return ok(c, { rank_info: earnInfluence(world, member.id) })
  }

  const closer = findBetween(c, levelRequests(world))
  if (closer) {
    // This must be read before the request is deleted. The member's own `lv` wins over the level
    // asked for, and without either the present level stays: a request for 2 answered with '3'
    // sets 3.
    const { lv = friendLevel(world, member.id, closer.from) } = levelRequests(world).get(closer.key) ?? {}
    levelRequests(world).delete(closer.key)
    setFriendLevel(world, member.id, closer.from, Number(params.lv ?? lv))
    return ok(c)
  }

  const task = findOther(c)
  if (!task) throw gone()
  // The first answer to an alumni task sets step 1 and keeps it listed; the second removes it and
  // answers step 2. Other kinds are done at once.
  const isFirstStep = task.type === taskKind.alumni && !task.step
  if (isFirstStep) task.step = 1
  else remove(c, task)
  return ok(c, task.type === taskKind.alumni ? { ret: { step: isFirstStep ? 1 : 2 } } : {})
}

requestTasks.get('/complete_task', complete)

/** The same on the web page that lists all requests. */
export const requestList = new Hono<ApiEnv>().basePath('/web/user_conf/task_filter_list/accept')
requestList.get('/', complete)

requestTasks.get('/ignore_task', c => {
  const { world } = c.var
  // This finds the map, not the request, so the key is looked up again for deleting. As in
  // `complete`, requests between two people go before other tasks.
  const requests = [friendRequests(world), levelRequests(world)].find(requests => findBetween(c, requests))
  const task = findOther(c)
  if (requests) requests.delete(findBetween(c, requests)?.key ?? '')
  else if (task) remove(c, task)
  else throw gone()
  return ok(c)
})
