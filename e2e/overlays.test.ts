import { expect, test } from 'vitest'
import { openPhone, takeScreenshot } from './openApp'

test('a sheet that asks for a text stands above the keyboard, and goes after it', async () => {
  const phone = await openPhone('KitPage?word=OneLineInputSheet', { keyboard: 'on' })
  const bottomOf = async (name: string) => {
    const box = await phone.getByRole('button', { name }).last().boundingBox()
    return box ? box.y + box.height : Number.NaN
  }
  await phone.getByText('打开').last().click()
  await expect.poll(() => bottomOf('确定')).toBeLessThan(812 - 280)
  await takeScreenshot(phone, 'input above the keyboard')

  const back = () => phone.evaluate(() => window.phone?.back())
  await back()
  await expect.poll(() => bottomOf('确定')).toBeGreaterThan(812 - 60)
  await phone.getByRole('textbox', { name: '编辑个人简介' }).click()
  await expect.poll(() => bottomOf('确定')).toBeLessThan(812 - 280)
  await back()
  await back()
  await expect.poll(() => phone.getByRole('dialog').count()).toBe(0)
})
