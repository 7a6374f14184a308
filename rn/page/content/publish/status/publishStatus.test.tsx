/*
 * Follows a post's status line through its states, and MainPublishQueue through progress and
 * failures. Cards are rendered alone or on an opened page, where the host's log shows what reached
 * it. Outcomes that come after a delay are polled for.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { writePost } from '@test/writePost'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { MainPublishQueue } from '@/page/content/publish/status/MainPublishQueue'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'

// The whole text is compared, so a stray word fails too. In the failed row the button's label
// follows the message without a gap, because textContent simply joins them.
test.each([
  [{ local_task_status: 2 }, '等待发布'],
  [{ local_task_status: 4, publish_progress: 60 }, '正在发布 60%'],
  [{ local_task_status: 8, publish_error_msg: '网络不稳定' }, '网络不稳定重新发布'],
  [{ local_task_status: 1, publish_tip: '已发布' }, '已发布'],
  [{ local_task_status: 0 }, ''],
  [{}, ''],
])('the state of a post: %o', (props, text) => {
  expect(render(<PublishStatusView {...props} />).container.textContent).toBe(text)
})

test('a success leaves, tells the card, and does not come back', async () => {
  const onFinish = vi.fn()
  const post = { hash: 'h', onFinish }
  const { container, rerender, unmount } = render(<PublishStatusView {...post} local_task_status={1} />)
  await expect.poll(() => onFinish.mock.calls).toHaveLength(1)
  await expect.poll(() => container.textContent).toBe('')
  // Once the success has left, fadeOutFinish stays true for this mount, so even a failed status
  // draws nothing.
  rerender(<PublishStatusView {...post} local_task_status={8} />)
  expect(container.textContent).toBe('')

  unmount()
  // A new mount finds the hash among the finished ones in its first render, so the line does not
  // flash up before an effect could hide it.
  render(<PublishStatusView {...post} local_task_status={1} />)
  expect(screen.queryByText('发布成功')).toBeNull()
})

// The link sits in the second line, under publish_tip_for_fakename; a way on in either line is
// enough to make the success stay.
test('a success that offers a way on stays, and leads there', async () => {
  const page = 'https://web.kelto.example/content/theme/apply_hot_feed'
  const tip = `发布成功，<dref t=14 v=${encodeURIComponent(page)}>申请上热榜</dref>`
  const onFinish = vi.fn()
  const shown = 'vornkelto://pingv2?event=tip_shown'
  const line = (
    <PublishStatusView
      hash="h"
      local_task_status={1}
      publish_tip_for_fakename={tip}
      publish_tip_show_pings={[shown]}
      onFinish={onFinish}
    />
  )
  const { findByText, host } = await openPage(line)
  // For a success that stays, finish runs straight after the reading time, without a fade. It
  // notes the hash before it calls onFinish, so the later render counts as already told.
  await expect.poll(() => onFinish.mock.calls).toHaveLength(1)
  fireEvent.click(await findByText('申请上热榜'))
  await expect.poll(() => host.pages.front?.target).toBe(page)

  // The card was scrolled away and back.
  render(line)
  expect(screen.getAllByText('申请上热榜')).toHaveLength(2)
  // Both cards show the link, yet one ping is logged: the second mount's effect returns before
  // sendShowPings.
  expect(host.log.entries.filter(({ detail }) => JSON.stringify(detail)?.includes('tip_shown'))).toHaveLength(1)
})

test('a failed post is sent again by the card, or else by the queue, once for taps in haste', async () => {
  const rePublishFeed = vi.fn()
  const { getAllByText, host } = await openPage(
    <>
      <PublishStatusView local_task_status={8} hash="1" rePublishFeed={rePublishFeed} />
      <PublishStatusView local_task_status={8} hash="2" />
    </>,
  )
  // Both buttons get two clicks in a row, of which useTapOnce lets one through. The card with its
  // own rePublishFeed leaves no republishTask in the log, so only hash 2 is found there.
  for (const button of getAllByText('重新发布')) {
    for (const _tapInHaste of [1, 2]) fireEvent.click(button)
  }
  expect(rePublishFeed).toHaveBeenCalledTimes(1)
  expect(host.log.entries.filter(({ title }) => title === 'republishTask').map(({ detail }) => detail)).toEqual([['2']])
})

test('progress is passed on at once, and then the latest when the window ends', async () => {
  const take = vi.fn()
  // All ten calls fall into one window of 300 ms. The first runs at once, 2 to 9 each wait in next
  // until the following call replaces them, and 10 runs when the timer fires.
  for (let publish_progress = 1; publish_progress <= 10; publish_progress++)
    MainPublishQueue.onTaskProgressChange([{ hash: 'h', publish_progress }], take)
  expect(take).toHaveBeenCalledTimes(1)
  await expect.poll(() => take.mock.calls).toMatchObject([[[{ publish_progress: 1 }]], [[{ publish_progress: 10 }]]])
})

test('the badge of failed posts follows the queue', async () => {
  const host = startHost({ mood: 'failing' })
  const { MainPublishContainer: publishContainer, MainPublishTarget: publishTarget } = MainPublishQueue
  const counts: number[] = []
  const onFailBadgeChanged = ({ count }: { count: number }) => counts.push(count)
  const { remove } = MainPublishQueue.addPublishFailBadgeListener({
    publishContainer,
    publishTarget,
    onFailBadgeChanged,
  })

  // The listener's first check finds no failed post and reports nothing, hence no 0 ahead of the
  // 1. Deleting the post then changes the joined hashes, which brings the 0.
  await writePost(host, { text: '正文', hash: '7', target: publishTarget })
  await expect.poll(() => counts).toEqual([1])
  host.open('vornkelto://delete_publish_task?hash=7')
  await expect.poll(() => counts).toEqual([1, 0])
  // Also silences a check that is still waiting for its read, since isOver is looked at after the
  // await.
  remove()
})
