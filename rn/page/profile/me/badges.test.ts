/*
 * Checks the rules for the numbers and dots of the own tab: how news from the server changes the
 * badges, how a seen count stays seen, and when a mark or a dot shows. The functions under test
 * work on plain values, so no host or page is started.
 */
import { expect, test } from 'vitest'
import { applyBadges, type BadgeMap, type Badges, noBadges, readBadges } from '@/page/profile/me/badges'
import { countMark } from '@/page/profile/me/countMark'
import { shouldShowMyTabItemRedDot } from '@/page/profile/me/shouldShowMyTabItemRedDot'

/**
 * Its told is empty, so a real number counts as news. The counts above 0 let a case show what is
 * kept: influence stays 4 when the server says 0.
 */
const before = { ...noBadges, newVisitor: 2, influence: 4 }

// The larger influence count wins, so 3 and 5 give 5, while newVisitor keeps its 2 for want of
// news. A tab_visitor_count of 0 still goes before the 7, since only a missing one gives way, and
// it replaces the 7 among the keys too.
test.each<[BadgeMap, Partial<Badges>]>([
  [
    { influence_count: 3, influence_count_without_tab: 5 },
    { influence: 5, newVisitor: 2 },
  ],
  [{ influence_count: 0, influence_count_without_tab: 0 }, { influence: 4 }],
  [
    { tab_visitor_count: 0, new_visitor_count: 7 },
    { newVisitor: 0, byKey: { tab_visitor_count: 0, new_visitor_count: 0 } },
  ],
  [{ service: 3, text: '3', '': 1 }, { byKey: { service: 3 } }],
  [
    { resume_guide_badge: { week_visit: 1, total_to_fill: 2 } },
    { resumeGuide: { showAnimation: true, completeNumber: 2, showGuideBadge: false } },
  ],
])('the badges after %j', (map, badges) => {
  expect(applyBadges(before, map)).toMatchObject(badges)
})

test.each([
  ['influence', 'influence_count'],
  ['newVisitor', 'new_visitor_count'],
  ['caFeed', 'ca_feed_count'],
] as const)('%s: what was seen stays so, until the server has counted none or others', (name, key) => {
  let badges = noBadges
  // The first 2 is news, and the second equals what was told, so the seen 0 stays. After 3 and 0
  // the last 3 differs from the told 0 and shows again.
  const shown = [2, 2, 3, 0, 3].map(count => {
    badges = applyBadges(badges, { [key]: count })
    const shown = badges[name]
    // Stands for the member having looked. told is left alone, as the next comparison rests on it.
    badges = { ...badges, [name]: 0 }
    return shown
  })
  expect(shown).toEqual([2, 0, 3, 0, 3])
})

test('a count of visitors that is no number is none', () => {
  expect(readBadges({ new_visitor_count: { new_visitor_count: '7' }, badge: { badges: { a: 1 } } })).toEqual({
    a: 1,
    resume_guide_badge: {},
  })
})

// At ca_visitor a badge of 5 takes the place of the 2, while -1 asks for a dot and leaves the 2.
// At other keys a badge other than 0 gives a dot, and so does a newcnt below 0.
test.each([
  ['ca_visitor', 5, 2, false, 5],
  ['ca_visitor', -1, 2, true, 2],
  ['ca_influence', 1, 0, true, 0],
  ['ca_exposure', 0, -1, true, -1],
  ['ca_feed', 0, 0, false, 0],
])('the mark at %s with %i and %i', (key, badge, newcnt, showDot, badgeNumber) => {
  expect(countMark(key, badge, newcnt)).toEqual({ showDot, badgeNumber })
})

test('dots that are switched off do not show', () => {
  const resume = { key: 'card_items_editable_resume' }
  const guide = { includeResumeGuideBadge: true, resumeGuideBadge: { showGuideBadge: true } }
  // Its key says nothing, so it is the url that makes this the preference entry.
  const hunting = { key: 'x', url: 'vornkelto://rct?component=SetHunting' }
  expect([
    shouldShowMyTabItemRedDot({ item: resume, ...guide }),
    shouldShowMyTabItemRedDot({ item: resume, ...guide, redDotAbConfig: { hideEditableResumeRedDot: true } }),
    shouldShowMyTabItemRedDot({ item: hunting, itemNewCnt: 1 }),
    shouldShowMyTabItemRedDot({ item: hunting, itemNewCnt: 1, redDotAbConfig: { hidePreferenceRedDot: true } }),
  ]).toEqual([true, false, true, false])
})
