/*
 * Fills in a career except for one row that lies behind the button, and checks that trying to go
 * on brings this row into sight.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf, placeOf } from './openApp'

test('a career with a gap out of sight is scrolled to it', async () => {
  const phone = await openPhone('RegisterV7?pageNumber=2&uid=1002', { account: 'newcomer' })
  const career = pageOf(phone, 'RegisterV7')
  const choose = async (field: string, typed: string) => {
    await career.getByText(field).click()
    const search = pageOf(phone, 'ProfileSugPage')
    await search.getByRole('textbox').fill(typed)
    await search.getByText(typed).first().click()
  }
  await choose('公司名称', '鹿栈')
  await choose('职位名称', '产品经理')
  // The kind of position is guessed from its name.
  const gap = career.getByRole('button', { name: '首次工作时间 请选择' })
  await gap.waitFor()
  await career.getByRole('button', { name: '职位类别 请选择' }).waitFor({ state: 'detached' })
  const next = career.getByText('下一步')
  // A row at 700 that is 60 high ends at 760, and so is covered by a button that begins at 740.
  const isCovered = async () => {
    const [row, button] = [await placeOf(gap), await placeOf(next)]
    return row.y + row.height > button.y
  }
  // If the gap were in sight from the start, the scrolling would not be tested.
  expect(await isCovered()).toBe(true)
  await next.click()
  await career.getByText('*必填').waitFor()
  await expect.poll(isCovered).toBe(false)
})
