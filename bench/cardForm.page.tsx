/*
 * Counts how many form rows are drawn when one field changes: a date picked on the business card,
 * a letter in its email, and a letter in the name at sign-up. One field is one row, so the bare
 * value is 1. Each row first brings its form into a state that already holds a change, and starts
 * counting after that.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { pickOnWheels } from '@test/pickOnWheels'
import { fireEvent } from '@testing-library/react'
import { row } from './row'

/**
 * Adds up the drawings of the components whose name matches: { CardCell: 2, Other: 5 } gives 2 for
 * `ofCard`.
 */
const countOf = (drawn: Record<string, number>, names: RegExp) =>
  Object.entries(drawn).reduce((all, [name, times]) => (names.test(name) ? all + times : all), 0)

const ofCard = /^(CardCells?|EditContactCard)$/

async function openCard() {
  const card = await openPage('EditBusinessCard?showHeadline=true&showBirthday=true')
  // The first change of all also tells the page that it has something to lose.
  fireEvent.click(await card.findByLabelText('性别 女'))
  await pickOnWheels(card, '性别', ['男'])
  await card.findByText('男')
  return card
}

row(
  'rows of the business card drawn for a choice',
  async () => {
    const card = await openCard()
    fireEvent.click(card.getByLabelText(/^生日/))
    const drawn = await countRenders(async () => {
      await pickOnWheels(card, '生日', ['1993年', '5月', '20日'])
      await card.findByText('1993-05-20')
    })
    // A date that shows on the card must have drawn something, so a sum of zero means the names no
    // longer match.
    return { app: countOf(drawn, ofCard) || Infinity, bare: 1 }
  },
  1,
)

row(
  'rows of the business card drawn for a letter',
  async () => {
    const card = await openCard()
    fireEvent.click(card.getByLabelText(/^邮箱/))
    const email = await card.findByDisplayValue('linwan@example.com')
    const drawn = await countRenders(() => fireEvent.change(email, { target: { value: 'linwan@example.co' } }))
    return { app: countOf(drawn, ofCard), bare: 1 }
  },
  1,
)

row(
  'rows of the sign-up drawn for a letter',
  async () => {
    const page = await openPage('RegisterProfileCompletePage?pageNumber=1&uid=1002&register_token=newcomer-1002', {
      account: 'visitor',
    })
    const name = await page.findByLabelText('真实姓名')
    // The first letter is typed before the count, so that only the step from one letter to two is
    // measured.
    fireEvent.change(name, { target: { value: '周' } })
    const drawn = await countRenders(() => fireEvent.change(name, { target: { value: '周一' } }))
    // The pattern is bound to the end of a name only, so it takes in the page and its frame as
    // well as the rows.
    return { app: countOf(drawn, /(Row|Page|PageFrame)$/) || Infinity, bare: 1 }
  },
  1,
)
