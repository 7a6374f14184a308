/*
 * Checks how `ThemeTagStore` follows a theme, hears of follows made elsewhere and decides on its
 * button. Spies take the place of the request and, in some tests, of the toast, the pings and the
 * broadcast. `follow` plays the part of the view: its `done` finishes the follow at once, with no
 * animation between.
 */
import { expect, test, vi } from 'vitest'
import * as messages from '@/core/message/toast'
import * as requests from '@/core/request/kel_get'
import * as pings from '@/core/tracking/pingUrls'
import { ThemeTagStore, themeFollowed } from '@/page/post/blocks/text/ThemeTagStore'

const tag = { id: 31, text: '面试复盘', force_hide_focus: 0, follow_pings: ['vornkelto://pingv2?event=follow'] }
/**
 * Each store gets a copy of `tag`, since the store writes `is_follow` into its record; a shared
 * one would carry a follow into the next test.
 */
const newStore = (fields?: object) => new ThemeTagStore({ ...tag, ...fields })
const follow = (store: ThemeTagStore) => store.onClickFollow(() => store.onFollowFinish())

test('a theme is followed once, however often it is tapped, and the other cards hear of it', async () => {
  const ask = vi.spyOn(requests, 'kel_get').mockResolvedValue({ result: 'ok' } as never)
  const record = vi.spyOn(pings, 'logSchema').mockReturnValue()
  const send = vi.spyOn(themeFollowed, 'send').mockReturnValue()

  const store = newStore()
  // The second call finds `fetching`, which the first sets before its first `await`, and returns
  // without a request.
  await Promise.all([follow(store), follow(store)])
  expect(ask.mock.calls).toEqual([['feed/v5/follow_theme', { theme_id: 31, follow: 1 }]])
  expect(record).toHaveBeenCalledOnce()
  expect(send.mock.calls).toEqual([[{ tag_id: 31, state: 1 }]])
  expect(store).toMatchObject({ is_follow: 1, follow_status: 'idle', show_follow_status: false })

  await follow(store)
  expect(ask).toHaveBeenLastCalledWith('feed/v5/follow_theme', { theme_id: 31, follow: 0 })
  expect(store.is_follow).toBe(0)
})

// Code 21010 counts as success, also as a string, because the store compares it as a number; 30404
// shows a toast and leaves `is_follow` at 0.
test.each([
  ['was followed before', { err_code: '21010', msg: '已经关注过了' }, 1, 0],
  ['is gone', { err_code: 30404, msg: '该话题已下线' }, 0, 1],
])('a theme that %s', async (_, failure, followed, toasts) => {
  vi.spyOn(requests, 'kel_get').mockRejectedValue(failure)
  const toast = vi.spyOn(messages, 'toast').mockReturnValue()
  const store = newStore()
  await follow(store)
  expect(store).toMatchObject({ is_follow: followed, follow_status: 'idle' })
  expect(toast).toHaveBeenCalledTimes(toasts)
})

test('what was followed elsewhere meanwhile is not undone by the answer', async () => {
  vi.spyOn(requests, 'kel_get').mockResolvedValue({ result: 'ok' } as never)
  const store = newStore()
  const asked = follow(store)
  // Arrives while the request is pending and sets 1. The answer then writes the 1 wanted at the
  // tap; a toggle at that point would give 0.
  store.onActionToWebView({ tag: 'feed_theme_followed', tag_id: '31', state: '1' })
  await asked
  expect(store.is_follow).toBe(1)
})

test.each([
  [{ tag: 'feed_theme_followed', tag_id: '31', state: '1' }, 1],
  [{ tag: 'feed_theme_followed', tag_id: 32, state: 1 }, 0],
  [{ tag: 'feed_theme_followed', state: 1 }, 0],
  [{ tag: 'feed_collect', tag_id: 31, state: 1 }, 0],
  ['rubbish', 0],
])('after %j the theme is followed: %s', (payload, followed) => {
  const store = newStore()
  store.onActionToWebView(payload)
  expect([store.is_follow, store.animating_finish]).toEqual([followed, !followed])
  // A card that is made anew from the post's record starts there.
  expect(new ThemeTagStore(store.data).is_follow).toBe(followed)
})

test('the follow button stands only where the server sends that it is not hidden', () => {
  // An undefined `force_hide_focus` counts as 1, hidden; the 0 in `tag` is what shows the button
  // in the first case.
  const shown = [{}, { force_hide_focus: undefined }, { force_hide_focus: 1 }, { is_follow: 1 }].map(
    fields => newStore(fields).show_follow_status,
  )
  expect(shown).toEqual([true, false, false, false])
})
