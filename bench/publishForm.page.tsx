/*
 * Types a second letter into the e-mail field of the position form and counts the field rows, the
 * form and the page drawn for it; only a single draw is allowed.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { row } from './row'

row(
  'fields of a position drawn for a letter',
  async () => {
    const page = await openPage('PublishJobForm', { account: 'recruiter' })
    const input = await page.findByLabelText('接收简历邮箱')
    // The first letter is typed outside the count, so the change from empty to filled is not in
    // it.
    fireEvent.change(input, { target: { value: 'a' } })
    const drawn = await countRenders(() => fireEvent.change(input, { target: { value: 'ab' } }))
    return { app: (drawn.FieldRow ?? Infinity) + (drawn.FormFields ?? 0) + (drawn.PublishJobForm ?? 0), bare: 1 }
  },
  1,
)
