/*
 * Mounts rows by themselves on a page and checks the friend request and the line on what is
 * shared. Requests are followed through the button's words, the host's log and its stack of pages.
 */
import { openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { InterestedContactRow } from '@/page/profile/interested/InterestedContactRow'

test('who was asked from another page has been asked here too', async () => {
  const page = await openPage(
    <>
      <InterestedContactRow card={{ id: 1020, ktid: 'e-1020', name: '秦望舒', dist: 2 }} />
      <InterestedContactRow card={{ id: 1021, ktid: 'e-1021', name: '彭子墨', dist: 3 }} />
      <InterestedContactRow card={{ id: 1008, ktid: 'e-1008', name: '唐小满', dist: 1 }} />
    </>,
  )
  // Three rows but two buttons: the person at distance 1 is a friend already.
  expect(page.getAllByText('+ 好友')).toHaveLength(2)
  // Carries the ktid of the first card, so the second row must keep its button.
  page.host.raise('action.to.webview', { action: 'addFriendRequestSent', data: 'e-1020' })
  await page.findByText('已申请')
  expect(page.getAllByText('+ 好友')).toHaveLength(1)
  expect(page.getByRole('button', { name: '已申请' })).toHaveProperty('disabled', true)
  // The row takes no tap that was meant for the button.
  fireEvent.click(page.getByText('已申请'))
  // Only the test's own page is there, so the tap did not open a profile.
  expect(page.host.pages.pages).toHaveLength(1)
})

test('two taps in haste ask once', async () => {
  const page = await openPage(<InterestedContactRow card={{ id: 1101, ktid: '1101', name: '季云舒', dist: 2 }} />)
  const button = page.getByText('+ 好友')
  fireEvent.click(button)
  // Comes before the button has changed to 已申请, so only the guard against double taps can stop it.
  fireEvent.click(button)
  await page.findByText('已申请')
  const noted = page.host.log.entries.filter(({ title }) => /pre_init_req|add_click/.test(title))
  // One request and one ping. A second tap that got through would add to them.
  expect(noted).toHaveLength(2)
})

test('a row names friends in common, else the field', async () => {
  const card = { id: 1020, name: '秦望舒', profession: '医疗', major: '算法' }
  // Both rows claim seven, but the second has no friends to show, so its count is ignored and the
  // field appears.
  const page = await openPage(
    <>
      <InterestedContactRow card={card} cmf={[{ avatar: '' }]} cmf_count={7} />
      <InterestedContactRow card={card} cmf={[]} cmf_count={7} />
    </>,
  )
  await waitFor(() => expect(page.getAllByText('7个共同好友')).toHaveLength(1))
  // getByText throws when nothing matches, which makes this line a check of its own.
  page.getByText('医疗｜算法')
})
