import { test } from 'vitest'
import { openDesk, takeScreenshot } from './openApp'

test('the desk opens with the app in its phone', async () => {
  const desk = await openDesk()
  const phone = desk.frameLocator('iframe')
  await phone.getByText('赞').first().waitFor()

  await takeScreenshot(desk, 'desk')
})
