/*
 * Drives the block of waiting requests inside its tab against a simulated host and server, and
 * checks what the member sees, which calls reach the server and what the host is told to open.
 * `openBlock` renders the tab, keeps a list of the paths asked for and returns once an accept
 * button is there, so the tests built on it start from a loaded block. Several tests depend on the
 * order of taps, clock steps, host events and replies, so their lines cannot be moved freely.
 */
import { answerHost } from '@test/answerHost'
import { holdTime, passTime } from '@test/clock'
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { tapAt } from '@test/tapAt'
import { act, fireEvent } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { expect, test, vi } from 'vitest'
import { tellParted } from '@/page/network/relations'
import type { FriendRequestTask } from '@/page/network/request/FriendRequestTask'
import { SampleTab } from '@/page/network/request/SampleTab'

interface Options extends ComponentProps<typeof SampleTab> {
  /** The only request that waits. */
  only?: FriendRequestTask
  /**
   * Gets the path and the reply prepared for it. What it returns or resolves to is sent instead,
   * and a rejection makes the call fail.
   */
  answer?: (path: string, reply: unknown) => unknown
  platform?: 'android' | 'ios'
}

type Block = Awaited<ReturnType<typeof openBlock>>

/** The block in its tab, once it has loaded. */
async function openBlock({ only, answer = (_path, reply) => reply, platform = 'android', ...look }: Options = {}) {
  const asked: string[] = []
  const page = await openPage(<SampleTab {...look} />, {
    platform,
    async answer(path, reply) {
      // Noted before the reply is awaited, so a call that fails or is held back counts as asked
      // too.
      asked.push(path)
      const given = await answer(path, reply)
      // `answer` has been awaited by now even if its result is dropped for `only`. A test can
      // therefore still delay or fail the list while `only` decides what stands in it.
      return only && path.includes('/v3/tasks') ? { result: 'ok', requests: [only], all_total: 1, remain: 0 } : given
    },
  })
  await page.findByText('通过')
  const tap = (name: string) => fireEvent.click(page.getByText(name))
  return {
    ...page,
    // Counts by a part of the path, so "complete_task" finds the call whatever stands before or
    // after it.
    asked: (part: string) => asked.filter(path => path.includes(part)).length,
    tap,
    /** With time to read what the button does now. */
    async tapLater(name: string) {
      passTime(1000)
      passTime(1000)
      tap(name)
    },
    // Raises the host's event for a change of tab. `act` lets React finish the updates that
    // follow, so a test can look at the block straight after awaiting this.
    moveTo: (from_page: string, to_page: string) =>
      act(async () => {
        const side = (kt_page_name: string) => ({
          kt_page_name,
          kt_page_type: kt_page_name === 'network' ? 'rn' : 'native',
        })
        const data = { from_page: side(from_page), to_page: side(to_page) }
        page.host.raise('action.to.webview', { action: 'global_info_changed', data })
      }),
  }
}

test('each answer brings the next request; counts and badge follow, and no list is asked for', async () => {
  const block = await openBlock()
  expect(block.getByText('孟知微')).toBeTruthy()
  // The backslash is doubled because this is a template string: the expression has to receive
  // `\s*`, which allows any space between the title and its count.
  const findNew = (count: number) => block.findByRole('button', { name: new RegExp(`新请求\\s*${count}`) })
  await findNew(3)

  block.tap('通过')
  await block.findByText('丁一')
  await findNew(2)
  await block.tapLater('忽略')
  await block.findByText('于归')
  await findNew(1)
  await block.tapLater('通过')
  await block.findByText('全部11个请求')
  // One call is the first load. The three answers moved the count from 3 to 2 to 1 and brought the
  // later cards without a second one.
  expect(block.asked('/v3/tasks')).toBe(1)
})

test('an answer draws one card', async () => {
  const block = await openBlock()
  const drawn = await countRenders(async () => {
    block.tap('通过')
    await block.findByText('丁一')
  })
  // The accepted request and the one that takes its place must come in a single render; an extra
  // state change between them would make this 2.
  expect(drawn.FriendMessageView).toBe(1)
})

