/*
 * Guesses the industry of a company and the category of a position from what the sample world
 * already holds. Both routes answer without a guess when nothing fits, instead of failing.
 */
import { Hono } from 'hono'
import { careers } from '../../world/careers'
import { companies } from '../../world/companies'
import { industries, pathTo } from '../../world/industries'
import { usualPositions } from '../../world/positionCategories'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What the server makes of the words of a job. */
export const jobGuesses = new Hono<ApiEnv>().basePath('/open/other/v5')

jobGuesses.get('/predict_profession_by_cname', c => {
  const { company = '', cid } = c.var.params
  const known = [...companies(c.var.world).values()].find(
    ({ id, name, fullName }) => String(id) === cid || [name, fullName].includes(company),
  )
  // The industry on record wins. Without one, a name with 传媒 in it counts as 文化传媒. Where several
  // paths lead to an industry, the first is taken.
  const [first, second] = pathTo(industries, known?.industry ?? (company.includes('传媒') ? '文化传媒' : ''))[0] ?? []
  // Some industries have no finer ones.
  const data = {
    pf_lv1_code: first?.code,
    pf_lv1_name: first?.name,
    pf_lv2_code: second?.code,
    pf_lv2_name: second?.name,
  }
  return ok(c, { data })
})

jobGuesses.get('/predict_category_by_position', c => {
  const { position = '' } = c.var.params
  // Titles must match exactly. A job that somebody in the world holds goes before the list of
  // usual positions.
  const job = [...careers(c.var.world).values()]
    .flatMap(({ work_exp }) => work_exp)
    .find(job => job.position === position)
  const usual = usualPositions.find(({ name }) => name === position)
  const level3 = job ? { code: job.lv3_code, name: job.lv3_name } : usual
  return ok(c, { data: level3 ? { level3 } : {} })
})
