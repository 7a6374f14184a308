/*
 * Starts an import of a group's news and reports how far it is. Each member has at most one entry,
 * which holds the group and how often its state was asked for, so the import moves on by being
 * asked about and not by time.
 */
import { Hono } from 'hono'
import { CueStatus } from '@/page/network/circle/socialStatus'
import { cueImports } from '../../world/cueGroups'
import { friendCircle } from '../../world/friendCircles'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'
import { friendsOf } from './friendsOf'
import { relationsTo } from './relationsTo'

/** Groups of friends whose news the member wants in the friend feed. An import is done when it is asked about again. */
export const cueGroups = new Hono<ApiEnv>().basePath('/web/sdk/network')

cueGroups.get('/cue_groups', c => {
  const { world, member } = c.var
  const running = cueImports(world).get(member.id)
  // Changes the stored entry itself, and before the check below. The first question after an
  // import makes it 1 and is answered with IMPORTING, the second makes it 2 and gets IMPORTED.
  if (running) running.asked += 1
  const isDone = Boolean(running && running.asked > 1)
  const friends = friendsOf(c)
  const { chosen } = friendCircle(world, member.id)
  return ok(c, {
    cue_status: running ? (isDone ? CueStatus.IMPORTED : CueStatus.IMPORTING) : CueStatus.CAN_SKIP,
    cue_groups: running ? [running.group] : [],
    uncued_all_friend: friends.length,
    non_co_friend_count: friends.filter(friend => !relationsTo(world, member, friend).includes('同事')).length,
    non_acquaint_friend_count: friends.filter(({ id }) => !chosen.has(id)).length,
    text: running ? (isDone ? '好友动态已全部导入' : '正在导入好友动态，稍后就能看到') : undefined,
  })
})

cueGroups.get('/import_cue_group', c => {
  // A new import replaces the entry and counts from 0 again, even if the earlier one was done.
  cueImports(c.var.world).set(c.var.member.id, { group: c.var.params.group ?? '', asked: 0 })
  return ok(c)
})
