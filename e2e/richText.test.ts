import { expect, test } from 'vitest'
import { openPhone, settle } from './openApp'

test('the host and the script draw marked texts alike, and cut them at the same letter', async () => {
  const draw = async (without: string[]) => {
    const phone = await openPhone('KitPage?folder=richText&word=MarkedText', { without })
    await phone.getByText('...全文').last().waitFor()
    await settle(phone)
    // Below the clock.
    return phone.screenshot({ clip: { x: 0, y: 60, width: 375, height: 752 } })
  }
  expect((await draw(['KTRNRichTextView'])).equals(await draw([]))).toBe(true)
})
