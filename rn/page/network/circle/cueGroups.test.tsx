/*
 * Tests how an import of groups is told, from the store's requests to the status bar. The store
 * and the bar meet only in the shared state of socialStatus, so some cases drive both, and others
 * only the hook or the store. Replies to cue_groups are held back or replaced to set the order of
 * events.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CueGroupStore } from '@/page/network/circle/CueGroupStore'
import { SocialStatusBar } from '@/page/network/circle/SocialStatusBar'
import {
  CueStatus,
  resetStatusBarClosedState,
  updateSocialStatus,
  useSocialStatusUpdate,
} from '@/page/network/circle/socialStatus'

testDamagedReplies('cue_groups', answer => openPage('CueGroupPage', { answer }))

test('the bar above the friend feed tells of an import until it is closed, and of the next one', async () => {
  // The bar is mounted before the import starts, since a status told earlier would not reach it.
  const page = await openPage(<SocialStatusBar />)
  const store = new CueGroupStore()
  await store.importGroup()
  fireEvent.click(await page.findByText('正在导入好友动态，稍后就能看到'))
  const groups = await page.openTop()
  await page.findByText('好友动态已全部导入')
  await groups.findByText('导入动态')

  fireEvent.click(page.getByLabelText('关闭'))
  await expect.poll(() => page.queryByText('好友动态已全部导入')).toBeNull()
  // The import lifts the closed state before it loads, so a new bar is there to hear the status.
  await store.importGroup()
  await page.findByText('正在导入好友动态，稍后就能看到')
})

test('an import that the member no longer wants to hear of stays silent until another one begins', () => {
  const { result } = renderHook(useSocialStatusUpdate)
  const tell = (status: number, isClosed?: boolean) => act(() => updateSocialStatus(status, isClosed))
  // The shared state is closed before the listeners are called, and an import status then stops
  // there. The hook hears of neither call and keeps NO_GUIDE, so after the reset the same hook can
  // show the bar.
  tell(CueStatus.IMPORTED, true)
  tell(CueStatus.IMPORTING)
  expect(result.current.shouldShowStatusBar).toBe(false)
  resetStatusBarClosedState()
  tell(CueStatus.IMPORTING)
  expect(result.current.shouldShowStatusBar).toBe(true)
})

test('an answer from before an import does not undo it', async () => {
  let answerFirst: (() => void) | undefined
  await openPage(null, {
    answer(path, reply) {
      // Only the first request for the groups is held. Once answerFirst is set, later ones get the
      // usual reply.
      if (!path.includes('cue_groups') || answerFirst) return reply
      return new Promise(resolve => (answerFirst = () => resolve({ result: 'ok', cue_status: CueStatus.CAN_SKIP })))
    },
  })
  const store = new CueGroupStore()
  const first = store.loadCuedGroupConfig()
  // The first request must be under way before the import, or the held reply would go to the
  // import's own load.
  await expect.poll(() => answerFirst).toBeDefined()
  await store.importGroup()
  answerFirst?.()
  await first
  expect(store).toMatchObject({ status: CueStatus.IMPORTING, isLoading: false })
})

test('an answer without a state changes nothing, one without a count shows none', async () => {
  const store = new CueGroupStore()
  const counts = { uncued_all_friend: 0, non_co_friend_count: 7 }
  // Each request takes the next answer. The first has a text and a count of 7 but no cue_status,
  // so the store must take none of it.
  const answers = [
    { ...counts, text: '导入中' },
    { ...counts, cue_status: 1, cue_groups: ['acquaint_friend', 'co_friend'] },
    { ...counts, cue_status: 0, cue_groups: ['co_friend'] },
  ]
  await openPage(null, {
    answer: (path, reply) => (path.includes('cue_groups') ? { result: 'ok', ...answers.shift() } : reply),
  })
  await store.loadCuedGroupConfig()
  expect(store).toMatchObject({ isLoading: false, text: '', counts: { partial: 0 } })
  await store.loadCuedGroupConfig()
  expect(store).toMatchObject({ canSkip: true, current: 'partial', counts: { all: 0, partial: 7, circles: 0 } })
  // The order is that of cueGroupOptions, not of the answer, which names acquaint_friend first. So
  // partial leads and becomes the current group.
  expect(store.chosenGroups.map(({ value }) => value)).toEqual(['partial', 'circles'])

  const late = store.loadCuedGroupConfig()
  // Chosen while the answer is under way: it names co_friend, yet the member's choice of all has
  // to stay.
  store.choose('all')
  await late
  expect(store).toMatchObject({ canSkip: false, current: 'all' })
})