test.each(['android', 'ios'] as const)('taps in haste answer one request, on %s', async platform => {
  // Just `Date` is faked. Real timeouts go on, which the `findBy` calls need in order to poll,
  // while the time between the taps no longer depends on how fast the test runs.
  const block = await openBlock({ platform })
  // However slow the machine is.
  vi.useFakeTimers({ toFake: ['Date'] })
  block.tap('通过')
  block.tap('通过')
  // An iPhone fades to the next request.
  await block.findByRole('button', { name: /新请求\s*2/ })
  block.tap('通过')
  await block.findByText('丁一')
  block.tap('通过')
  await block.tapLater('忽略')
  await block.findByText('于归')
  // Four taps on accept were made, but one call went out. The single tap on ignore came after a
  // pause and counts for the next request.
  expect([block.asked('complete_task'), block.asked('ignore_task')]).toEqual([1, 1])
})

test('a request that is ignored on the profile is gone from the tab at once, and so is one of a former friend', async () => {
  const block = await openBlock()
  block.getByText('孟知微')
  block.host.open('ContactDetail?dstu=1119')
  const profile = await block.openTop()
  fireEvent.click(await profile.findByText('忽略'))
  await block.findByText('丁一')
  expect(block.queryByText('孟知微')).toBeNull()
  // No button is tapped here: the news that the two have parted must be enough to take the second
  // request away.
  act(() => tellParted({ id: 1118 }))
  await block.findByText('于归')
  expect(block.queryByText('丁一')).toBeNull()
})

test.each([
  [1, 1],
  [10, 0],
])('of requests of the kind %i, %i tells a newcomer that friends bring influence', async (type, count) => {
  const block = await openBlock({ only: { id: 7301, type, title: '孟知微' } })
  // `queryAllByText` gives an empty array when nothing matches, so one assertion covers both rows:
  // shown once for type 1, `friend`, and absent for type 10, `groupJoin`.
  expect(block.queryAllByText('通过好友可以增加影响力了！')).toHaveLength(count)
})

test('a finger that was on its way when the requests came accepts nobody', async () => {
  // Time is held before the block opens, so no time passes between the arrival of the buttons and
  // the first tap. That tap must be dropped, while the one after `passTime(1000)` counts.
  holdTime()
  const block = await openBlock()
  tapAt(block.getByText('通过'))
  passTime(1000)
  tapAt(block.getByText('忽略'))
  await block.findByText('丁一')
  expect([block.asked('complete_task'), block.asked('ignore_task')]).toEqual([0, 1])
})

test('a phone number is given after a question', async () => {
  const block = await openBlock({ only: { id: 7301, type: 8, title: '孟知微' } })
  block.tap('通过')
  await expect.poll(() => block.host.overlays.shown).toMatchObject([{ kind: 'dialog', title: '交换手机号' }])
  // This has to be checked before the dialog is answered, since the answer is what sends the call.
  expect(block.asked('complete_task')).toBe(0)
  await answerHost(block.host)
  await expect.poll(() => block.asked('complete_task')).toBe(1)
})

test('a group request that another administrator has answered gives way', async () => {
  const block = await openBlock({ only: { id: 7302, type: 10, title: '申请入群' } })
  block.tap('忽略')
  await expect.poll(() => block.queryByText('申请入群')).toBeNull()
  // The member tapped ignore, yet the toast says that another administrator has accepted: the
  // server's word decides, and the request goes either way.
  expect(block.host.overlays.toast?.text).toBe('其他管理员已通过')
})

test('without an answer the request stays, and can be answered later', async () => {
  let isOffline = true
  const block = await openBlock({
    only: { id: 7301, type: 10, title: '申请入群' },
    // "_task" matches `complete_task` and `ignore_task` but not `/v3/tasks`, so the list still
    // loads while answers fail. `isOffline` is read at each call, so setting it to false later is
    // enough to bring the connection back.
    answer: (path, reply) => (isOffline && path.includes('_task') ? Promise.reject(new Error('offline')) : reply),
  })
  block.tap('忽略')
  await expect.poll(() => block.host.overlays.toast?.text).toBe('网络连接失败，请检查网络')
  expect(block.getByText('申请入群')).toBeTruthy()
  isOffline = false
  await block.tapLater('忽略')
  await expect.poll(() => block.queryByText('申请入群')).toBeNull()
})

