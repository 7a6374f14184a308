/*
 * Checks the in-feed templates and the banner card from outside: what they draw, which addresses
 * they request and which pages they ask the host to open. A helper renders the ads with a
 * recording fetch and hands back readers for requests and opened pages. Reading the requests
 * empties them, so an expectation covers what happened since the read before it, and the order of
 * reads matters.
 */
import { inPage } from '@test/inPage'
import { layOut } from '@test/layOut'
import { startHost } from '@test/startHost'
import { fireEvent, render, screen } from '@testing-library/react'
import type { ReactNode } from 'react'
import { expect, test, vi } from 'vitest'
import { InView } from '@/core/exposure/InView'
import { AdBannerCard } from '@/page/ad/AdBannerCard'
import type { AdTemplateData } from '@/page/ad/template/AdTemplateData'
import InFeedAdListTemplate from '@/page/ad/template/InFeedAdListTemplate'
import InFeedAdTemplate from '@/page/ad/template/InFeedAdTemplate'
import type { AdRecord } from '@/page/record/ad/AdRecord'

const site = 'https://ads.example/'
const at = (name: string) => [`${site}${name}`]

/** Draws ads in a page that is in front, or in none, where nothing is ever seen. */
function openAds(ads: ReactNode, isSeen = true) {
  const { log } = startHost()
  // Each request is recorded and then rejected, so the ads have to carry on although their pings
  // fail.
  const requests = vi.fn<typeof fetch>().mockRejectedValue(new TypeError('Failed to fetch'))
  globalThis.fetch = requests
  const view = render(isSeen ? <InView mode="host">{ads}</InView> : ads, { wrapper: inPage() })
  return {
    ...view,
    /** Who was told something since the last question. */
    told: () => requests.mock.calls.splice(0).map(([url]) => String(url).slice(site.length)),
    // Unlike told, this does not empty what it reads, so earlier openings stay in the answer.
    opened: () => log.entries.filter(({ title }) => title === 'open_web').map(({ detail }) => (detail as string[])[0]),
  }
}

const data: AdTemplateData = {
  template_id: 10,
  img_list: at('1.png'),
  content: ' 听书 ',
  ad_url: `${site}page`,
  ad_mark: true,
  close: true,
  track: {
    base_url: `${site}own?ad=1`,
    third_party_imp_list: at('imp'),
    third_party_click_list: at('click'),
    third_party_close_list: at('close'),
  },
}

test('an ad of an older server is told of arrival, show, press and closing, and stays closed', () => {
  // One object serves all three renders below, because the test is about what is remembered of an
  // ad between mounts. The clone keeps that away from the shared data.
  const ad = structuredClone(data)
  const pings = { onClickPing: vi.fn(), onClosePing: vi.fn() }
  const { told, opened, unmount } = openAds(<InFeedAdTemplate adData={ad} {...pings} />)
  // This base_url already has a query, so the event is joined with &. Where it has none, as in the
  // table further down, the request is own?at=1.
  expect(told().sort()).toEqual(['imp', 'own?ad=1&at=1'])
  fireEvent.click(screen.getByText('听书'))
  expect([told(), opened(), pings.onClickPing.mock.calls]).toEqual([['own?ad=1&at=2', 'click'], [`${site}page`], [[]]])
  unmount()

  // The ad was shown and pressed before, so this second mount must not tell of arrival or show
  // again.
  const again = openAds(<InFeedAdTemplate adData={ad} {...pings} />)
  expect(again.told()).toEqual([])
  fireEvent.click(screen.getByText('广告'))
  expect([again.told(), pings.onClosePing.mock.calls, screen.queryByText('听书')]).toEqual([['close'], [[]], null])
  again.unmount()
  expect(openAds(<InFeedAdTemplate adData={ad} />).container.textContent).toBe('')
})

test.each([undefined, null])('%s in the place of an ad draws nothing', adData => {
  expect(openAds(<InFeedAdTemplate adData={adData} />).container.textContent).toBe('')
})

