import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'

/** A position, or a talent subscription: that has a `tsid` and the type "ts". */
export const jdListItem = record({
  ejid: text,
  jid: id,
  tsid: id,
  title: text,
  type: text,
  unread_system_recommend_num: number,
})
export interface JdListItem extends Shaped<typeof jdListItem> {}

/** What it is known by. */
export const jdKey = ({ ejid, tsid }: JdListItem) => ejid || tsid

export const isSameJd = (one: JdListItem, other?: JdListItem) =>
  other !== undefined && isSameId(jdKey(one), jdKey(other))
