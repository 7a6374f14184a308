/*
 * Goes from the search home by a typed word to the results, and looks into a sample where nobody
 * was found. Besides what is shown, the log is read, to see that the suggestions in sight were
 * recorded.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, pageOf, takeScreenshot } from './openApp'

test('the search home: boards side by side, suggestions that are seen, a word that is searched for', async () => {
  const phone = await openPhone('BigSearchMain?frm_tab=job')
  const home = pageOf(phone, 'BigSearchMain')
  await home.getByText('品牌策划').waitFor()
  await home.getByRole('tab', { name: '热搜榜' }).click()
  await home.getByText('云栈招聘：三天约到人').waitFor()
  await takeScreenshot(phone, 'search home')

  await home.getByRole('textbox').fill('产品')
  await home.getByText('查看 产品 的所有结果').waitFor()
  // Records may come after the suggestions are drawn, so their number is polled until it is ten.
  await expect.poll(async () => (await loggedAs(phone, 'search_sug_cell'))?.length).toBe(10)
  await takeScreenshot(phone, 'search suggestions')
  await home.getByRole('button', { name: '数据产品经理' }).last().click()
  await pageOf(phone, 'BigSearchResult').waitFor()
})

test('where nobody was found, people to know stand in a board of their own', async () => {
  const phone = await openPhone('KitPage?folder=page/search/board')
  const people = phone.getByRole('tab', { name: '人脉推荐' })
  await phone.mouse.move(180, 600)
  // This asks whether the tab is drawn, not whether it is on the screen: the loop scrolls until
  // the list has made it, and the click brings it into view.
  while (!(await people.isVisible())) {
    await phone.mouse.wheel(0, 600)
    await phone.waitForTimeout(200)
  }
  await people.click()
  await phone.getByText('好友', { exact: true }).first().waitFor()
  await takeScreenshot(phone, 'people to know')
})
