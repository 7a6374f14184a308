/*
 * Scrolls the rendered pager by hand and checks both outcomes: the next position is chosen, or,
 * while more jobs are loading, the choice stays and the pager is sent back to offset 0.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { JobTab } from '@/page/job/home/JobTab'
import { DreamPositionPager } from '@/page/job/home/list/DreamPositionPager'

test.each([
  ['success', '算法工程师', undefined],
  ['loading', '产品经理', 0],
])('a swipe to the next position, with further jobs: %s', async (loadMoreStatus, position, back) => {
  const tab = new JobTab({})
  tab.list.filters.setPositions({ 产品经理: [], 算法工程师: [] })
  runInAction(() => Object.assign(tab.list, { loadMoreStatus, listData: [{ ejid: 'a' }] }))
  const page = await openPage(<DreamPositionPager tab={tab} />)

  // The scrolling element has no mark of its own, so the search climbs from a hidden page to the
  // nearest ancestor that clips or scrolls sideways.
  let pager = page.container.querySelector('[aria-hidden]') as HTMLElement
  while (!/auto|scroll|hidden/.test(getComputedStyle(pager).overflowX)) pager = pager.parentElement as HTMLElement
  const scroll = vi.fn()
  pager.scroll = scroll
  pager.scrollLeft = 375
  fireEvent.scroll(pager)
  await expect.poll(() => tab.list.filters.currentLv3Position).toBe(position)
  await expect.poll(() => scroll.mock.lastCall?.[0].left).toBe(back)
})
