/*
 * Reads the page's running record of drawings before and after a movement, to see which components
 * are drawn while a percentage counts up and while a finger drags the levels. `drawnDuring` holds
 * the comparison, and the rows pick names from it.
 */
import type { Page } from 'playwright-core'
import { openPhone, settle } from '../e2e/openApp'
import { row } from './row'
import { watchDrawing } from './watchDrawing'

/** How often each component is drawn meanwhile. */
async function drawnDuring(phone: Page, change: () => Promise<unknown>) {
  // From 5 drawings before and 8 after, the answer is 3; a name not yet in the record counts as 0.
  const before = await phone.evaluate(() => ({ ...drawn }))
  await change()
  const after = await phone.evaluate(() => drawn)
  return (name: string) => (after[name] ?? 0) - (before[name] ?? 0)
}

row(
  'blocks drawn while the completion of a profile counts up',
  async () => {
    const phone = await openPhone('ContactDetail?uid=1001&dstu=1001')
    await watchDrawing(phone)
    // Waits for 1% to 99%, so that the count has begun and the first drawing of the page is left
    // out.
    await phone.getByText(/^[1-9]\d?%$/).waitFor()
    const draws = await drawnDuring(phone, () => phone.getByText('83%').waitFor())
    return { app: draws('ProfileProgressBlock'), bare: draws('ProgressTitle') }
  },
  3,
)

row(
  'panes and tabs drawn while a finger moves the levels',
  async () => {
    const phone = await openPhone('LevelCentrePage')
    await watchDrawing(phone)
    await phone.getByText('当前等级').waitFor()
    await settle(phone)
    await phone.mouse.move(300, 200)
    await phone.mouse.down()
    // The first 20 pixels start the drag before the count; the next 180 go in 20 steps of 9.
    await phone.mouse.move(280, 200)
    const steps = 20
    const draws = await drawnDuring(phone, () => phone.mouse.move(100, 200, { steps }))
    await phone.mouse.up()
    await phone.getByText(/^V1.+可享/).waitFor()
    // The browser draws what moves, the device does not.
    const parts = ['LevelCentre', 'LevelPane', 'LevelCard', 'LevelTabBar', 'LevelRotaryTabs', 'LevelBackgrounds']
    return { app: parts.reduce((all, name) => all + draws(name), 0), bare: steps }
  },
  0,
)
