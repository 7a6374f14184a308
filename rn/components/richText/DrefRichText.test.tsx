/*
 * Checks what a marked text does when it is tapped and how it looks. Most cases go through tap,
 * which puts the text on a pressable card, clicks one word and gathers three results: the report
 * to onPressNode, the navigated flag seen by onPress, and the page that opened. The remaining
 * tests render the text directly, for double taps, emoji, colour and picture sizes.
 */
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { DrefRichText } from '@/components/richText/DrefRichText'
import type { NodePressEvent, PressReport, RichTextProps } from '@/components/richText/RichTextProps'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { themes } from '@/core/theme/Theme'
import { ThemeContext } from '@/core/theme/ThemeContext'

/** Taps a word of a text on a card, and tells what was reported, whether the text saw it lead away, and what opened. */
async function tap(text: string, word: string, onPressNode?: RichTextProps['onPressNode']) {
  // Both lists keep every call, so a report that came twice would show as a second entry.
  const reports: Omit<PressReport, 'node'>[] = []
  const navigated: boolean[] = []
  const onCard = vi.fn()
  const { host } = await openPage(
    <KTTouchableOpacity onPress={onCard}>
      <DrefRichText
        text={text}
        token="own"
        onPress={event => navigated.push(Boolean(event.navigated))}
        onPressNode={(event, { node: _, ...report }) => {
          // The node is left out of the report, so that expectations need not spell out the parsed
          // tree.
          reports.push(report)
          onPressNode?.(event, { node: _ })
        }}
      />
    </KTTouchableOpacity>,
  )
  fireEvent.click(screen.getByText(word))
  // The host acts after the task.
  await hostRests()
  // The text has an onPress of its own here, so the tap must not reach the card as well.
  expect(onCard).not.toHaveBeenCalled()

  // Index 0 is the page with the text itself; index 1 exists only if the tap opened something.
  const opened = host.pages.pages[1]
  // A web page is told by its title and a page of ours by its query, which is why the expected
  // pairs below end in a text or in an object.
  return { reports, navigated, opened: opened && [opened.target, opened.title ?? opened.req.query] }
}

/**
 * Encoded, because the address has its own = and & signs and stands as a value inside a mark.
 */
const route = encodeURIComponent('vornkelto://rct?component=FeedDetailPage&id=7')
const web = encodeURIComponent('https://a.example/b?c=1')
/**
 * The query expected for a member's page. The same id stands under two names, and self_uid is that
 * of the one who looks.
 */
const member = (id: string, token: string) => ({ uid: id, dstu: id, self_uid: '1001', trackable_token: token })

// The first two rows show the fallbacks. A token in the mark wins over the text's own, so k+1 is
// expected and not own; an empty v gives way to ev, so the id is 5. The + and & in the first row
// must arrive unchanged.
test.each([
  ['<dref t=1 v=a&b token=k+1>甲</dref>', 'contact', ['ContactDetail', member('a&b', 'k+1')]],
  ['<dref t=1 v= ev=5>甲</dref>', 'contact', ['ContactDetail', member('5', 'own')]],
  [`<dref t=14 v=${route}>甲</dref>`, 't14_schema', ['FeedDetailPage', { id: '7' }]],
  [`<dref t=11 url=${web} target_title=标题>甲</dref>`, 't11', ['https://a.example/b?c=1', '标题']],
])('%s leads to its page', async (text, name, page) => {
  const { reports, navigated, opened } = await tap(text, '甲')
  expect(opened).toEqual(page)
  expect(reports).toEqual([{ name, navigateUrl: expect.stringContaining('://') }])
  // onPress still runs after a link has led away, with navigated set. DrefLegacyText relies on
  // this flag to leave such presses out.
  expect(navigated).toEqual([true])
})

