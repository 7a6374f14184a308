import { expect, test } from 'vitest'
import { openPhone, takeScreenshot } from './openApp'

test('a sheet that asks for a text stands above the keyboard, and goes after it', async () => {
  const phone = await openPhone('KitPage?word=OneLineInputSheet', { keyboard: 'on' })
  const expectBottom = () =>
    expect.poll(
      async () => {
        const box = await phone.getByRole('button', { name: '确定' }).boundingBox()
        return box ? box.y + box.height : Number.NaN
      },
      { timeout: 5000 },
    )
  await phone.getByText('打开').last().click()
  await expectBottom().toBeLessThan(812 - 280)
  await takeScreenshot(phone, 'input above the keyboard')

  const back = () => phone.evaluate(() => window.phone?.back())
  await back()
  await expectBottom().toBeGreaterThan(812 - 60)
  await phone.getByRole('textbox', { name: '编辑个人简介' }).click()
  await expectBottom().toBeLessThan(812 - 280)
  await back()
  await back()
  await phone.getByRole('dialog').waitFor({ state: 'detached' })
})

test('a popup on its way out takes no second tap', async () => {
  const phone = await openPhone('KitPage?word=PopupModal')
  await phone.getByText('打开').first().click()
  const isTapped = await phone.getByRole('button', { name: '关闭弹窗' }).evaluate(async (mask: HTMLElement) => {
    const isOnTop = () => {
      const { left, top } = mask.getBoundingClientRect()
      return mask.contains(document.elementFromPoint(left + 40, top + 40))
    }
    const before = isOnTop()
    mask.click()
    await new Promise(resolve => setTimeout(resolve, 50))
    return [before, mask.isConnected, isOnTop()]
  })
  expect(isTapped).toEqual([true, true, false])
})

test('a text longer than the screen leaves room for the buttons', async () => {
  const phone = await openPhone('KitPage?word=Dialog')
  const tooLong = phone.getByText('比屏幕长').locator('..').getByText('打开')
  await tooLong.nth(2).waitFor()
  for (const opener of await tooLong.all()) {
    await opener.click()
    const button = phone.getByRole('dialog').getByRole('button', { name: /^(同步|我知道了|确认并同步到名片)$/ })
    await expect.poll(async () => (await button.boundingBox())?.y, { timeout: 5000 }).toBeLessThan(760)
    await button.click()
    await button.waitFor({ state: 'detached' })
  }
})