// A row holds the fields laid over the ad, whether the page is in front, the sorted requests and
// the text drawn. The unseen ad sends imp but not own?at=1: arrival is told without a view, a show
// is not.
test.each<[string, AdTemplateData, boolean, string[], string]>([
  ['unseen', {}, false, ['imp'], '听书广告'],
  ['without pictures', { img_list: [] }, true, ['imp'], ''],
  ['of another layout', { template_id: 12 }, true, ['imp', 'own?at=1'], ''],
  ['without anything', { img_list: undefined, track: undefined }, true, [], ''],
  ['with nothing in each place', JSON.parse('{ "img_list": null, "track": null }'), true, [], ''],
])('an ad %s', (_case, fields, isSeen, expected, text) => {
  const track = { ...data.track, base_url: `${site}own` }
  // The row's fields come last so that they can replace the track built above; with track
  // undefined or null no request is expected.
  const { told, container } = openAds(<InFeedAdTemplate adData={{ ...data, track, ...fields }} />, isSeen)
  expect([told().sort(), container.textContent]).toEqual([expected, text])
})

const listed: AdRecord = {
  template_id: 8,
  title: '听书',
  landing_url: `${site}page`,
  img_list: [{ url: `${site}1.png`, width: 640, height: 100 }],
  ad_mark: true,
  close: true,
  track_list: [4, 5, 15].map(event => ({ event, urls: at(String(event)) })),
}

test.each([
  ['in a list', (ad: AdRecord) => <InFeedAdListTemplate adData={[ad]} />],
  ['as a banner', (ad: AdRecord) => <AdBannerCard data={{ ad_list: [ad] }} />],
])('an ad out of a slot, %s, tells of show, press and closing once each', (_place, draw) => {
  // Both copies are drawn from this one object, and together they may send 4, 5 and 15 just once.
  // Closing the first copy must empty the second too.
  const ad = structuredClone(listed)
  const { told, opened, container } = openAds(
    <>
      {draw(ad)}
      {draw(ad)}
    </>,
  )
  expect(told()).toEqual(['4'])
  fireEvent.click(screen.getAllByLabelText('听书')[0] as Element)
  expect([told(), opened()]).toEqual([['5'], [`${site}page`]])
  fireEvent.click(screen.getAllByLabelText('关闭广告')[0] as Element)
  expect([told(), container.textContent, screen.queryAllByRole('button')]).toEqual([['15'], '', []])
})

test.each([8, 9, 10, 11])('the marked title of an ad in layout %i is read as words', template_id => {
  openAds(<InFeedAdListTemplate adData={[{ ...listed, template_id, title: '<dref t=0 cs=#ff001f>听书</dref>课' }]} />)
  expect(screen.getByLabelText('听书课')).toBeTruthy()
  expect(screen.queryByText(/dref/)).toBeNull()
})

test('the mark of an ad that may not be closed neither closes nor opens it', () => {
  const ad = { ...structuredClone(listed), close: false }
  const { told, opened } = openAds([
    <InFeedAdListTemplate key="list" adData={[{ ...ad, template_id: 11 }]} />,
    <AdBannerCard key="banner" data={{ ad_list: [ad] }} />,
  ])
  // Drops the requests sent on showing, so that the empty list below speaks for the presses on the
  // marks alone.
  told()
  for (const mark of screen.getAllByText('广告')) fireEvent.click(mark)
  expect([told(), opened(), screen.getAllByText('广告').length]).toEqual([[], [], 2])
})

// At a width of 320, a picture of 640 by 200 gives 320 * 200 / 640 = 100. A width of 0 would give
// an infinite height, so it falls back to 320 * 50 / 320 = 50, as a missing size does.
test.each<[string, object, number]>([
  ['its picture asks for', { width: 640, height: 200 }, 100],
  ['a banner is where the picture tells no size', {}, 50],
  ['a banner is where the picture tells an impossible one', { width: 0, height: 9 }, 50],
])('an ad is as high as %s', (_case, size, height) => {
  const ad = { ...structuredClone(listed), template_id: 11, img_list: [{ url: site, ...size }] }
  openAds(<InFeedAdListTemplate adData={[ad]} />)
  const banner = screen.getByLabelText('听书')
  layOut(banner, { width: 320 })
  expect(getComputedStyle(banner).height).toBe(`${height}px`)
})
