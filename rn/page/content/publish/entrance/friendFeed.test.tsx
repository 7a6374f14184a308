/*
 * Follows each entrance from a press to what the host receives, on hosts of differing abilities.
 * openEntrance calls the publish hook directly and catches the native calls in mocks, while
 * openPage renders the real row and lets the simulated host show its overlays. Together they cover
 * the newer page, the general editor for older hosts, a host with neither, and the profile check
 * that stands before a press.
 */
import { passTime } from '@test/clock'
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, renderHook, waitFor } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { fromQuery } from '@/core/util/query'
import { FriendFeedPubEntrance } from '@/page/content/publish/entrance/FriendFeedPubEntrance'
import { getEntranceWrapPaddingTop } from '@/page/content/publish/entrance/PubEntranceV1'
import { useFriendFeedPublish } from '@/page/content/publish/entrance/useFriendFeedPublish'

/**
 * Starts a host, then replaces its native open_schema, so that routes are recorded as a path and
 * its parsed query instead of being opened.
 */
async function openEntrance(switches?: Parameters<typeof startHost>[0]) {
  const host = startHost(switches)
  const opened = vi.fn()
  const shown = vi.fn()
  Object.assign(NativeModules.KeltoNative as object, {
    // showPublish is replaced unless the switches leave it out. Adding the mock regardless would
    // give the bare host an editor again.
    open_schema: (_id: string, route: string) => opened(route.split('?')[0], fromQuery(route.split('?')[1] ?? '')),
    ...(!switches?.without?.includes('showPublish') && { showPublish: shown }),
  })
  const { result } = renderHook(() => useFriendFeedPublish(), { wrapper: inPage() })
  const tracked = () =>
    host.log.entries.filter(({ title }) => title === 'network_friend_feed_pup_click').map(({ detail }) => detail)
  return { result, opened, shown, tracked }
}

test('the host gets the words, the tags and the queue of each way to post', async () => {
  const { result, opened, tracked } = await openEntrance()
  await waitFor(() => expect(result.current.supportNewPubVersion).toBe(true))
  const { onNormalPublishPress, onQaPublishPress } = result.current
  // The first call lacks fr and the second lacks item. Neither may open or track anything.
  await onNormalPublishPress({ item: {} })
  await onNormalPublishPress({ fr: 'friend_feed_normal' })
  expect([opened.mock.calls, tracked()]).toEqual([[], []])

  const item = { text: '最近在忙什么？', tags: [{ id: 1, name: '日常' }] }
  await onNormalPublishPress({ item, fr: 'friend_feed_normal', type: 'normal', select_item: { id: 1, name: '日常' } })
  // Pages open through openSchemaThrottle, so the clock moves on a second before the next press.
  passTime(1000)
  await onNormalPublishPress({ item: { title: '说说' }, fr: 'friend_feed_guide_normal' })
  passTime(1000)
  await onQaPublishPress({ type: 'QA', fr: 'friend_feed_qa' })

  const normal = { target: 'publish_friend_feed', container_id: '-2001' }
  const tag = '[{"id":1,"name":"日常"}]'
  // An item without a title gets the default one, and one without tags sends an empty list rather
  // than no field. The chosen tag arrives as a list of one.
  expect(opened.mock.calls).toMatchObject([
    [
      'vornkelto://friendfeedpub',
      { ...normal, title: '发布动态', text_holder: '最近在忙什么？', friend_feed_tags: tag, feed_content_tags: tag },
    ],
    ['vornkelto://friendfeedpub', { ...normal, title: '说说', friend_feed_tags: '[]', feed_content_tags: '[]' }],
    ['vornkelto://friendfeedpub', { target: 'publish_friend_topic', container_id: '-2002', fr: 'friend_feed_qa' }],
  ])
  // The records come in after the presses have resolved, hence the wait. A press without a type is
  // recorded with an empty one.
  await waitFor(() =>
    expect(tracked()).toMatchObject([{ type: 'normal', tag_id: 1, tag_name: '日常' }, { type: '' }, { type: 'QA' }]),
  )
})

test('an older host gets a post for the home feed, and one without an editor nothing', async () => {
  const { result, shown } = await openEntrance({ without: ['is_support_schema'] })
  await result.current.onQaPublishPress({ type: 'QA' })
  const options = JSON.parse(shown.mock.calls[0]?.[1])
  expect(options).toMatchObject({ target: 'publish_feed_v5', min_limit: 1, max_limit: 250, ui_tag: 0, pop: false })
  // The options are JSON and extra_infomation is JSON within them, so it takes a second parse. The
  // hash is generated anew, so it is compared with the global copy and kept out of the exact
  // match.
  const { hash, ...extra } = JSON.parse(options.extra_infomation)
  expect(hash).toBe((globalThis as { publishFeedHash?: number }).publishFeedHash)
  expect(extra).toEqual({
    publish_event_name: 'friend_pup_confirm_click',
    publish_event_params: { from: 'friend_list', type: 'QA' },
    fr: 'friend_list',
  })
  // Lets pending updates of the first hook settle before a second host is started.
  await act(async () => {})

  // With no newer page and no showPublish, the press is still tracked, but openLegacyPublishEditor
  // returns before it does anything.
  const bare = await openEntrance({ without: ['is_support_schema', 'showPublish'] })
  await bare.result.current.onQaPublishPress({ type: 'QA' })
  await waitFor(() => expect(bare.tracked()).toHaveLength(1))
  expect(bare.opened).not.toHaveBeenCalled()
})

test('whoever taps before the host has said that it knows the newer page gets it too', async () => {
  const { host, getByText } = await openPage(<FriendFeedPubEntrance />)
  // The tap follows at once, without the wait for supportNewPubVersion that the first test has.
  fireEvent.click(getByText('发动态'))
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'editor' }])
  expect(JSON.stringify(host.log.entries)).toContain('vornkelto://friendfeedpub?')
})

test('a mood is written on a page of its own', async () => {
  // The from value is passed on in the route of the mood screen.
  const page = await openPage(<FriendFeedPubEntrance from="friend_list" />)
  fireEvent.click(page.getByText('发心情'))
  await (await page.openTop()).findByText('选择你的心情')
})

test('whoever has too little of a profile is asked to complete it, once for taps in haste', async () => {
  const level = {
    result: 'ok',
    profile_level: 0,
    title: '先完善资料',
    text: '再来发布',
    left_button: '取消',
    right_button: '去完善',
  }
  // Replaces the reply for the profile level alone and passes the others through unchanged.
  const answer = (path: string, reply: unknown) => (path.includes('get_profile_level') ? level : reply)
  const { host, getByText } = await openPage(<FriendFeedPubEntrance />, { answer, without: ['is_support_schema'] })
  fireEvent.click(getByText('发动态'))
  // The second tap comes before the dialog is up, and the two together must lead to one dialog.
  fireEvent.click(getByText('问好友'))
  await expect.poll(() => host.overlays.shown).toMatchObject([{ kind: 'dialog', title: '先完善资料' }])
})

test('the entrances stand closer to the top in the newer tab', () => {
  // An undefined or empty request gives 16. The style is recognised by isV7 on the request itself
  // or in its query, as a number or a string, and 8 rather than 12 shows that this host is not
  // iOS.
  expect([undefined, {}, { isV7: 1 }, { query: { isV7: '2' } }].map(getEntranceWrapPaddingTop)).toEqual([16, 16, 8, 8])
})
