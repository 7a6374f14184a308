import type { TalentSubscription } from '@/page/recruit/subscription/TalentSubscription'
import { handleFormatCompanysToShort, handleFormatCompanysToText } from '@/page/recruit/talent/companyGroups'

/** By its title, or else by what it looks for. */
function nameWith(
  { title = '', positions, query, companys }: TalentSubscription,
  format: typeof handleFormatCompanysToText,
) {
  return title.trim() || [positions, query, format(companys)].filter(Boolean).join('/')
}

/** Companies that belong together have one short word. */
export const getShortName = (subscription: TalentSubscription) => nameWith(subscription, handleFormatCompanysToShort)
/** The same with the names of all companies: what other pages are handed. */
export const getFullName = (subscription: TalentSubscription) => nameWith(subscription, handleFormatCompanysToText)

const many = 10_000

export const handleFormatNumber = (count: number) => (count < many ? String(count) : `${(count / many).toFixed(1)}万`)

/** Looked at, of all. */
export function getBrowseRate({ all_cnt = 0, view_cnt = 0 }: NonNullable<TalentSubscription['statistics_total']> = {}) {
  return all_cnt === 0 ? '0/0' : `${handleFormatNumber(view_cnt)}/${handleFormatNumber(all_cnt)}`
}

export const barWidth = 120
const leastWidth = 5

/** How much of the bar is dark. */
export function getViewedWidth({
  all_cnt = 0,
  view_cnt = 0,
}: NonNullable<TalentSubscription['statistics_total']> = {}) {
  return all_cnt === 0 ? 0 : Math.min(barWidth, Math.max(leastWidth, (view_cnt / all_cnt) * barWidth))
}

/** Such as "+3"; empty when nobody has moved since the recruiter last looked. */
export const getNewMoves = ({ statistics_new_add: { has_dynamic_cnt = 0 } = {} }: TalentSubscription) =>
  has_dynamic_cnt > 0 ? `+${has_dynamic_cnt}` : ''
