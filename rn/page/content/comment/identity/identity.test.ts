/*
 * Checks which names a member is offered, which one is chosen and which choice is saved. `keep`
 * puts lists in place of the host's storage and has to run before names are loaded; `chosen` then
 * shortens a result to place and kind, so that one string shows both.
 */
import { expect, test, vi } from 'vitest'
import { currentPage } from '@/core/page/currentPage'
import * as storage from '@/core/storage/hostStorage'
import { commentPlaceholder } from '@/page/content/comment/identity/commentHints'
import { chosenNames, readNames, saveUserNames } from '@/page/content/comment/identity/storedNames'
import { loadFeedUserNames, loadGossipUserNames } from '@/page/content/comment/loadUserNames'
import { changeUserNames, getCommentUserNames } from '@/page/content/comment/userNames'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * Every entry of the chosen kind is marked, so `names([4, 4, 6], 4)` has two chosen ones. Without
 * `chosen` none is.
 */
const names = (types: number[], chosen?: number): CommentUserName[] =>
  types.map(username_type => ({
    username_type,
    display_name: `名字${username_type}`,
    is_default: username_type === chosen ? 1 : 0,
  }))

/** What the host keeps, by key. */
function keep(lists: Record<string, CommentUserName[]>) {
  // Saved choices lie under a key that ends in the member's id. It is cut off here, so tests can
  // name the bare key.
  const { u = '' } = currentPage.auth_info
  // A list that was not given reads as null, and so does the cache, which makes it an empty list.
  // A second `keep` in a test replaces the first.
  vi.spyOn(storage, 'getJson').mockImplementation(async key => (lists[key.replace(String(u), '')] ?? null) as never)
  vi.spyOn(storage, 'getCache').mockResolvedValue(null)
}

test('nobody is offered a name that says nothing', async () => {
  const said = { username_type: 3, display_name: '云杉科技员工' }
  // Of four entries two are left: one without any name and one with an empty name go, and a
  // nickname alone also becomes the display name.
  keep({ old: [{}, { username_type: 1, display_name: '' }, { nickname: '山海' }, said] })
  expect(await readNames('old')).toEqual([{ nickname: '山海', display_name: '山海' }, said])
})

/**
 * '1:3' is a name of kind 3 at place 1. No choice gives an empty list, and a double choice shows
 * as two strings.
 */
const chosen = (list: readonly CommentUserName[]) =>
  list.flatMap((name, at) => (name.is_default === 1 ? [`${at}:${name.username_type}`] : []))
const feed = (fields: object) => fields as FeedItem

test.each<[string, number | undefined, Parameters<typeof loadFeedUserNames>[0], string[]]>([
  ['the last choice', 3, {}, ['1:3']],
  ['the real name, where nothing was chosen', undefined, {}, ['2:6']],
  ['the real name, where the choice is gone', 5, {}, ['2:6']],
  ['the real name under articles', 3, { startsWithRealName: true }, ['2:6']],
  ['the real name, where the author wants it', 3, { feed: feed({ config: { comment_support_type: 1 } }) }, ['2:6']],
  ['only the real name under a complaint', 3, { feed: feed({ style1: { is_company_complaint: true } }) }, ['0:6']],
])('a post is commented under %s', async (_, last, rules, expected) => {
  // Offered are kinds 1, 3 and 6 at places 0 to 2. Kind 5 is in the saved list only, so choosing
  // it last leads to '2:6'. Under a complaint the other names are dropped and places start anew,
  // hence '0:6'.
  keep({ normal_comment_usernames: names([1, 3, 6]), rn_feed_comment_usernames: names([1, 3, 5, 6], last) })
  expect(chosen(await loadFeedUserNames(rules))).toEqual(expected)
})

