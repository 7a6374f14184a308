/*
 * Checks which link is found in a pasted text, and follows that link from the entry card through
 * the import page to the publish form.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { findPositionLink } from '@/page/recruit/import/findPositionLink'
import { ImportPositionEntryCard } from '@/page/recruit/import/ImportPositionEntryCard'
import { positionsChanged } from '@/page/recruit/positionsChanged'

/**
 * Has escapes, an `&` and a `#`, so a link that is cut short, or encoded once too often or too
 * seldom, would not compare equal.
 */
const link = 'https://jobs.example/p/1?from=a%20b&to=c%26d#top'

// The full-width comma and the bracket 】 end a link, and an address without `http` is not taken
// for one.
test.each([
  [`我在招人\n${link}，快来看看`, link],
  ['【前端工程师】http://a.example/7】', 'http://a.example/7'],
  ['jobs.example/1', undefined],
])('in %j stands %s', (pasted, found) => expect(findPositionLink(pasted)).toBe(found))

test('a pasted link leads to the filled form, letter for letter', async () => {
  const asked: (string | null)[] = []
  const answer = (path: string, reply: unknown) => {
    // The base serves just to parse a path that has no host.
    const { pathname, searchParams } = new URL(path, 'https://web.invalid')
    if (pathname.endsWith('publish/form')) asked.push(searchParams.get('url'))
    return reply
  }
  const cards = await openPage(<ImportPositionEntryCard />, { account: 'recruiter', answer })
  const card = cards.getByText('职位自动导入')
  fireEvent.click(card)
  fireEvent.click(card)
  const page = await cards.openTop()
  // The entry card's page and one import page, despite two clicks.
  expect(page.host.pages.pages).toHaveLength(2)

  const go = async () => fireEvent.click(await page.findByText('下一步'))
  await go()
  await vi.waitFor(() => expect(page.host.overlays.toast?.text).toBe('请先粘贴职位链接'))
  const field = page.getByLabelText('粘贴职位链接')
  fireEvent.change(field, { target: { value: `在招\n${link}` } })
  expect(field).toHaveProperty('value', `在招\n${link}`)
  passTime(1000)
  await go()
  const form = await page.openTop()
  await form.findByText('发布')
  expect(asked).toEqual([link])
  expect(form.queryByText('请填写')).toBeNull()

  // The import page still lies beneath the form and hears this, so its field is emptied.
  positionsChanged.send({})
  await vi.waitFor(() => expect(field).toHaveProperty('value', ''))
})
