/*
 * Reads two lists side by side, the suggested highlights and the recruiter's own, and joins them
 * into one list of groups. A separate call writes the own ones back. Reading does not reject when
 * a request fails: `isRead` tells such an answer from a real one, so look at it before saving.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const group = record({ skill_type: text, tags: listOf(filledText) }, 'skill_type')
interface HighlightGroup extends Shaped<typeof group> {}

/** The title of the recruiter's own. */
export const ownHighlights = '自定义标签'

const getGroups = (params: object) =>
  kel_get('sdk/jobs/get_position_keywords', { level3: '职位亮点', ...params }, AppConfig.node).then(
    readAs(record({ data: listOf(group) })),
  )

const getOwn = (params: object) =>
  kel_get('sdk/jobs/get_custom_position_highlights', params, AppConfig.node).then(
    readAs(record({ custom_highlights: listOf(filledText) })),
  )

/** What speaks for a position, the recruiter's own last. They must not be saved anew unless `isRead`: some would be lost. */
export async function getPositionHighLights(params: object = {}) {
  // `Promise.all` fails as a whole, so one lost request drops the other's answer too: what remains
  // is a single group, the own one, without tags.
  const answers = await Promise.all([getGroups(params), getOwn(params)]).catch(() => undefined)
  const [{ data = [] }, { custom_highlights = [] }] = answers ?? [{}, {}]
  const own: HighlightGroup = { skill_type: ownHighlights, tags: custom_highlights }
  return { result: 'ok', data: [...data, own], isRead: answers !== undefined }
}

export const updateCustomPositionHighLights = (params: object) =>
  kel_get('sdk/jobs/set_custom_position_highlights', params, AppConfig.node, { outlivesPage: true })
