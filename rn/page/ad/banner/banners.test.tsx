/*
 * Checks what taps on a banner call, and what a slot shows when its ad comes or fails. The banner
 * is rendered alone with mocked handlers, row by row from a table; the slot is opened through
 * openPage, whose host can be told to fail.
 */
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { AdSlotView } from '@/page/ad/AdSlotView'
import { AdBannerItem } from '@/page/ad/banner/AdBannerItem'

// The last column counts calls of the close handler after a tap on the mark; undefined means that
// no mark was found, which 0 would not tell apart.
test.each([
  ['closes where its holder lets it', { close: true, ad_mark: true }, true, 1],
  ['keeps its mark where its holder does not', { close: true, ad_mark: true }, false, 0],
  ['has neither', { close: true }, false, undefined],
])('a banner %s', (_case, adData, canShowClose, closings) => {
  const open = vi.fn()
  const close = vi.fn()
  const taps = { handleBannerPress: open, handlePressClose: close }
  render(<AdBannerItem {...taps} adData={adData} index={2} width={300} height={80} canShowClose={canShowClose} />)
  const [picture] = screen.getAllByRole('button')
  fireEvent.click(picture as Element)
  expect(open.mock.calls).toEqual([['', 2]])

  const mark = screen.queryByText('广告')
  if (mark) fireEvent.click(mark)
  // Still one opening after the second tap: pressing the mark must not count as pressing the
  // picture too.
  expect([mark ? close.mock.calls.length : undefined, open.mock.calls.length]).toEqual([closings, 1])
})

test('a slot shows its ad, and nothing when that does not come', async () => {
  const { findByText, getByLabelText } = await openPage(<AdSlotView z={27} />)
  await findByText('周三第二杯半价')
  expect(getByLabelText('关闭广告')).toBeTruthy()

  const { host, container } = await openPage(<AdSlotView z={27} />, { mood: 'failing' })
  // The slot is empty before an answer as well, so the failure has to be logged before the empty
  // text proves something.
  await expect.poll(() => host.log.entries.some(({ failed }) => failed)).toBe(true)
  expect(container.textContent).toBe('')
})
