/*
 * Checks that changing pages, and replies that come late, do not displace what was in sight. Each
 * test opens a phone of its own at a named page and acts on it by label or role. It then compares
 * places taken before and after, or waits for an element to come or go.
 */
import { expect, test } from 'vitest'
import { openPhone, placeOf, scroll } from './openApp'

test('a tab of the home is as it was left, and nothing lies over it', async () => {
  const phone = await openPhone('MainFeedListV7')
  const like = phone.getByLabel(/点赞/).nth(1)
  await like.waitFor()
  await phone.mouse.move(180, 400)
  await scroll(phone, 0, 300)
  const place = await placeOf(like)

  await phone.getByRole('button', { name: '消息' }).click()
  await phone.getByRole('heading', { name: '消息' }).waitFor()
  await like.waitFor({ state: 'hidden' })
  await phone.getByRole('button', { name: '首页' }).click()
  // A trial click makes all the checks of a click without clicking, so it fails while something
  // else would receive the pointer.
  await like.click({ trial: true })
  expect(await placeOf(like)).toEqual(place)
})

test('a touch beside a small button reaches it', async () => {
  const phone = await openPhone('FeedDetailPage?id=51301')
  const name = phone.getByRole('button', { name: /^评论身份/ })
  const { x = 0, y = 0 } = (await name.boundingBox()) ?? {}
  // Three pixels to the left of the box is outside of the button as it is laid out, so the choice
  // opens only if touches beside it count too.
  await phone.mouse.click(x - 3, y + 8)
  await phone.getByText('选择评论身份').waitFor()
})

test('the home lies below a page that was opened by its link', async () => {
  const phone = await openPhone('BrowseHistoryPage')
  await phone.getByRole('button', { name: '返回' }).click()
  await phone.getByRole('heading', { name: '浏览历史' }).waitFor({ state: 'detached' })
  await phone.getByRole('button', { name: '首页' }).waitFor()
})

test.each([
  ['MinePage', '访客设置', '收藏'],
  ['AccountSettings', '退出登录', '加载中...'],
  ['VisitorSettingsPage', '找到我的方式', '加载中...'],
])('on %s "%s" stays where it is when the rest comes late', async (screen, row, rest) => {
  const phone = await openPhone(screen, { mood: 'slow' })
  const place = async () => (await phone.getByText(row, { exact: true }).boundingBox())?.y ?? 0
  await phone.getByText(row, { exact: true }).waitFor()
  // The page moves under the status bar once the host has heard of it, and the first drawing may take two.
  await phone.locator(`[data-page=${screen}][data-under-bar=true]`).waitFor()
  // NaN equals nothing, not even itself, so the first reading cannot pass for rest: two equal
  // readings in a row are needed.
  let early = Number.NaN
  const rests = async () => {
    const before = early
    early = await place()
    return early === before
  }
  await expect.poll(rests).toBe(true)
  // The loading words have to go, any other text has to come; only then has the late part taken
  // its room.
  await phone.getByText(rest, { exact: true }).waitFor({ state: rest === '加载中...' ? 'hidden' : 'visible' })
  // A shift of 11 pixels up or down still passes, one of 12 does not.
  expect(Math.abs((await place()) - early)).toBeLessThan(12)
})
