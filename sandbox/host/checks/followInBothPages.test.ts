import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test('who is followed on one page is so on the other, however the news travels', async () => {
  const people = await openPage('PeoplePage', { broadcasts: 'reversed' })
  const first = async (text: string) => expect.poll(() => people.getAllByText(/关注$/)[0]?.textContent).toBe(text)
  fireEvent.click(await people.findByText('林晚'))
  const person = await people.openTop()

  fireEvent.click(await person.findByText('关注'))
  await first('已关注')
  fireEvent.click(person.getByText('已关注'))
  await first('关注')
  expect(person.getByText('关注')).toBeTruthy()
})
