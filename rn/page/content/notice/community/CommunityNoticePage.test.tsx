/*
 * Opens the hub on a test host and checks what is drawn, which requests go out and which events
 * are recorded. Badges are read from the drawn entries, events from the host's log. Where a test
 * needs another hub than the usual one, it passes an answer function that replaces the reply to
 * get_community_notice and lets other replies through.
 */
import { passTime } from '@test/clock'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, within } from '@testing-library/react'
import { expect, test, vi } from 'vitest'

type Page = Awaited<ReturnType<typeof openPage>>

/**
 * The details come in the order of the log, so comparing the whole array also shows that nothing
 * was recorded twice.
 */
const records = ({ host }: Page, name: string) =>
  host.log.entries.filter(({ title }) => title === `community_notice.${name}`).map(({ detail }) => detail)

/** The number beside a kind's name. */
const badgeOf = (page: Page, kind: string) => {
  // The button's name begins with the title because the title is drawn before the status line.
  // Without a text of digits alone the badge reads as 0.
  const entry = page.getByRole('button', { name: new RegExp(`^${kind}`) })
  return Number(within(entry).queryByText(/^\d+$/)?.textContent ?? 0)
}
/**
 * Gives the order of the numbers in the expected arrays: [3, 12, 2, 0, 1] is 3 comments, 12 likes,
 * 2 followers, nothing under followed content and 1 invitation.
 */
const kinds = ['评论和@', '点赞', '新增关注', '关注内容更新', '邀请参与']
const badgesOf = (page: Page) => kinds.map(kind => badgeOf(page, kind))

test('a kind opens its list, and only its badge goes', async () => {
  const page = await openPage('CommunityNoticePage?fr=home')
  await page.findByText('社区通知')
  await page.findByText('点赞')
  expect(badgesOf(page)).toEqual([3, 12, 2, 0, 1])

  // The second tap must neither record another click nor change the badges further.
  for (let tap = 0; tap < 2; tap++) fireEvent.click(page.getByText('点赞'))
  await expect.poll(() => page.host.pages.front?.target).toBe('CommunityNoticeLike')
  // The list is told 12 although the same tap sets the badge to 0, since original_new_cnt stays as
  // loaded.
  expect(page.host.pages.front?.req.query).toMatchObject({ fr: 'community_notice', originalNewCnt: '12' })
  expect(badgesOf(page)).toEqual([3, 0, 2, 0, 1])
  expect(records(page, 'page.show')).toEqual([{ fr: 'home', badge: 1 }])
  expect(records(page, 'notice_entrance.click')).toEqual([{ notice_type: 'like', unread_num: 12, fr: 'home' }])
})

test('from the hub to a comment in its post, and back: one badge has gone', async () => {
  const hub = await openPage('CommunityNoticePage')
  fireEvent.click(await hub.findByText('评论和@'))
  const list = await hub.openTop()
  fireEvent.click(await list.findByText('评论中提到了你'))
  const post = await list.openTop()
  await post.findByText(/模型离线指标涨了/)

  fireEvent.click(post.getByLabelText('返回'))
  await expect.poll(() => hub.host.pages.front?.react_id).toBe(list.react_id)
  fireEvent.click(list.getByLabelText('返回'))
  await expect.poll(() => hub.host.pages.front?.react_id).toBe(hub.react_id)
  // Opening the list took all 3 comments off at once; the comment opened inside it takes nothing
  // more off the hub.
  await expect.poll(() => badgesOf(hub)).toEqual([0, 12, 2, 0, 1])
})

test('of many taps on a notice the last counts, and takes one off its kind', async () => {
  const page = await openPage('CommunityNoticePage')
  const notice = await page.findByText('乔北望')
  for (let tap = 0; tap < 5; tap++) fireEvent.click(notice)
  await expect.poll(() => page.host.pages.pages).toHaveLength(2)
  // The five taps fall within the 400 ms debounce, so the badge still says 3 here and drops by
  // one, not five, afterwards.
  expect(badgesOf(page)).toEqual([3, 12, 2, 0, 1])
  await expect.poll(() => badgesOf(page)).toEqual([2, 12, 2, 0, 1])

  // The notice is no longer new: this tap is recorded as a second click, but delete1Badge returns
  // early and the badge stays at 2.
  fireEvent.click(notice)
  await expect
    .poll(() => records(page, 'outside_notice.click'))
    .toEqual(Array(2).fill({ notice_type: 'comment', fr: '' }))
  expect(badgesOf(page)).toEqual([2, 12, 2, 0, 1])
})

/** A hub of these kinds alone. */
const hubOf =
  (...list: object[]) =>
  (path: string, reply: unknown) =>
    path.includes('get_community_notice') ? { result: 'ok', list } : reply

test('the server is told when nothing is new any more', async () => {
  const asked: string[] = []
  const hub = hubOf({ notice_type: 16, new_cnt: 1 }, { notice_type: 1, new_cnt: 2 })
  const page = await openPage('CommunityNoticePage', {
    answer: (path, reply) => {
      asked.push(path)
      return hub(path, reply)
    },
  })
  const clears = () => asked.filter(path => path.includes('remove_all_badge')).length
  fireEvent.click(await page.findByText('新增关注'))
  await hostRests()
  // New followers are at 0, but 2 comments still wait, so remove_all_badge must not have been
  // asked for.
  expect(clears()).toBe(0)
  passTime(500)
  // Both kinds share one useTapOnce handler, which is why time passes between the two taps.
  fireEvent.click(page.getByText('评论和@'))
  await expect.poll(clears).toBe(1)
})

test('what is drawn under a kind, and recorded once when it is seen', async () => {
  const notice = (name: string, fields: object) => ({ notice_type: 1, users: [{ name }], ...fields })
  const page = await openPage('CommunityNoticePage', {
    answer: hubOf(
      {
        notice_type: 1,
        items: [notice('甲', { id: 5 }), notice('乙', { id: '', target_uid: 7 }), notice('丙', { id: 5 })],
      },
      { notice_type: 16, items: [notice('丁', { id: 6 })] },
      { notice_type: 17 },
      { notice_type: 99, items: [notice('戊', { id: 8 })] },
    ),
  })
  for (const name of ['甲', '乙', '丙', '关注内容更新']) await page.findByText(name)
  // Kind 16 has no preview renderer, and kind 99 has no config, so its whole entry is dropped.
  for (const name of ['丁', '戊']) expect(page.queryByText(name)).toBeNull()
  // 甲 and 丙 share the key 1--5, while 乙 has an empty id and gets 1--7: three drawn notices make
  // two records.
  await vi.waitFor(() => expect(records(page, 'outside_notice.show')).toHaveLength(2))
  expect(records(page, 'page.show')).toEqual([{ fr: '', badge: 0 }])
})

test('a hub that does not come says why, and can be asked for again', async () => {
  let isDown = true
  const page = await openPage('CommunityNoticePage', {
    answer: (path, reply) =>
      isDown && path.includes('get_community_notice') ? { result: 'error', error_msg: '服务繁忙' } : reply,
  })
  await page.findByText('服务繁忙')
  const retry = await page.findByText('点击重试')
  // A failed load returns before page.show is recorded, so the retry brings the first record.
  expect(records(page, 'page.show')).toEqual([])
  isDown = false
  fireEvent.click(retry)
  await page.findByText('点赞')
  expect(records(page, 'page.show')).toHaveLength(1)
})

testDamagedReplies('get_community_notice', answer => openPage('CommunityNoticePage', { answer }))
