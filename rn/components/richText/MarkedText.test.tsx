/*
 * Checks that MarkedText behaves alike whether the host's view or the script draws it. Most tests
 * run once per row of `hosts`, whose switches go to `openPage`; they then press texts and read the
 * host's toasts and pages, or measure what was drawn. One test covers only the script's way of
 * opening a web link, and one counts parses over many draws.
 */
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'
import { expect, test, vi } from 'vitest'
import { MarkedText } from '@/components/richText/MarkedText'
import { supportNativeRichText } from '@/components/richText/supportNativeRichText'
import type { Switches } from '../../../sandbox/host/Switches'

/**
 * The two versions stand on either side of the one from which the host's view is used. The third
 * row takes away the view itself, which is enough for the script to draw.
 */
const hosts: [string, Partial<Switches>, boolean][] = [
  ['host', { version: '5.1.88' }, true],
  ['script', { version: '5.1.87' }, false],
  ['script, for want of a view', { without: ['KTRNRichTextView'] }, false],
]

test.each(hosts)(
  'drawn by the %s, links open, and everything else is a press on the text',
  async (_, switches, isNative) => {
    const onPress = vi.fn()
    const onPressUrl = vi.fn()
    const text = '<dref t=15 v=3>同事优先</dref><dref mf=16>粗</dref><dref t=1 v=1003>沈清禾</dref>'
    const { host } = await openPage(<MarkedText text={text} onPress={onPress} onPressUrl={onPressUrl} />, switches)
    expect(supportNativeRichText()).toBe(isNative)

    fireEvent.click(await screen.findByText('粗'))
    expect(onPress).toHaveBeenCalledOnce()
    fireEvent.click(screen.getByText('同事优先'))
    await expect.poll(() => host.overlays.toast).toEqual({ text: '内容会优先推送给该公司员工' })
    // The one page is that of the test itself: the company link raised a toast and opened nothing.
    expect(host.pages.pages).toHaveLength(1)
    // The second tap repeats the address within the 500 ms throttle, so `onPressUrl` hears of it
    // once.
    for (let taps = 0; taps < 2; taps++) fireEvent.click(screen.getByText('沈清禾'))
    await expect
      .poll(() => host.pages.front)
      .toMatchObject({ target: 'ContactDetail', req: { query: { uid: '1003' } } })

    expect(onPress).toHaveBeenCalledOnce()
    expect(onPressUrl.mock.calls).toEqual([['company'], ['https://web.kelto.example/contact/detail/1003']])
  },
)

test.each(hosts)('drawn by the %s, a comment leads to members whom it names with a token', async (_, switches) => {
  const text = '<dref t=1 v=1>甲</dref><dref t=1 v=2 token=k>乙</dref>'
  const { host } = await openPage(<MarkedText text={text} isComment />, switches)

  fireEvent.click(await screen.findByText('甲'))
  fireEvent.click(screen.getByText('乙'))
  // Two pages are the test's own and one more: 甲 carries no token and adds none.
  await expect.poll(() => host.pages.pages.length).toBe(2)
  expect(host.pages.front).toMatchObject({ req: { query: { uid: '2' } } })
})

// MarkedText only reports such a link and leaves the opening to the node, which knows
// `target_title`; the address alone would not bring the title along.
test('drawn by the script, a web link opens with its title', async () => {
  const text = '<dref t=11 url=https%3A%2F%2Fa.example%2F target_title=报告>甲</dref>'
  const { host } = await openPage(<MarkedText text={text} />, { without: ['KTRNRichTextView'] })
  fireEvent.click(screen.getByText('甲'))
  await expect.poll(() => host.pages.front).toMatchObject({ target: 'https://a.example/', title: '报告' })
})

function Card() {
  const [draws, setDraws] = useState(1)
  return (
    <>
      <button type="button" onClick={() => setDraws(draws + 1)}>
        {draws}
      </button>
      {['甲', '乙', '丙'].map(name => (
        <MarkedText key={name} text={`<dref t=1 v=1>${name}</dref>说`} textColor="#15161F" />
      ))}
    </>
  )
}

test.each(hosts)('drawn by the %s, each text of a card is parsed once', async (_, switches) => {
  // Parsing begins with a search for the tags.
  const search = vi.spyOn(String.prototype, 'matchAll')
  // The contexts are the strings that were searched. Those that begin with `<dref` are the card's
  // texts, so other searches do not count.
  const parsed = () => search.mock.contexts.map(String).filter(text => text.startsWith('<dref'))

  await openPage(<Card />, switches)
  await screen.findByText('丙')
  for (let draws = 0; draws < 100; draws++) fireEvent.click(screen.getByRole('button'))
  // The count starts at 1, and each click adds one to the value last drawn, so 101 proves that the
  // card was drawn anew after each of the 100 clicks.
  expect(screen.getByRole('button').textContent).toBe('101')
  expect(parsed()).toHaveLength(3)
})

test.each(hosts)('drawn by the %s, lines stand apart by a whole number', async (_, switches) => {
  const spaces = [2.5, 0, undefined]
  await openPage(
    spaces.map(lineSpace => <MarkedText key={String(lineSpace)} text={`行${lineSpace}`} lineSpace={lineSpace} />),
    switches,
  )
  await screen.findByText('行0')
  const heights = spaces.map(lineSpace => getComputedStyle(screen.getByText(`行${lineSpace}`)).lineHeight)
  // At the default font size of 16 a line is round(16 × 1.45) = 23 high by itself. A space of 0
  // adds nothing, while 2.5 and undefined both become 4, which gives 27.
  expect(heights).toEqual(['27px', '23px', '27px'])
})
