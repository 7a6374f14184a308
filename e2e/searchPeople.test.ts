/*
 * Chooses a school on a page that opens over the filter panel, and checks that a chip chosen
 * before is at the same place afterwards.
 */
import { expect, test } from 'vitest'
import { openPhone, pageOf, placeOf } from './openApp'

test('a field of the panel opens over it, and the panel stays where it was scrolled to', async () => {
  const phone = await openPhone('BigSearchResult?keyword=产品&ptype=contact', { account: 'paying' })
  await pageOf(phone, 'BigSearchResult').getByText('季云舒').waitFor()
  await phone.getByText('筛选', { exact: true }).click()
  const chip = phone.getByRole('checkbox', { name: '硕士' })
  await chip.click()
  const place = await placeOf(chip)
  await phone.getByText('学校', { exact: true }).click()
  await phone.getByText('北京大学').click()
  await phone.getByText('确定').last().click()
  // The list of schools must be gone before the chip is measured, and the panel must show the
  // choice.
  await phone.getByRole('checkbox', { name: '北京大学' }).waitFor({ state: 'detached' })
  await phone.getByRole('button', { name: '学校 北京大学' }).waitFor()
  expect(await placeOf(chip)).toEqual(place)
})
