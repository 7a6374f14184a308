/*
 * Plays the wallet page against a mocked host and server, from the tap on a product to the toast,
 * the new balance and the requests that were logged. Replies can be changed on their way to the
 * page through the answer option, which is how lost, refused and empty answers are made.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { fetchHomeData, fetchLedgerList } from '@/page/growth/grain/grainApi'

const requests = ({ host }: Awaited<ReturnType<typeof openPage>>, path: string) =>
  host.log.entries.filter(({ title }) => title.includes(path))

/** Takes the product at this place, with two taps on the last button. */
async function exchange(page: Awaited<ReturnType<typeof openPage>>, place = 0) {
  await page.findByText('10 栖点')
  fireEvent.click(page.getAllByText('兑换', { selector: '[role=button] *' })[place] as Element)
  // The dialog must be open before its button is looked for, or the last match would be a button
  // of the card.
  await page.findByText(/^用 \d+ 栖粒兑换/)
  // Card and dialog use the same word, and the dialog's button comes last. The element is kept so
  // that both taps hit the same one.
  const sure = page.getAllByText('兑换').at(-1) as Element
  fireEvent.click(sure)
  fireEvent.click(sure)
}

test('an exchange asks first, is made once, and shows in balance and ledger', async () => {
  const page = await openPage('GrainWalletPage')
  await exchange(page)
  await page.findByText('520')
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('兑换成功'))
  expect(requests(page, 'kel-grain-ex')).toHaveLength(1)
  // One request from opening the page and one from the refresh after the exchange.
  await waitFor(() => expect(requests(page, 'kel-grain-ledger')).toHaveLength(2))
})

test('what the server has done is no failure, though its answer was lost', async () => {
  const page = await openPage('GrainWalletPage', {
    // The reply is already made when it gets here, so the exchange has happened and only the word
    // of it is replaced by an error.
    answer: (path, reply) => (path.includes('kel-grain-ex') ? { result: 'error', error_msg: '网络错误' } : reply),
  })
  await exchange(page)
  await page.findByText('520')
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('兑换成功'))
})

test('a refused exchange says why', async () => {
  const page = await openPage('GrainWalletPage', {
    // Raises the balance in what the page reads, not what the server counts with, so the third
    // product can be tapped and is then refused.
    answer: (path, reply) => (path.includes('kel-grain-home') ? { ...Object(reply), kel_particle: 9999 } : reply),
  })
  await exchange(page, 2)
  await waitFor(() => expect(page.host.overlays.toast?.text).toBe('栖粒不足'))
})

test('an empty home is no failure, and a page without a next id is the last', async () => {
  await openPage('GrainWalletPage', {
    answer: (path, reply) => (path.includes('kel-grain-') ? { result: 'ok', has_more: 1 } : reply),
  })
  expect(await fetchHomeData()).toEqual({ kel_particle: 0, products: [] })
  // The reply says has_more, but without a next id there is nothing to ask for: remain is false
  // and the id is 0.
  expect(await fetchLedgerList(0, {})).toEqual([{ list: [], extra: {}, remain: false }, 0])
})

testDamagedReplies(answer => openPage('GrainWalletPage', { answer }))