test.each<[Gossip, number | undefined, string[]]>([
  [{}, undefined, ['0:1']],
  [{}, 6, ['1:6']],
  [{ gossip_category: 1 }, undefined, ['1:3']],
  [{ gossip_category: 1, from_combo_circle: true, combo_circle_type: 'intern' }, undefined, ['0:5']],
  [{ is_freeze: 1 }, 1, ['0:6']],
])('an anonymous post %j, with %s chosen last, is commented as %j', async (post, last, expected) => {
  // The kinds tell which list was read: 3 can only come from the circles and 5 only from the
  // intern circle. The circles' list brings its own choice, at place 1.
  keep({
    normal_comment_usernames_community_identity: names([1, 6]),
    circles_comment_usernames: names([4, 3], 3),
    combo_circle_intern_comment_usernames: names([5, 6]),
    rn_comment_usernames: names([1, 6], last),
  })
  expect(chosen(await loadGossipUserNames(post))).toEqual(expected)
})

test('of two former companies the one that was chosen last stays chosen', async () => {
  // Both names are of kind 4, so only `display_name` can tell them apart.
  const former = (display_name: string, is_default = 0) => ({ username_type: 4, display_name, is_default })
  const offered = [former('前鹿栈数据员工'), former('前檐下三杯员工')]
  const saved = [former('前鹿栈数据员工'), former('前檐下三杯员工', 1)]
  const lists = { normal_comment_usernames: offered, normal_comment_usernames_community_identity: offered }
  keep({ ...lists, rn_feed_comment_usernames: saved, rn_comment_usernames: saved })
  expect(chosen(await loadFeedUserNames({}))).toEqual(['1:4'])
  expect(chosen(await loadGossipUserNames({}))).toEqual(['1:4'])

  // The company has another name now: its kind is all that is left of the choice.
  keep({ ...lists, rn_feed_comment_usernames: [former('前三杯茶员工', 1)] })
  // No offered name equals the saved one, so both of its kind are marked; `getDefaultName` would
  // take the first.
  expect(chosen(await loadFeedUserNames({}))).toEqual(['0:4', '1:4'])
})

test('where the real name is all there is, it is chosen, and the last choice holds elsewhere', async () => {
  // Two real names are offered to show that just the first is chosen, not every name of that kind.
  keep({ normal_comment_usernames: names([6, 6]), normal_comment_usernames_community_identity: names([6]) })
  const complaint = { is_company_complaint: true }
  const offered = await loadFeedUserNames({ feed: feed({ style1: complaint }) })
  expect(chosen(offered)).toEqual(['0:6'])
  expect(chosen(await loadFeedUserNames({}))).toEqual(['0:6'])
  expect(chosen(await loadGossipUserNames(complaint))).toEqual(['0:6'])

  const kept = vi.spyOn(storage, 'saveJson').mockReturnValue(undefined)
  // A list of real names alone is not saved, or a complaint would overwrite the choice that holds
  // for other content.
  saveUserNames(chosenNames.feed, offered)
  expect(kept).not.toHaveBeenCalled()
  saveUserNames(chosenNames.feed, names([1, 6], 1))
  expect(kept).toHaveBeenCalledOnce()
})

test('one name is chosen at a time, and a disputed comment is answered under the real one', () => {
  const list = [...names([4, 4, 6], 4)].map((name, idx) => ({ ...name, idx }))
  // A copy is passed, so the name has to be found by its place and not as the same object.
  expect(chosen(changeUserNames(list, { ...list[1] }))).toEqual(['1:4'])
  // It was chosen on another page, which offers more.
  expect(chosen(changeUserNames(list, { username_type: 5, idx: 1 }))).toEqual(chosen(list))
  expect(getCommentUserNames({ defaultUserNames: list, cmt2: { is_company_complaint: 1 } })).toHaveLength(1)
  // Without a complaint the very same list comes back, not a copy.
  expect(getCommentUserNames({ defaultUserNames: list })).toBe(list)
  expect(getCommentUserNames({})).toEqual([])
})

test('an empty input says what to mind', () => {
  expect(commentPlaceholder({ allowsRealNameOnly: true, isWifi: true })).toBe('根据作者设置，仅限实名评论')
  expect(commentPlaceholder({ username_type: 1, isWifi: true })).toContain('4G/5G')
  // The hint is picked at random here, so the test can only say which one it must not be.
  expect(commentPlaceholder({ username_type: 6, isWifi: true })).not.toContain('4G/5G')
})
