import { Hono } from 'hono'
import { careers } from '../../world/careers'
import { companies } from '../../world/companies'
import { industries, pathTo } from '../../world/industries'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** The industry of the company, and the direction of who has that position. Nothing is said of others. */
export const cardGuess = new Hono<ApiEnv>().basePath('/open/user/v5/predict_pfmj')

cardGuess.post('/', c => {
  const { world, params } = c.var
  const known = [...companies(world).values()].find(({ name, fullName }) =>
    [name, fullName].includes(params.company ?? ''),
  )
  const held = [...people(world).keys()]
    .flatMap(id => careers(world).get(id)?.work_exp ?? [])
    .find(({ position }) => position === params.position)
  const profession = pathTo(industries, known?.industry ?? '')
  return ok(c, { predict: profession.length > 0 && held?.major2 ? [{ profession, major: held.major2 }] : [] })
})

/** What stands above the forms that complete a card. */
export const guideTexts = new Hono<ApiEnv>().basePath('/web/sdk/profile/guide_page_config')

const texts: Record<string, object> = {
  profile_guide_complete: { title: '上传真实头像', sub_title: '有头像的人，访客多 3 倍' },
}

guideTexts.get('/', c => ok(c, { config: texts[c.var.params.page ?? ''] ?? {} }))
