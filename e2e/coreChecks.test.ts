/*
 * Checks what pages rely on beneath their looks: their state and messages, failing requests,
 * stored data, workflows, and a host that lacks methods. Most steps press a button of the check
 * page by its exact label and wait for the text that follows on the page in front. What cannot be
 * seen there is read from the phone's log or from localStorage.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import type { Switches } from '../sandbox/host/Switches'
import { openPhone } from './openApp'

async function openChecks(switches?: Partial<Switches>) {
  const phone = await openPhone('CoreChecks', switches)
  await front(phone).getByText('页面 1 ').waitFor()
  return phone
}

/**
 * Covered pages stay in the document, so the last one is the one on top. The locator is resolved
 * anew at each use and follows pages as they open and close.
 */
const front = (phone: Page) => phone.locator('.page').last()
const press = (phone: Page, name: string) => front(phone).getByRole('button', { name, exact: true }).click()
/**
 * Finds entries whose title contains the name, so an empty name gives the whole log. The name is
 * passed as an argument because the function runs in the browser and cannot see variables out
 * here.
 */
const loggedAs = (phone: Page, name: string) =>
  phone.evaluate(name => window.phone?.log.entries.filter(({ title }) => title.includes(name)), name)

test('pages keep their own state, and hear each other while they are covered', async () => {
  const phone = await openChecks()
  await press(phone, '计数加一')
  await press(phone, '按记录打开')
  await front(phone).getByText('页面 2 ').waitFor()
  await front(phone).getByText('收到的字段：你好').waitFor()
  // The second page counts from 0, although the first stands at 1.
  await front(phone).getByText('计数 0 ').waitFor()

  // Sent from page 2 while page 1 is covered; page 1 shows after the return that it heard it.
  await press(phone, '发广播')
  await press(phone, '返回上一页')
  await front(phone).getByText('页面 1 · running · 第 2 次露面').waitFor()
  await front(phone).getByText('计数 1 · 听到广播 1 条').waitFor()
})

test('each way in which a request fails is told once, and the next one works', async () => {
  // Of the moods in which replies may fail, this one changes lists alone.
  const phone = await openChecks({ mood: 'empty' })
  await press(phone, '登录过期')
  await phone.getByText('登录信息已过期,请重新登录栖栖').first().waitFor()
  await phone.getByRole('button', { name: '确定' }).click()
  await phone.getByRole('button', { name: '知道了' }).click()
  // The login is reported as expired in two dialogs, but the member is logged out once.
  expect(await loggedAs(phone, 'logout')).toHaveLength(1)

  await press(phone, '需要验证码')
  await phone.getByRole('button', { name: '成功' }).click()
  await press(phone, '被拒绝')
  await phone.locator('.toast').getByText('该动态已被删除').waitFor()
  await press(phone, '不是 JSON')
  await front(phone).getByText('不是 JSON：').waitFor()
  await press(phone, '正常')
  await front(phone).getByText('正常：你好').waitFor()
  // Searches the whole log, in which no session may be written down.
  expect(JSON.stringify(await loggedAs(phone, ''))).not.toContain('session-')
})

test('a membership that was bought shows after a restart before any reply', async () => {
  const phone = await openChecks({ mood: 'slow' })
  await press(phone, '买会员')
  await front(phone).getByText('林晚 · 会员 3').waitFor()
  // The reload must wait until the membership is stored, or there would be nothing to show after
  // it.
  await expect.poll(() => phone.evaluate(() => Object.values(localStorage).join())).toContain('"mem_id":3')
  await phone.reload()
  await front(phone).getByText('林晚 · 会员 3').waitFor()
  // No such request was logged by the time the name stood there, so it came from storage and not
  // from a reply.
  expect(await loggedAs(phone, 'mycard')).toEqual([])
})

test('a workflow goes from step to step, and tells its page once how it ended', async () => {
  const phone = await openChecks()
  await press(phone, '开始两步流程')
  await front(phone).getByText('第一步').waitFor()
  await press(phone, '完成')
  await front(phone).getByText('第二步').waitFor()
  await press(phone, '跳过')
  await front(phone).getByText('success', { exact: true }).waitFor()
})

test('what is written in the host stands at the top of the feed', async () => {
  const phone = await openChecks()
  await press(phone, '发动态')
  await phone.getByRole('textbox', { name: '发动态' }).fill('今天第一次用新版本。')
  await phone.getByRole('button', { name: '发布' }).click()
  await expect.poll(() => loggedAs(phone, 'host/publish')).toHaveLength(1)
  await phone.evaluate(() => window.phone?.open('MainFeedListV7'))
  await front(phone).getByText('今天第一次用新版本。').waitFor()
})

test('a host that lends nothing at all still shows the feed', async () => {
  const phone = await openChecks()
  // The names of all the methods this host has; the second phone is opened without any of them.
  const without = (await phone.evaluate(() => window.phone?.methods)) ?? []
  const bare = await openPhone('MainFeedListV7', { version: '4.9.0', without })
  await bare.getByLabel('评论').first().waitFor()
  await bare.getByLabel('点赞').first().click()
})
