/*
 * Provokes one kind of failure after another on the same page, and ends with a reply that
 * succeeds, so that a failure which blocks later requests would show. The second test looks at
 * what outlasts a reload, when no reply can help.
 */
import { expect, test } from 'vitest'
import { front, loggedAs, openChecks, press } from './openChecks'

test('each way in which a request fails is told once, and the next one works', async () => {
  // Of the moods in which replies may fail, this one changes lists alone.
  const phone = await openChecks({ mood: 'empty' })
  await press(phone, '登录过期')
  await phone.getByText('登录信息已过期,请重新登录栖栖').first().waitFor()
  await phone.getByRole('button', { name: '确定' }).click()
  await phone.getByRole('button', { name: '知道了' }).click()
  expect(await loggedAs(phone, 'logout')).toHaveLength(1)

  await press(phone, '需要验证码')
  await phone.getByRole('button', { name: '成功' }).click()
  await press(phone, '被拒绝')
  await phone.locator('.toast').getByText('该动态已被删除').waitFor()
  await press(phone, '不是 JSON')
  await front(phone).getByText('不是 JSON：').waitFor()
  await press(phone, '正常')
  await front(phone).getByText('正常：你好').waitFor()
  expect(JSON.stringify(await loggedAs(phone, ''))).not.toContain('session-')
})

test('a membership that was bought shows after a restart before any reply', async () => {
  const phone = await openChecks()
  await press(phone, '买会员')
  await front(phone).getByText('林晚 · 会员 3').waitFor()
  // The reload must not come before the membership is stored, or there would be nothing to show it
  // from.
  await expect.poll(() => phone.evaluate(() => Object.values(localStorage).join())).toContain('"mem_id":3')

  // A handler that neither answers nor passes a request on leaves it pending, so the name after
  // the reload cannot come from a reply.
  await phone.route('**/api/**', () => {})
  await phone.reload()
  await front(phone).getByText('林晚 · 会员 3').waitFor()
})
