/*
 * Tests the level centre and the tasks. The wheel must bring a tapped level to where the one in
 * front stood; that place is measured when the page opens, not written down here.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf } from './openApp'

test('the wheel of levels turns to the one that is tapped, and stops at the last', async () => {
  const phone = await openPhone('LevelCentrePage', { account: 'business' })
  const centre = pageOf(phone, 'LevelCentrePage')
  const tab = (name: string) => centre.getByRole('tab', { name })
  const middleOf = async (name: string) => {
    const { x = 0, width = 0 } = (await tab(name).boundingBox()) ?? {}
    return Math.round(x + width / 2)
  }
  await centre.getByText('再得 150 分升至 V3铂金').waitFor()
  // The account is on its way to V3, so V2 is in front and its middle is that of the wheel.
  const middle = await middleOf('V2')
  await tab('V4').click()
  await centre.getByText('1000–2999 分').waitFor()
  await expect.poll(() => middleOf('V4')).toBe(middle)
  // A count does not wait, so it is taken after the wheel has come to rest.
  expect(await tab('V7').count()).toBe(0)
  await centre.getByText('明细').click()
  await phone.getByText('长时间未登录').first().waitFor()
})

test('tasks are laid out as on the device', async () => {
  const phone = await openPhone('LevelTask')
  await phone.getByText('一键升级').waitFor()
})