test('the last friend stays until another tab opens', async () => {
  const block = await openBlock({ only: { id: 7207, type: 1, title: '孟知微', cards: { id: 1119, ktid: '1119' } } })
  block.tap('通过')
  await block.findByText('发消息')
  expect(block.getByLabelText('处理好友申请得影响力，已得0.3影响力')).toBeTruthy()
  // Going to the chat tab and back must leave the accepted friend in place, so that the button for
  // a message still works. The later move to `mine_page` is what removes the card.
  await block.moveTo('network', 'chat')
  await block.moveTo('chat', 'network')
  await block.tapLater('发消息')
  expect(block.host.log.entries.some(({ title }) => title === 'chat')).toBe(true)
  await block.moveTo('network', 'mine_page')
  expect(block.queryByText('孟知微')).toBeNull()
})

test('a list that was asked for before the answer brings back neither the request nor its count', async () => {
  let arrive = () => {}
  let lists = 0
  const block = await openBlock({
    answer(path, reply) {
      if (!path.includes('/v3/tasks')) return reply
      lists += 1
      // The first list is answered at once. The second waits on a promise whose resolver is put
      // into `arrive`; its reply was made before the member's answer and so still holds the old
      // state.
      return lists === 1 ? reply : new Promise(resolve => (arrive = () => resolve(reply)))
    },
  })
  await block.moveTo('chat', 'network')
  // The second list must be on its way before the tap. Otherwise it would be no older than the
  // answer, and the test would prove nothing.
  await expect.poll(() => lists).toBe(2)
  block.tap('通过')
  await block.findByText('丁一')
  await block.findByRole('button', { name: /新请求\s*2/ })
  // Lets the outdated list in. The card and the count of 2 are checked again afterwards because
  // they must survive it.
  await act(async () => arrive())
  await block.findByText('丁一')
  expect(block.getByRole('button', { name: /新请求\s*2/ })).toBeTruthy()
  expect(block.queryByText('孟知微')).toBeNull()
})

test('nobody accepts a friend without a card of their own', async () => {
  const block = await openBlock({ myInfo: { status: 111 } })
  block.tap('通过')
  // The text is looked for in the overlays as one string, so the test does not depend on which
  // field of the dialog holds it.
  await expect.poll(() => JSON.stringify(block.host.overlays.shown)).toContain('您完善个人信息后才能加好友')
  expect(block.asked('complete_task')).toBe(0)
})

// Each row finds its target through a function because the block does not exist until the test
// body runs.
test.each([
  ['the title', 'open_web', (block: Block) => block.getByText('新请求')],
  ['the person', 'open_schema_v2', (block: Block) => block.getByText('孟知微')],
  ['the picture', 'open_schema_v2', (block: Block) => block.getByLabelText('孟知微')],
])('a double tap on %s opens one page', async (_what, way, find) => {
  const block = await openBlock()
  await block.findByText('新请求')
  fireEvent.click(find(block))
  fireEvent.click(find(block))
  expect(block.host.log.entries.filter(({ title }) => title === way)).toHaveLength(1)
})

test('a double tap leads to the missing card once', async () => {
  // Type 10000 is `profile`, where accepting leads to a page that the member has to fill in.
  const block = await openBlock({ only: { id: 7001, type: 10_000, title: '完善资料' } })
  block.tap('通过')
  block.tap('通过')
  expect(block.host.log.entries.filter(({ title }) => title === 'open_rn_page')).toHaveLength(1)
})

test('a reply may tell the new count before the badge does: the next change brings the list anew', async () => {
  // Read whenever a list is asked for. Setting it to 2 right after the tap therefore shows in the
  // list that follows the answer.
  let reddot_num = 3
  const asked: string[] = []
  let requests = [7301, 7302, 7303].map(id => ({ id, type: 10, title: `申请${id}` }))
  const page = await openPage(<SampleTab />, {
    without: ['syncBadgeModel'],
    answer(path, reply) {
      if (path.includes('complete_task')) {
        requests = requests.slice(1)
        return { result: 'ok' }
      }
      if (!path.includes('/v3/tasks')) return reply
      asked.push(path)
      return { result: 'ok', requests, all_total: 30, remain: 1, reddot_num }
    },
  })
  fireEvent.click(await page.findByText('通过'))
  reddot_num = 2
  await page.findByRole('button', { name: /新请求\s*2/ })
  expect(asked).toHaveLength(2)
  // The badge first says 2, which the last list has already told, and then 3, which is new.
  // Together they may bring one more list, from two calls to three.
  for (const rel_add_friend_request of [2, 3]) {
    await act(async () =>
      page.host.raise('action.to.webview', { action: 'update.badge.callback', data: { rel_add_friend_request } }),
    )
  }
  await expect.poll(() => asked).toHaveLength(3)
})
