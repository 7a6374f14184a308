/*
 * Follows one search through the tabs of the host. A new word must reach the tab in front and
 * those that are out of view, and the link to more people must change both the marked tab and the
 * page.
 */
import { expect, test } from 'vitest'
import { openPhone, takeScreenshot } from './openApp'

test("in the host's own search a new word goes to all six tabs, and 更多 leads to the tab of its results", async () => {
  const phone = await openPhone('vornkelto://search?keyword=产品')
  const front = phone.locator('.home-page .page[data-covered=false]')
  const turnTo = (tab: string) => phone.getByRole('button', { name: tab, exact: true }).click()
  await turnTo('实时')
  await front.getByText('产品', { exact: true }).first().waitFor()
  await turnTo('话题')
  await front.getByText('日常').waitFor()
  await takeScreenshot(phone, 'native search')

  const field = phone.getByRole('searchbox')
  await field.fill('数据')
  await field.press('Enter')
  // 日常 belonged to the results of the first word, so its absence shows that the new one has
  // arrived.
  await front.getByText('日常').waitFor({ state: 'detached' })
  // Ends with 综合, because the link to more people is tapped there.
  for (const tab of ['话题', '实时', '职位', '社区', '找人', '综合']) {
    await turnTo(tab)
    await front.getByText('数据').first().waitFor()
  }

  await front.getByText('查看更多人脉').click()
  await phone.locator('.home-top-tab[aria-current]', { hasText: '找人' }).waitFor()
  expect(await front.getAttribute('data-page')).toBe('SearchListContact')
})
