/*
 * Follows and unfollows a person on their own page, and expects the list below to agree each time.
 * It runs for the list with a hook and for the one with a store.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test.each(['PeoplePage', 'PeopleStorePage'])(
  'who is followed on %s is so on their own page, however the news travels',
  async page => {
    const people = await openPage(page, { broadcasts: 'reversed' })
    // The pattern fits both `关注` and `已关注`, so it finds the first row's button in either state.
    const first = async (text: string) => expect.poll(() => people.getAllByText(/关注$/)[0]?.textContent).toBe(text)
    fireEvent.click(await people.findByText('林晚'))
    const person = await people.openTop()

    fireEvent.click(await person.findByText('关注'))
    await first('已关注')
    passTime(500)
    fireEvent.click(person.getByText('已关注'))
    await first('关注')
    expect(person.getByText('关注')).toBeTruthy()
  },
)
