/** An entry of a list of a circle, or of the host's queue of posts. */
interface Entry {
  id?: unknown
  egid?: unknown
  hash?: unknown
  local_task_status?: unknown
  /** A number, as text too; "ad_show" for ads. */
  type?: unknown
  actions?: unknown
  circle_entry?: unknown
}

const isOfType = (type: number) => (entry: Entry) => Boolean(entry.type) && Number(entry.type) === type

export const isRefreshTips = isOfType(2)
export const isBanner = isOfType(9)
export const isTopicRecommed = isOfType(10)
export const isCircleEntryConfig = (entry?: Entry | null) => Boolean(entry && isOfType(11)(entry))
export const isIndustryCircle = isOfType(12)

export const isAdCard = ({ type }: Entry) => type === 'ad_show'

export const isImageCard = (entry: Entry) =>
  isOfType(6)(entry) && Array.isArray(entry.actions) && entry.actions.length > 0

/** A post that the server has: one that is still on its way has no number. */
export const isGossip = ({ id, egid }: Entry) => Boolean(id && egid)

/** A post of the member that the host still holds. */
export const isTempGossip = (entry: Entry) => Boolean(entry.hash) && entry.local_task_status !== undefined

/** One way in alone does not make an entrance. */
export function isCircleEntry({ circle_entry }: Entry) {
  if (!circle_entry) return false
  const [first, ...others] = Object.keys(circle_entry)
  return first !== 'single_entrance' || others.length > 0
}
