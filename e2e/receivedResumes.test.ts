/*
 * Checks two lists of a recruiter by what stands at a certain place on the screen. The first test
 * swipes to the second résumé and decides on it, the second one scrolls a workbench and watches
 * its tabs.
 */
import { expect, test } from 'vitest'
import { openPhone, placeOf, scroll } from './openApp'

test('résumés are gone through one by one, and a decision is about the one in sight', async () => {
  const phone = await openPhone('ResumeSlideList', { account: 'recruiter' })
  await phone.getByText('林亦舒').waitFor()
  await phone.mouse.move(180, 400)
  await scroll(phone, 340, 0)
  await phone.getByText('2', { exact: true }).waitFor()
  const pass = phone.getByRole('button', { name: '通过初筛' }).nth(1)
  // Noted before the click, because the button may be gone after it.
  const { x = 0, y = 0 } = (await pass.boundingBox()) ?? {}
  await pass.click()
  // Asks what is topmost at the old place of the button, 60 pixels in and 20 down from its corner.
  // Words that appear elsewhere, or lie under something, do not count.
  const words = () =>
    phone.evaluate(([x, y]) => document.elementFromPoint(x, y)?.textContent, [x + 60, y + 20] as const)
  await expect.poll(words).toBe('立即沟通')
})

test('the tabs of the workbench stay at the top, and point at where an applicant has gone', async () => {
  const phone = await openPhone('RecruiterIndex', { account: 'recruiter' })
  const tabs = phone.getByText('处理跟进中')
  await tabs.waitFor()
  await phone.mouse.move(180, 500)
  await scroll(phone, 0, 600)
  // Measured once the tabs are at the top already: 300 pixels more must not move them.
  const place = await placeOf(tabs)
  await scroll(phone, 0, 300)
  expect(await placeOf(tabs)).toEqual(place)
  await phone.getByRole('button', { name: '通过初筛' }).nth(3).click()
  await phone.getByText('通过初筛的候选人在这里查看').waitFor()
  await phone.getByText('待处理·34').waitFor()
})
