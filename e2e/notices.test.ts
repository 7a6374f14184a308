/*
 * Goes from the hub of notices to a comment in its post and back by the same two steps. The
 * numbers beside the kinds are read before and after, and only that of the opened kind may change.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone } from './openApp'
import { front, press } from './openChecks'

/** The numbers beside the kinds of notices. */
async function badges(phone: Page) {
  // Their order is that of the numbers in the expectations.
  const kinds = ['评论和@', '点赞', '新增关注', '关注内容更新', '邀请参与']
  const texts = await Promise.all(
    kinds.map(kind =>
      front(phone)
        .getByRole('button', { name: new RegExp(`^${kind}`) })
        .innerText(),
    ),
  )
  // The first run of digits counts: 12 gives 12, and a button without digits gives 0.
  return texts.map(text => Number(/\d+/.exec(text)?.[0] ?? 0))
}

test('from the hub to a comment in its post, and back: one badge has gone', async () => {
  const phone = await openPhone('CommunityNoticePage')
  await front(phone).getByText('评论和@').waitFor()
  expect(await badges(phone)).toEqual([3, 12, 2, 0, 1])

  await front(phone).getByText('评论和@').click()
  await front(phone).getByText('评论中提到了你').click()
  await front(phone).getByText('模型离线指标涨了').waitFor()
  await press(phone, '返回')
  await front(phone).getByText('评论中提到了你').waitFor()
  await press(phone, '返回')
  // Polled, as the hub may be in view before its numbers are renewed.
  await expect.poll(() => badges(phone)).toEqual([0, 12, 2, 0, 1])
})
