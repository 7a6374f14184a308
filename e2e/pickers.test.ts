import type { Locator } from 'playwright-core'
import { expect, test } from 'vitest'
import { openPhone, takeScreenshot } from './openApp'

test('industries: a choice that was left is forgotten, one that is confirmed arrives', async () => {
  const phone = await openPhone('KitPage?word=IndustrySelect')
  const open = phone.getByText('打开', { exact: true })
  const industry = (name: string) => phone.getByRole('checkbox', { name, exact: true })
  const chosen = () => phone.getByLabel(/^取消选择/).allInnerTexts()

  await open.click()
  await phone.getByPlaceholder('请输入行业名称').fill('保险')
  await industry('互联网').waitFor({ state: 'detached' })
  await industry('保险').click()
  await phone.getByLabel('清空').click()
  await industry('游戏').click()
  await expect.poll(chosen).toEqual(['保险', '游戏'])
  await takeScreenshot(phone, 'industries')
  await phone.getByLabel('关闭', { exact: true }).click()
  await phone.getByRole('dialog').waitFor({ state: 'detached' })

  await open.click()
  await industry('大数据').click()
  await expect.poll(chosen).toEqual(['大数据'])
  await phone.getByText('重置').click()
  await industry('云计算').click()
  await phone.getByText('确定').click()
  await phone.getByText('[{"value":"云计算","label":"云计算"}]').waitFor()
})

test('regions: a city with its province, then none', async () => {
  const phone = await openPhone('KitPage?word=RegionPicker')
  const choose = async (province: string, city: string) => {
    await phone.getByText('打开', { exact: true }).click()
    await phone.getByRole('tab', { name: province }).click()
    await phone.getByRole('radio', { name: city }).click()
    await phone.getByRole('dialog').waitFor({ state: 'detached' })
  }
  await choose('浙江', '杭州')
  await phone.getByText('{"province":"浙江","city":"杭州"}').waitFor()
  await choose('全部', '全部')
  await phone.getByText('{"province":"","city":""}').waitFor()
})

test('thumbs of a range pass each other; a wheel stops at a row', async () => {
  const phone = await openPhone('KitPage?folder=picker')
  const drag = async (from: Locator, x: number, y: number) => {
    await from.scrollIntoViewIfNeeded()
    const box = await from.boundingBox()
    if (!box) throw new Error('nothing to drag')
    const start = [box.x + box.width / 2, box.y + box.height / 2] as const
    await phone.mouse.move(...start)
    await phone.mouse.down()
    await phone.mouse.move(start[0] + x, start[1] + y, { steps: 10 })
    // A finger that rests before it lets go gives no push.
    await phone.waitForTimeout(100)
    await phone.mouse.up()
  }
  const [low, high] = [phone.getByLabel('最小值').nth(1), phone.getByLabel('最大值').nth(1)]
  const range = async () => [await low.getAttribute('aria-valuenow'), await high.getAttribute('aria-valuenow')]
  await expect.poll(range).toEqual(['25', '60'])
  await drag(high, -400, 0)
  await expect.poll(range).toEqual(['18', '25'])

  const wheel = phone.getByRole('radiogroup', { name: '最低薪资' })
  await drag(wheel, 0, -75)
  await expect.poll(() => wheel.getByRole('radio', { checked: true }).innerText()).toBe('12k')
})
