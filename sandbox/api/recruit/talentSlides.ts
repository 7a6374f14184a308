/*
 * Deals out talents ten at a time, either for a given day or as the undated selection. Marks made
 * through `/mark` are kept per world and take talents out of the selection, while a day's list
 * stays as it was.
 */
import { Hono } from 'hono'
import { ownPositions } from '../../world/recruit/ownPositions'
import { firstTalent } from '../../world/recruit/talents'
import { worldPart } from '../../world/worldPart'
import type { ApiEnv } from '../ApiEnv'
import { ejidOf } from '../job/jobRecord'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { talentRecords } from './talentRecord'

/** Talents that recruiters look at one by one. */
export const talentSlides = new Hono<ApiEnv>().basePath('/web/sdk/jobs/talent_slide')

/** Whom a recruiter has liked or not, as "1003 1501". */
const marked = worldPart(() => new Set<string>())
const members = [1003, 1036]
const lastValid = '2024-02-01'

talentSlides.get('/list', c => {
  const { world, member, params } = c.var
  // Without a day it is the selection of the network tab.
  const { date } = params
  const isSelection = date === undefined
  // Plain text comparison works because the days are written year first with padded months and
  // days: "2024-01-31" sorts before "2024-02-01".
  if (!isSelection && date < lastValid) return ok(c, { data: { list: [], msg: '这一天的推荐已过期' } })
  // Ten ids in a row from `firstTalent`, or from 40 further on for the selection, so the two do
  // not overlap.
  const ids = Array.from({ length: 10 }, (_, at) => firstTalent + at + (isSelection ? 40 : 0))
  const left = ids.filter(id => !isSelection || !marked(world).has(`${member.id} ${id}`))
  const [job] = ownPositions(world, member.id)
  // All talents get the `ejid` of the recruiter's first position; without positions it is
  // undefined and drops out of the JSON.
  const list = talentRecords(c, pageOf(c, left, 10).items).map(talent => ({ ...talent, ejid: job && ejidOf(job) }))
  return ok(c, { data: { list, to_uids: list.map(({ uid }) => uid) } })
})

talentSlides.get('/mark', c => {
  // The key must have the form that `/list` looks up, member id, space, talent id.
  marked(c.var.world).add(`${c.var.member.id} ${c.var.params.talent_uid}`)
  return ok(c)
})

talentSlides.get('/templates', c =>
  ok(c, {
    templates: [
      { content: '你好，我们正在招人，方便聊聊吗？', is_selected: 0 },
      { content: '你好，你的经历和我们的职位很契合，期待和你沟通。', is_selected: 1 },
    ],
  }),
)

talentSlides.get('/is_member', c => ok(c, { is_member: Number(members.includes(c.var.member.id)) }))
