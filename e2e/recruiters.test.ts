/*
 * Checks two flows of a recruiter in which something has to be carried over. A form for a position
 * is left and opened again, and must still hold what was chosen. A greeting is sent to the second
 * person of a row, and the next person must then stand at the same place.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf, placeOf, scroll } from './openApp'

const account = 'recruiter'

test('a position left halfway is offered again, with what the wheels chose', async () => {
  const phone = await openPhone('RecruiterIndex', { account })
  await phone.getByRole('button', { name: '发职位' }).click()
  const form = pageOf(phone, 'PublishJobForm')
  await form.getByText('经验要求').click()
  // Only the first wheel is opened by hand, and confirming one brings up the next. Waiting for
  // each title in the overlay keeps the button from being pressed for the wheel before; the form
  // itself has such words too.
  for (const title of ['经验要求', '最低学历', '月薪范围']) {
    await phone.locator('.overlay').getByText(title, { exact: true }).waitFor()
    await phone.getByRole('button', { name: '确定' }).click()
  }
  await form.getByText('15-20k').waitFor()
  await form.getByRole('button', { name: '返回' }).click()
  await phone.getByRole('button', { name: '离开' }).click()
  // The old form has to be gone, or its own text would satisfy the last wait.
  await form.waitFor({ state: 'detached' })
  await phone.getByRole('button', { name: '发职位' }).click()
  await phone.getByRole('button', { name: '继续编辑' }).click()
  await form.getByText('15-20k').waitFor()
})

test('a greeting is for whoever was swiped to, and the next one takes that place', async () => {
  const phone = await openPhone('FeaturedTalentDetail', { account })
  const second = phone.getByText('彭星野', { exact: true })
  await second.waitFor()
  await phone.mouse.move(180, 400)
  await scroll(phone, 340, 0)
  const place = await placeOf(second)
  await phone.getByRole('button', { name: '立即沟通' }).nth(1).click()
  await phone.getByText(/^写给彭星野/).waitFor()
  await phone.getByRole('button', { name: '发送' }).click()
  await second.waitFor({ state: 'detached' })
  // Only the corner is compared, and not the size of the names.
  const { x, y } = await placeOf(phone.getByText('林青岚', { exact: true }))
  expect({ x, y }).toEqual({ x: place.x, y: place.y })
})
