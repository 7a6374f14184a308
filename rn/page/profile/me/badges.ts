import type { MineRecord } from '@/page/profile/me/MineRecord'

/** What the server counts, by names of its own. Only real numbers count. */
export type BadgeMap = Record<string, unknown>

/** What the resume still lacks. */
export interface ResumeGuideBadge {
  showAnimation: boolean
  completeNumber: number
  showGuideBadge: boolean
}

/** The counts that stand at the numbers of the tab. */
export type CountName = 'newVisitor' | 'caFeed' | 'influence'

export interface Badges {
  newVisitor: number
  caFeed: number
  influence: number
  /** What the server said last of these three. While it repeats itself, what the member has seen stays seen. */
  told: Partial<Record<CountName, number>>
  /** Of the entries, by their key. */
  byKey: Record<string, number>
  resumeGuide: ResumeGuideBadge
}

export const noBadges: Badges = {
  newVisitor: 0,
  caFeed: 0,
  influence: 0,
  told: {},
  byKey: {},
  resumeGuide: { showAnimation: false, completeNumber: 0, showGuideBadge: false },
}

const isNumber = (value: unknown) => typeof value === 'number'
const numberOr = <Other>(value: unknown, fallback: Other) => (isNumber(value) ? (value as number) : fallback)

/** The badges in what the server says of the tab. */
export function readBadges({ badge, resume_guide_badge = {}, new_visitor_count }: MineRecord): BadgeMap {
  const visitors = new_visitor_count?.new_visitor_count
  return { ...badge?.badges, resume_guide_badge, ...(isNumber(visitors) && { new_visitor_count: visitors }) }
}

/** The badges after news from the server. */
export function applyBadges(badges: Badges, news: BadgeMap): Badges {
  const map: BadgeMap = { ...news, new_visitor_count: news.tab_visitor_count ?? news.new_visitor_count }
  const guide = map.resume_guide_badge as MineRecord['resume_guide_badge']
  const told = {
    newVisitor: numberOr(map.new_visitor_count, badges.told.newVisitor),
    caFeed: numberOr(map.ca_feed_count, badges.told.caFeed),
    influence: Math.max(numberOr(map.influence_count, 0), numberOr(map.influence_count_without_tab, 0)),
  }
  const countOf = (name: CountName) => (told[name] === badges.told[name] ? badges[name] : (told[name] ?? 0))
  return {
    newVisitor: countOf('newVisitor'),
    caFeed: countOf('caFeed'),
    // The server's 0 leaves the count as it is.
    influence: told.influence > 0 ? countOf('influence') : badges.influence,
    told,
    byKey: Object.fromEntries(Object.entries(map).filter(([key, value]) => key && isNumber(value))) as Badges['byKey'],
    resumeGuide: guide ? guideBadge(guide) : badges.resumeGuide,
  }
}

function guideBadge({ week_visit, today_visit, total_to_fill = 0 }: NonNullable<MineRecord['resume_guide_badge']>) {
  const showAnimation = Boolean(week_visit && total_to_fill)
  return {
    showAnimation,
    completeNumber: showAnimation ? total_to_fill : 0,
    showGuideBadge: Boolean(today_visit && total_to_fill),
  }
}
