/*
 * Checks that a card in the list, or one standing alone, tells how its request was answered,
 * wherever the answer was given. It also checks what is recorded of the taps and where the message
 * button leads.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { requestAnswered } from '@/page/network/friendBroadcasts'
import { tellBefriended } from '@/page/network/relations'
import type { FriendRequestTask } from '@/page/network/request/FriendRequestTask'
import { NetworkTaskCard } from '@/page/network/request/NetworkTaskCard'

testDamagedReplies('/v3/tasks', answer => openPage('NetworkTaskList', { answer }))

test('a request says how it was answered, on whatever page', async () => {
  const page = await openPage('NetworkTaskList')
  // Kept from before the first tap, because its length is the base for the last count in this
  // test.
  const buttons = await page.findAllByText('通过')
  fireEvent.click(buttons[0] as HTMLElement)
  fireEvent.click(buttons[0] as HTMLElement)
  await page.findByText('发消息')
  // The first card has lost its ignore button by now, so index 0 is the second request. The
  // recorded position of 1 confirms it.
  fireEvent.click(page.getAllByLabelText('忽略')[0] as HTMLElement)
  await page.findByText('已忽略')
  const taps = page.host.log.entries.filter(({ title }) => title === 'network_task_list.pending.list.click')
  expect(taps.map(({ detail }) => detail)).toMatchObject([
    { action: 'accept', task_id: 7207, position: 0 },
    { action: 'refuse', task_id: 7206, position: 1 },
  ])

  // 7205 was answered on another page, and 1122 was accepted on the own profile.
  await act(async () => {
    // The id is sent as a string on purpose, past the type check, and must still find its request.
    requestAnswered.send({ id: '7205' as never, done: 2 })
    tellBefriended(1122)
  })
  await expect.poll(() => page.getAllByText('已忽略')).toHaveLength(2)
  expect(page.getAllByText('发消息')).toHaveLength(2)
  // Two requests were accepted and two ignored, half of them elsewhere, so four accept buttons are
  // gone.
  expect(page.getAllByText('通过')).toHaveLength(buttons.length - 4)
})

// The same address has to come out whether the ktid stands in `cards` or just in `icon_ktid`.
test.each<[string, FriendRequestTask]>([
  ['the card', { cards: { id: 1122, ktid: 'kt-1122' }, icon_user: 1122 }],
  ['the request alone', { icon_ktid: 'kt-1122', icon_user: 1122 }],
])('a new friend can be written to, told by %s', async (_by, friend) => {
  const page = await openPage(<NetworkTaskCard task={{ id: 7206, type: 1, done: 1, ...friend }} />)
  fireEvent.click(page.getByText('发消息'))
  await expect.poll(() => page.host.pages.front?.target).toBe('vornkelto://messagebox?id=kt-1122')
})

test('a request that stands in no list says how it was answered too', async () => {
  const page = await openPage(<NetworkTaskCard task={{ id: 7206, type: 1, title: '丁一' }} />)
  fireEvent.click(page.getByLabelText('忽略'))
  await page.findByText('已忽略')
})
