/*
 * Checks how BottomInput treats the answer of its guards. One guard serves both the input and the
 * names, and each case taps the placeholder, the emoji and the name in turn. The callbacks, the
 * tap records and the list of names must then agree on whether things opened.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { BottomInput } from '@/page/content/comment/input/BottomInput'

/**
 * The order matters for the last check: the name picked there is the second.
 */
const names = [
  { username_type: 6, display_name: '林晚', is_default: 1 },
  { username_type: 1, display_name: '拿铁', is_default: 0 },
]

// Only false, given at once or by a promise, refuses. No guard, or a promise of undefined, lets
// the tap through.
test.each([
  [undefined, true],
  [() => true, true],
  [async () => undefined, true],
  [() => false, false],
  [async () => false, false],
])('the page may keep the input and the names closed: %s', async (guard, opens) => {
  const onInputPress = vi.fn()
  const onEmojiPress = vi.fn()
  const onUserNameChange = vi.fn()
  const page = await openPage(
    <BottomInput
      placeholder="友善发言"
      commentUserNames={names}
      {...{ onInputPress, onEmojiPress, onUserNameChange }}
      beforeInputPress={guard}
      beforeAvatarPress={guard}
      trackArgs={{ fid: '1' }}
    />,
  )
  // The guard is awaited even when it answers at once, so the async act lets what follows it
  // settle before the next step.
  const tap = (element: Element) => act(async () => void fireEvent.click(element))
  await tap(page.getByText('友善发言'))
  await tap(page.getByRole('button', { name: '表情' }))
  await tap(page.getByRole('button', { name: '评论身份：林晚' }))

  // One call each also shows that a tap on the emoji, which lies within the field, does not count
  // as one on the input.
  const times = opens ? 1 : 0
  expect([onInputPress, onEmojiPress].map(({ mock }) => mock.calls.length)).toEqual([times, times])
  const tracked = page.host.log.entries.filter(({ kind }) => kind === 'track').map(({ detail }) => detail)
  expect(tracked).toEqual(opens ? [{ fid: '1', click_area: 'add_emoji' }] : [])

  const other = page.queryByRole('radio', { name: '拿铁' })
  expect(other !== null).toBe(opens)
  if (!other) return
  await tap(other)
  expect(onUserNameChange.mock.calls).toEqual([[names.map((name, at) => ({ ...name, is_default: at }))]])
})
