import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { answered } from '@/core/request/answered'
import { ktGet } from '@/core/request/ktRequest'

type Id = number | string

const entry = record({ icon: text, url: text })

/** A picture that leads to a page of the campaign. Without the picture there is none. */
export interface ReferralEntry extends Shaped<typeof entry> {}

/** What the campaign in which students invite each other has to show. Where that is nothing, callers get an empty list. */
const ask = async <Data>(name: string, params: object, data: Shape<Data>) => {
  const reply = answered(await ktGet(`/go_growth/external/student_fission/${name}`, params))
  return readAs(record({ data }))(reply).data ?? ([] as unknown as Data)
}

/** In a grid of icons. */
export const fetchUpsells = (uid: Id) => ask('get_king_kong_conf_info', { uid }, listOf(entry))

/** Over a page. */
export const fetchData = ({ uid, appid }: { uid: Id; appid?: Id }) =>
  ask('get_activity_float_window_conf_info', { uid, appid, u: uid }, entry)

/** Of an event at one school. */
export const fetchEventEntrance = ({ uid, sid }: { uid: Id; sid?: Id }) =>
  ask('get_activity_king_kong_conf_info', { uid, sid, u: uid }, listOf(entry))
