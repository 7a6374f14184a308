/*
 * Checks the panel, the button that opens it and the menu through what a member sees and what the
 * callbacks receive. The panel tests run on a fake clock, because a choice is told only after the
 * closing animation. The helper open starts a host, shows the panel and returns the callbacks
 * together with the recorded pings. The button test goes through a whole page and looks at the
 * request that was sent.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { act, fireEvent, render, screen, within } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import { UnwillList } from '@/page/post/bar/unwill/UnwillList'
import { UnwillPanel, type UnwillPanelHandle } from '@/page/post/bar/unwill/UnwillPanel'
import { UnwillButton } from '@/page/post/UnwillButton'
import type { UnwillEntry } from '@/page/record/feed/UnwillEntry'

const ping = (event: string) => [`vornkelto://pingv2?event=${event}`]
/**
 * More than a level holds, so each level can be checked for its cut at ten.
 */
const twelve = Array.from({ length: 12 }, (_, index) => ({ text: `理由${index + 1}` }))

/**
 * The first group has words of thanks and pings, the second has an empty list and so acts as a
 * reason, and the third is the report.
 */
const items: UnwillEntry[] = [
  {
    text: '话题',
    type: 20,
    extra: 'group',
    toast: '少给你看这个话题',
    click_sub_back_pings: ping('back'),
    sub_items: [{ text: '八卦', type: 21, click_pings: ping('sub') }, ...twelve],
  },
  { text: '看过', sub_items: [] },
  { text: '举报', type: -1 },
  ...twelve,
]

/** An open panel, under a clock that the test moves. */
async function open() {
  // Comes before rendering, so that the timers of the panel run on the fake clock.
  vi.useFakeTimers()
  const host = startHost()
  const panel = createRef<UnwillPanelHandle>()
  const told = { onClickItem: vi.fn(), onClickComplain: vi.fn(), onDismiss: vi.fn() }
  render(<UnwillPanel ref={panel} data={{ items, show_pings: ping('show') }} {...told} />, { wrapper: inPage() })
  // The levels are loaded on first show; awaiting the same import lets them arrive before the test
  // looks for rows.
  const show = () =>
    act(async () => {
      panel.current?.show()
      await import('@/page/post/bar/unwill/UnwillLevels')
    })
  await show()
  // Recorded entries of the kind track carry the event's name as their title.
  const pings = () => host.log.entries.filter(({ kind }) => kind === 'track').map(({ title }) => title)
  return { ...told, show, pings }
}
const wait = (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds))
const tap = (text: string) => fireEvent.click(screen.getByText(text))

test('a reason is told once the panel has gone, and no second one meanwhile', async () => {
  const { onClickItem, onDismiss } = await open()
  // Three entries and 理由1 to 理由7 make ten; 理由8 would be the eleventh.
  expect([screen.queryByText('理由7'), screen.queryByText('理由8')]).toEqual([expect.anything(), null])
  tap('看过')
  // Falls while the panel is already leaving and must change nothing.
  tap('理由1')
  // Leaving lasts 300 ms: at 290 nothing is told, at 310 it is.
  await wait(290)
  expect(onClickItem).not.toHaveBeenCalled()
  await wait(20)
  // The empty sub_items are gone, and the missing type and extra have become empty texts, as
  // toChoice makes them.
  expect(onClickItem).toHaveBeenCalledExactlyOnceWith({ text: '看过', type: '', extra: '' }, undefined)
  expect([screen.queryByText('看过'), onDismiss.mock.calls]).toEqual([null, []])
})

test('a group opens its own reasons, thanks for them in its own words, and leads back', async () => {
  const { onClickItem, show, pings } = await open()
  tap('话题')
  await wait(300)
  // 八卦 and 理由1 to 理由9 fill the ten rows of the group.
  expect([screen.queryByText('理由9'), screen.queryByText('理由10')]).toEqual([expect.anything(), null])
  fireEvent.click(screen.getByLabelText('返回'))
  await wait(300)
  // The second level is emptied once the slide back has finished.
  expect(screen.queryByText('八卦')).toBeNull()

  tap('话题')
  await wait(300)
  tap('八卦')
  await wait(310)
  const gossip = { text: '八卦', type: 21, extra: '', click_pings: ping('sub') }
  // The thanks belong to the group, though the chosen reason is its sub-entry.
  expect(onClickItem).toHaveBeenCalledExactlyOnceWith(gossip, '少给你看这个话题')
  expect(pings()).toEqual(['show', 'back', 'sub'])
  // The levels were removed on closing, so a new show begins at the first one.
  await show()
  expect([screen.queryByText('举报'), screen.queryByText('八卦')]).toEqual([expect.anything(), null])
})

// The 300 ms of leaving and the 50 ms timer in UnwillPanel add up to 350, so it is still silent at
// 340 and told by 360.
test('a report comes 350 ms after the tap, and is no reason', async () => {
  const { onClickItem, onClickComplain, onDismiss, show } = await open()
  tap('举报')
  await wait(340)
  expect(onClickComplain).not.toHaveBeenCalled()
  await wait(20)
  expect(onClickComplain).toHaveBeenCalledOnce()

  // The second half closes the panel without a choice, which calls onDismiss alone.
  await show()
  fireEvent.click(screen.getByLabelText('关闭弹窗'))
  await wait(310)
  expect(onDismiss).toHaveBeenCalledOnce()
  expect(onClickItem).not.toHaveBeenCalled()
})

test('the button of a card sends the reason, and the card leaves the lists', async () => {
  const common = { unwill_v2: { items }, unwill_click_ping: ping('button')[0] }
  const { host, getByLabelText, container } = await openPage(<UnwillButton data={{ id: 51_301, common }} />)
  fireEvent.click(getByLabelText('不感兴趣'))
  fireEvent.click(await screen.findByText('看过'))
  const entries = () => host.log.entries.map(({ title }) => title)
  await expect.poll(() => host.overlays.toast?.text).toBe('感谢反馈，将减少推荐类似内容')
  await expect.poll(entries).toEqual(expect.arrayContaining(['button', 'feed_unwill_pannel']))
  const sent = host.log.entries.find(({ title }) => title.endsWith('/unwill'))?.detail as { body: string }
  // The request carries the reason as a JSON list in a form field.
  expect(JSON.parse(new URLSearchParams(sent.body).get('reason') ?? '')).toEqual([
    { text: '看过', type: '', extra: '' },
  ])

  fireEvent.click(within(container as HTMLElement).getByLabelText('不感兴趣'))
  fireEvent.click(await screen.findByText('举报'))
  // The report opens a second page on top of the first.
  await expect.poll(() => host.pages.pages).toHaveLength(2)
})

test('a menu tells the thanks of the group, and a group without entries is a title', () => {
  const onClickItem = vi.fn()
  const comment = { text: '评论' }
  const data = [
    { text: '内容互动', toast: '好的', sub_items: [comment] },
    { text: '空', sub_items: [] },
    { text: '分享' },
  ]
  render(<UnwillList data={data} onClickItem={onClickItem} />, { wrapper: inPage() })
  // Titles do nothing when tapped, and the quick second tap on 评论 is not told again.
  for (const text of ['内容互动', '评论', '评论', '空', '分享']) tap(text)
  // An entry outside a group comes without thanks.
  expect(onClickItem.mock.calls).toEqual([[{ unwill: comment, toast: '好的' }], [{ unwill: { text: '分享' } }]])
})
