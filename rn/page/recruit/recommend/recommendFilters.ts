import { mapValues } from 'es-toolkit'

const labels = {
  is_exclude_search_seen: '近期未查看',
  is_exclude_touched: '近期未沟通',
  is_has_dynamic: '近期有动向',
  is_delivery: '投递过',
  is_fans: '企业粉丝',
  is_corp_friend: '员工好友',
} as const

/** What narrows down the talents of a position or a subscription, as the server takes it. */
export type JobFilterMap = Record<keyof typeof labels, 0 | 1>

export const jobFilterLabels: readonly string[] = Object.values(labels)

/** By the words of the chosen chips. */
export const getJobFilterMap = (chosen: readonly string[] = []): JobFilterMap =>
  mapValues(labels, label => (chosen.includes(label) ? 1 : 0))

/** The other way round. */
export const getChosenLabels = (flags: Partial<JobFilterMap> = {}) =>
  Object.entries(labels).flatMap(([name, label]) => (flags[name as keyof JobFilterMap] === 1 ? [label] : []))
