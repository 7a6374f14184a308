import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'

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

interface Props {
  showJdList: boolean
  jobList: readonly JdListItem[]
  currentJdInfo?: JdListItem
  onJdItemClick?: (entry: JdListItem, reason: boolean, isChosen: boolean) => void
  /** Loads the entries anew. */
  callback?: () => void
  isUIV6?: boolean
}

/** Which position or subscription the older face of the index is about. Still to be built. */
export const JdDropdown = (_props: Props) => null
