/*
 * Checks the two ways out of the dropdown: adding a subscription, which is refused from the tenth
 * on, and choosing an entry. `openDropdown` draws it over a started host with as many
 * subscriptions as asked for.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { fireEvent, render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { JdDropdown } from '@/page/recruit/position/JdDropdown'

const openDropdown = (subscriptions: number, onJdItemClick?: () => void) => {
  const host = startHost({ account: 'olderRecruiter' })
  // The ids begin at 1, because an entry with a `tsid` of 0 would not count as a subscription.
  const jobList = Array.from({ length: subscriptions }, (_, at) => ({ tsid: at + 1, title: `订阅 ${at + 1}` }))
  const onClose = vi.fn()
  const props = { showJdList: true, jobList, onClose, onJdItemClick }
  return { host, onClose, view: render(<JdDropdown {...props} />, { wrapper: inPage() }) }
}

test.each([
  [9, undefined, 'bizjobs/talentSubscribe/add'],
  [10, '订阅数已达上限', undefined],
])('with %i subscriptions a further one leads to %s %s', async (count, toast, target) => {
  const { host, view } = openDropdown(count)
  fireEvent.click(view.getByText('添加订阅'))
  // With 9 subscriptions no toast is expected, so this holds at once and the page is what is
  // waited for. With 10 the toast comes first, and then no page may have been opened.
  await expect.poll(() => host.overlays.toast?.text).toBe(toast)
  if (target) await expect.poll(() => host.pages.front?.target).toContain(target)
  else expect(host.pages.pages).toHaveLength(0)
})

test('a choice closes it and is told, where somebody listens', () => {
  const onJdItemClick = vi.fn()
  const { view, onClose } = openDropdown(2, onJdItemClick)
  fireEvent.click(view.getByText('订阅 2'))
  expect(onClose).toHaveBeenCalledOnce()
  expect(onJdItemClick).toHaveBeenCalledWith({ tsid: 2, title: '订阅 2' }, false, true)
  // The queries search the whole document body, so a first dropdown left standing would give a
  // second match for the same entry.
  view.unmount()
  const unheard = openDropdown(2)
  fireEvent.click(unheard.view.getByText('订阅 1'))
  expect(unheard.onClose).toHaveBeenCalledOnce()
})
