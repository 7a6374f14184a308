/*
 * Follows a long list of recommended people past a page that fails to its end, and back up to the
 * person who was asked first. The state of that request must outlast the whole way. Afterwards the
 * log is read, to see that people who came into sight were recorded once each and that a list of
 * them was uploaded.
 */
import { expect, test } from 'vitest'
import { loggedAs, openPhone, scroll, scrollTo } from './openApp'

test('recommended people: past a page that fails to the end, and whoever was asked stays so', async () => {
  const phone = await openPhone('NetworkPage?isV7=1', {}, true)
  const person = (name: string) => phone.getByText(name, { exact: true }).last()
  const asked = phone.getByText('已申请', { exact: true })
  await scrollTo(phone, person('裴照'))
  await phone.getByText('好友', { exact: true }).first().click()
  await phone.getByText('返回', { exact: true }).or(phone.getByLabel('返回')).last().click()
  await asked.first().waitFor()

  await scrollTo(phone, phone.getByText('点击刷新', { exact: true }))
  await phone.getByText('点击刷新', { exact: true }).click()
  await scrollTo(phone, phone.getByText('已经到底了', { exact: true }))

  await phone.mouse.move(180, 400)
  // At most 40 turns, so that the loop ends even if the row never comes back.
  for (let turn = 0; turn < 40 && !(await person('裴照').isVisible()); turn++) await scroll(phone, 0, -400)
  await asked.first().waitFor()
  const records = (await loggedAs(phone, 'profile_exposure')) ?? []
  const seen = records.map(({ detail }) => JSON.stringify(detail)).filter(text => text.includes('nofr_recommend'))
  expect(seen.length).toBeGreaterThan(10)
  // Both "u2":"71" and "u2":71 give 71. A record without the field gives undefined, and two of
  // those would count as a repeated person below.
  const people = seen.map(text => /"u2":"?([\w-]+)/.exec(text)?.[1])
  expect(new Set(people).size, 'each person is recorded once').toBe(people.length)
  await expect.poll(async () => (await loggedAs(phone, 'upload_exposured_users'))?.length).toBeGreaterThan(0)
})