// A press is reported even if it leads nowhere, and the report tells how far the reading came:
// nothing for a type without a link, a name alone when no usable address was found, and an address
// for t=15 although no page opens. The value %E6%A is an incomplete escape and cannot be decoded.
test.each([
  ['<dref t=15 v=3>甲</dref>', { name: 't15_schema', navigateUrl: 'company' }],
  ['<dref t=14>甲</dref>', {}],
  ['<dref t=2 v=1003>甲</dref>', {}],
  ['<dref t=1>甲</dref>', { name: 'contact' }],
  ['<dref t=14 v=javascript%3Aalert(1)>甲</dref>', { name: 't14_schema' }],
  ['<dref t=14 v=%E6%A>甲</dref>', { name: 't14_schema' }],
  [`<dref t=11 url=${route}>甲</dref>`, { name: 't11' }],
])('%s opens nothing', async (text, report) => {
  expect(await tap(text, '甲')).toEqual({ reports: [report], navigated: [false], opened: undefined })
})

test('whoever prevents the press keeps the page', async () => {
  const prevent = (event: NodePressEvent) => event.preventDefault()
  const { reports, ...rest } = await tap(`<dref t=14 v=${route}>甲</dref>`, '甲', prevent)
  // The report comes before the page would open, which gives onPressNode the chance to prevent it.
  expect(reports).toHaveLength(1)
  expect(rest).toEqual({ navigated: [false], opened: undefined })
})

test('a web address is a short link', async () => {
  const address = 'https://a.example/very/long?way=1'
  const { reports, opened } = await tap(`看 ${address}。`, '网页链接')
  expect(reports).toEqual([{ name: 'web_url', navigateUrl: address }])
  // The address serves as both target and title, since a bare address in a text brings no title of
  // its own.
  expect(opened).toEqual([address, address])
})

test('a double tap on a web address opens one page', async () => {
  const { host } = await openPage(<DrefRichText text="https://a.example/" />)
  fireEvent.click(screen.getByText('网页链接'))
  fireEvent.click(screen.getByText('网页链接'))
  await hostRests()
  // Two pages are the one with the text and a single web page; a second opening would make three.
  expect(host.pages.pages).toHaveLength(2)
})

// The emoji is drawn as an element of its own, so it must pass on the press of the link around it.
test('an emoji in a link is a part of it', async () => {
  const { host } = await openPage(<DrefRichText text="<dref t=1 v=5>甲[微笑]</dref>" onPressNode={() => {}} />)
  fireEvent.click(screen.getByLabelText('[微笑]'))
  await expect.poll(() => host.pages.front?.target).toBe('ContactDetail')
})

// No press handler is given to the text, so the styled word must not swallow the tap.
test('a styled word leaves the press to the card when nobody waits for it', async () => {
  const onCard = vi.fn()
  await openPage(
    <KTTouchableOpacity onPress={onCard}>
      <DrefRichText text="<dref mf=16>甲</dref>乙" />
    </KTTouchableOpacity>,
  )
  fireEvent.click(screen.getByText('甲'))
  expect(onCard).toHaveBeenCalledOnce()
})

test('a text without a colour can be read on dark ground', () => {
  render(
    <ThemeContext value={themes.dark}>
      <DrefRichText text="甲" />
    </ThemeContext>,
  )
  // The dark theme's primary text colour, which the component adds only when the style names none.
  expect(getComputedStyle(screen.getByText('甲')).color).toBe('rgba(233, 234, 240, 1.00)')
})

test('pictures follow the size of the text', () => {
  const sizesIn = (fontSize: number) => {
    // Three marks but two sizes are expected below: 会员 without a number is not a key of DrefImage,
    // so no picture is drawn for it.
    const text = '<dref t=12 v=关注></dref><dref t=12 v=https://a.example/1.png></dref><dref t=12 v=会员></dref>'
    const { container, unmount } = render(<DrefRichText text={text} style={{ fontSize }} />)
    const sizes = [...container.querySelectorAll('img')].map(image => {
      // The size is read from the element around the img, not from the img.
      const { width, height } = getComputedStyle(image.parentElement as Element)
      return [width, height]
    })
    unmount()
    return sizes
  }
  // The height equals the font size and the width follows the ratio: 关注 has 90 / 48, so 16 gives
  // 30. The picture from an address has no known ratio and stays square.
  expect(sizesIn(16)).toEqual([
    ['30px', '16px'],
    ['16px', '16px'],
  ])
  // The same ratio at size 20 gives 37.5.
  expect(sizesIn(20)).toEqual([
    ['37.5px', '20px'],
    ['20px', '20px'],
  ])
})
