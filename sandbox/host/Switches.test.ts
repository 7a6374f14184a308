/*
 * Checks that `readSwitches` undoes `writeSwitches`, and that it falls back to the defaults for
 * what it cannot use.
 */
import { expect, test } from 'vitest'
import { defaults, readSwitches, type Switches, writeSwitches } from './Switches'

test('a link brings back the state that it was made in', () => {
  // The route holds `&`, `#`, `+` and `%20`, which come back unchanged only if the query is
  // encoded.
  const state: Switches = {
    open: 'vornkelto://rct?component=FeedDetailPage&id=7&title=职场%20#1+1',
    account: 'recruiter',
    version: '5.1.80',
    platform: 'ios',
    brand: 'Lanting',
    theme: 'dark',
    mood: 'captcha',
    network: 'cellular',
    broadcasts: 'twice',
    callDelay: 250,
    without: ['closePage', 'open_web'],
    size: 'large',
    keyboard: 'on',
    feed_positionpostlayout: '2',
    network_feed_card_info: '1',
    feed_addfriends_post: '1',
    profile_contact_fold: '2',
    job_company_tab_ab: '1',
    job_tab_start: '11',
    'recent_communication_optimization2.0': '0',
  }

  expect(readSwitches(writeSwitches(state))).toEqual(state)
  expect(writeSwitches(defaults)).toBe('')
})

// Covers names that plain objects inherit, empty values, wrong case, and a repeated name, of which
// the first value counts.
test.each([
  '?account=constructor&theme=__proto__&mood=toString&size=hasOwnProperty',
  '?open=&version=&without=,,',
  '?account=member&account=paying&theme=DARK',
])('what an address cannot mean leaves the defaults: %s', search => {
  expect(readSwitches(search)).toEqual(defaults)
})
