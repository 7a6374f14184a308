/*
 * Tests the `CoreChecks` page through its own buttons: separate page state, workflows, failed
 * requests and what survives a restart. Results are read where a user or the host would find them,
 * in the page's text, its overlays and log, or the browser's storage.
 */
import { answerHost } from '@test/answerHost'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

/**
 * Waits for the button, so a press may directly follow the opening of a page.
 */
const press = async (page: OpenedPage, name: string) => fireEvent.click(await page.findByRole('button', { name }))
const titles = ({ host }: OpenedPage) => host.log.entries.map(({ title }) => title)

test('pages keep their own state, and hear each other while they are covered', async () => {
  const below = await openPage('CoreChecks')
  await press(below, '计数加一')
  await press(below, '按记录打开')
  const above = await below.openTop()
  await above.findByText('收到的字段：你好')
  // The page above starts at 0, although the one below already counts 1.
  await above.findByText('计数 0 · 听到广播 0 条')

  await press(above, '发广播')
  await press(above, '返回上一页')
  // The covered page is back for its second appearance, and has kept its own count and heard the
  // broadcast sent from above.
  await below.findByText(/ · running · 第 2 次露面$/)
  await below.findByText('计数 1 · 听到广播 1 条')
})

test('a workflow goes from step to step, and tells its page once how it ended', async () => {
  const page = await openPage('CoreChecks')
  await press(page, '开始两步流程')
  const first = await page.openTop()
  await first.findByText('第一步')
  await press(first, '完成')
  const second = await page.openTop()
  await second.findByText('第二步')
  await press(second, '跳过')
  // A text given as a string must match whole. A status heard twice would read `success、success`,
  // which does not match.
  await page.findByText('success')
})

test('each way in which a request fails is told once, and the next one works', async () => {
  // Of the moods in which replies may fail, this one changes lists alone.
  const page = await openPage('CoreChecks', { mood: 'empty' })
  await press(page, '登录过期')
  await expect.poll(() => page.host.overlays.shown).toMatchObject([{ message: '登录信息已过期,请重新登录栖栖' }])
  await answerHost(page.host, '确定')
  await answerHost(page.host, '知道了')
  // Two dialogs were answered, yet the host may have logged only one logout.
  expect(titles(page).filter(title => title === 'logout')).toHaveLength(1)

  await press(page, '需要验证码')
  await answerHost(page.host, '成功')
  await press(page, '被拒绝')
  await expect.poll(() => page.host.overlays.toast?.text).toBe('该动态已被删除')
  await press(page, '不是 JSON')
  await page.findByText(/^不是 JSON：/)
  await press(page, '正常')
  await page.findByText('正常：你好')
  // The whole log is searched as text, so a session value would be found at any depth of any
  // entry.
  expect(JSON.stringify(page.host.log.entries)).not.toContain('session-')
})

test('a membership that was bought shows after a restart before any reply', async () => {
  const page = await openPage('CoreChecks')
  await press(page, '买会员')
  await page.findByText('林晚 · 会员 3')
  // The restart has to wait for this, since storage is all that the restarted page can show from.
  await expect.poll(() => Object.values(localStorage).join()).toContain('"mem_id":3')

  // These replies never come, so the name and membership cannot be the work of a request.
  const restarted = await openPage('CoreChecks', { answer: () => new Promise(() => {}) })
  await restarted.findByText('林晚 · 会员 3')
})
