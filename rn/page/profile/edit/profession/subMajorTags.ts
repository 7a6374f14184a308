/*
 * Fetches the finer directions that can be chosen for a job, applies a tap to a choice of them,
 * and sends the choice to the server. The caller holds the choice: `chooseTag` leaves the given
 * list alone and answers a new one, which `saveSubMajorTags` can take later. A failed request
 * rejects towards the caller.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const subMajorTag = record(
  { tag_name: text, mj_code: text, major_tags_id: text, selected: number, children: asItCame<unknown>() },
  'tag_name',
)

/** One of the finer directions within a direction. */
export interface SubMajorTag extends Shaped<typeof subMajorTag> {}

const tags = record({ data: listOf(subMajorTag) })

export const keyOf = ({ tag_name, major_tags_id = '', mj_code = '' }: SubMajorTag) =>
  `${tag_name}${major_tags_id}${mj_code}`

/** What editors know of a choice. */
export const subMajorOf = ({ mj_code, tag_name }: SubMajorTag) => ({ mj_code, tag_name })

type Id = string | number

export async function fetchSubMajorTags(uid: Id, mj_code = '', workExpId: Id = '') {
  // An id of -1, be it number or text, goes out as an empty one.
  const query = { uid, mj_code, work_exp_id: Number(workExpId) === -1 ? '' : workExpId }
  const path = 'sdk/profile/forward/get_work_exp_sub_major_tags'
  return (await kel_get(path, query, AppConfig.node).then(readAs(tags))).data ?? []
}

export const saveSubMajorTags = (chosen: readonly SubMajorTag[], work_exp_id: Id = '') => {
  const major_tags = toJson(chosen.map(({ children: _below, ...tag }) => tag))
  return kel_get('sdk/profile/forward/add_user_major_tags', { major_tags, work_exp_id }, AppConfig.node)
}

/** The choice after a tap on a tag. The only one stays chosen; nothing when there is no room for another. */
export function chooseTag(chosen: readonly SubMajorTag[], tag: SubMajorTag, maxSelect?: number) {
  if (maxSelect === 1) return [tag]
  // A tag chosen already drops out here, so a shorter list means a second tap. That is settled
  // before the limit: with three of three chosen, a tap on one of them leaves two.
  const others = chosen.filter(one => keyOf(one) !== keyOf(tag))
  if (others.length < chosen.length) return others
  return maxSelect && chosen.length >= maxSelect ? undefined : [...chosen, tag]
}
