/*
 * Lists a member's medals and lets the member look at one, claim it and wear it. The handlers
 * write to the medal objects that `medalsOf` hands out, so a change lasts as long as it returns
 * the same ones. A claim lifts status 1 to 2, and wearing then switches between 3 and 4.
 */
import { type Context, Hono } from 'hono'
import { medalsOf } from '../../world/medals'
import type { ApiEnv } from '../ApiEnv'
import { moodHeader } from '../moods'
import { medalUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

export const medals = new Hono<ApiEnv>().basePath('/open/go_tamsk/external/v2')

const allOf = (c: Context<ApiEnv>) => medalsOf(c.var.world, c.var.member.id)

function medalOf(c: Context<ApiEnv>) {
  const wanted = Number(c.var.params.medal_id)
  // A missing or non-numeric `medal_id` becomes NaN, which equals no id, so it ends in the same
  // 404 as an unknown one.
  const medal = allOf(c)
    .flatMap(({ medals }) => medals)
    .find(({ id }) => id === wanted)
  if (!medal) throw new ApiError(404, '没有找到这枚徽章')
  return medal
}

const recordOf = ({ id, name, status, isNew }: ReturnType<typeof medalOf>) => ({
  medal_id: id,
  medal_name: name,
  status,
  new_status: Number(isNew),
  medal_base_image: medalUrl(id, 'lit'),
  medal_grey_image: medalUrl(id, 'grey'),
})

medals.get('/get_my_medals', c => {
  if (c.req.header(moodHeader) === 'empty') return ok(c, { medal_groups: [] })
  return ok(c, { medal_groups: allOf(c).map(({ title, medals }) => ({ title, medals: medals.map(recordOf) })) })
})

medals.get('/get_medal_info', c => {
  const medal = medalOf(c)
  // Cleared before `recordOf` runs, so this very reply already carries `new_status` 0.
  medal.isNew = false
  const rules = [
    { title: '获得方式', text: medal.rule },
    { title: '佩戴说明', text: '佩戴后，徽章会显示在你的名字旁边；同一时间只能佩戴一枚。' },
  ]
  return ok(c, { medal: { ...recordOf(medal), medal_desc: medal.desc }, rules })
})

medals.get('/give_medal', c => {
  const medal = medalOf(c)
  if (medal.status === 0) throw new ApiError(30110, '还没有达到领取条件')
  // A second claim changes nothing: status 2 and above pass through and are answered as they are.
  if (medal.status === 1) medal.status = 2
  return ok(c, { medal: recordOf(medal) })
})

medals.get('/award_medal', c => {
  const medal = medalOf(c)
  if (medal.status < 2) throw new ApiError(30111, '还没有获得这枚徽章')
  const isWorn = Number(c.var.params.status) === 1
  // One at a time.
  for (const other of allOf(c).flatMap(({ medals }) => medals)) if (isWorn && other.status === 3) other.status = 4
  // Must follow the loop, which also sets this medal to 4 if it was already worn.
  medal.status = isWorn ? 3 : 4
  return ok(c, { medal: recordOf(medal) })
})
