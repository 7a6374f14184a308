/*
 * Checks the ad placements from outside: pages are opened with `openPage`, pressed, and judged by
 * their text and by what the host's log recorded. Requests for ads show up there as titles with
 * `adshow`, and pings as `GET /ads/...`, of which `told` keeps the last part, so `GET /ads/show`
 * becomes `show`. Two pure functions, `bannerHeight` and `applyAdVideoFeedTargets`, are tested by
 * their results alone.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { Dimensions, View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { AdBannerSwiper, bannerHeight } from '@/page/ad/AdBannerSwiper'
import { AdView } from '@/page/ad/AdView'
import { applyAdVideoFeedTargets } from '@/page/ad/applyAdVideoFeedTargets'
import { CustomAdCard } from '@/page/ad/CustomAdCard'
import { SearchHomeAdRow } from '@/page/ad/SearchHomeAdRow'

type Host = Awaited<ReturnType<typeof openPage>>['host']

/** What the ad's server was told, in its order. */
const told = ({ log }: Host) =>
  log.entries.filter(({ title }) => title.startsWith('GET /ads/')).map(({ title }) => title.slice(9))
const opened = ({ log }: Host) => log.entries.filter(({ title }) => title === 'open_web')
const site = 'https://ads.example.com'

test('among jobs one ad is asked for, shown at each place, and closed at all of them', async () => {
  const closed: unknown[] = []
  const close = (index?: number) => closed.push(index)
  const { host, ...page } = await openPage(
    <View>
      <AdView index={3} onClose={close} />
      <AdView index={13} onClose={close} />
    </View>,
  )
  expect(await page.findAllByText('让招聘方先看到你')).toHaveLength(2)
  expect(host.log.entries.filter(({ title }) => title.includes('adshow'))).toHaveLength(1)
  // Just the first of the two is pressed. Both must vanish, and each reports its own index, hence
  // 3 and 13 in `closed`.
  fireEvent.click(page.getAllByLabelText('关闭广告')[0] as HTMLElement)
  expect([closed, page.container.textContent]).toEqual([[3, 13], ''])
})

test('members are not asked to look at it', async () => {
  const { host, container } = await openPage(<AdView index={3} isMember />)
  expect([container.textContent, host.log.entries.filter(({ title }) => title.includes('adshow'))]).toEqual(['', []])
})

// The closing has to outlive the page it happened on. The second page has a host of its own, and
// its log must hold no request for an ad.
test('an ad among the results of a search stays closed when its row is drawn anew', async () => {
  const data = { isCustom: 1, type: 'custom_adcard_zp', id: 1 }
  const page = await openPage(<CustomAdCard data={data} />)
  fireEvent.click(await page.findByLabelText('关闭广告'))
  expect(page.container.textContent).toBe('')
  const again = await openPage(<CustomAdCard data={data} />)
  expect(again.host.log.entries.filter(({ title }) => title.includes('adshow'))).toEqual([])
})

// Each case misses one half of the condition: the first has the mark but another type, the second
// the type without the mark.
test.each([{ isCustom: 1, type: 'score' }, { type: 'custom_adcard_zp' }])('%o is no ad', async data => {
  const { host } = await openPage(<CustomAdCard data={data} />)
  expect(host.log.entries.filter(({ title }) => title.includes('adshow'))).toEqual([])
})

// Three rows cover an ad with an address, one without, and no ad at all. The second has no
// `track_list`, so it adds nothing to the pings.
test('the ad of the search page tells its show once, and its tap before it opens', async () => {
  const track_list = [
    { event: 4, urls: [`${site}/show`] },
    { event: 5, urls: [`${site}/click`] },
  ]
  const ad = { desc: '第二杯半价', landing_url: `${site}/tea`, track_list }
  const { host, ...page } = await openPage(
    <View>
      <SearchHomeAdRow ad={ad} />
      <SearchHomeAdRow ad={{ desc: '没有地址' }} />
      <SearchHomeAdRow />
    </View>,
  )
  fireEvent.click(page.getByText('第二杯半价'))
  fireEvent.click(page.getByText('没有地址'))
  // Pings may reach the log after the press has returned, so the list is polled instead of read
  // once.
  await expect.poll(() => told(host)).toEqual(['show', 'click'])
  // Both presses are logged as clicks, but just the ad with a `landing_url` opens a page.
  expect(opened(host)).toHaveLength(1)
  const { length } = host.log.entries.filter(({ title }) => title === 'search_homepage_ad_click')
  expect(length).toBe(2)
})

// The paddings count in half points: (375 - (40 + 60) / 2) * 300 / 750 = 130. A missing or zero
// measure gives no usable ratio, and the height falls back to 106.
test.each([
  [{ img: { tx: 750, ty: 300 } }, 150],
  [{ img: { tx: 750, ty: 300 }, img_padding_left: 40, img_padding_right: 60 }, 130],
  [{ img: { tx: 750 } }, 106],
  [{ img: { tx: 0, ty: 300 } }, 106],
  [{ img: { ty: 300 } }, 106],
])('a banner of %o', (ad, height) => {
  // The width is fixed at 375, because the expected heights hold for that width alone.
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 375, height: 812, scale: 2, fontScale: 1 })
  expect(bannerHeight(ad)).toBeCloseTo(height)
})

test('banners open what they advertise; without a first picture there are none', async () => {
  const ads = ['甲', '乙', '丙'].map(title => ({
    style_ad: { title, landing_url: `${site}/1`, img: { turl: '/1.png' } },
  }))
  const { host, ...page } = await openPage(<AdBannerSwiper adData={ads} />)
  fireEvent.click(page.getByRole('button', { name: '甲' }))
  expect(opened(host)).toHaveLength(1)
  // The first banner decides for all: an empty one in front hides the three good ones behind it.
  expect((await openPage(<AdBannerSwiper adData={[{}, ...ads]} />)).container.textContent).toBe('')
})

/**
 * Feeds 41 and 42 share this object, so a function that wrote into it would spoil both. The test
 * checks at the end that its target is unchanged.
 */
const author = { avatar_card: { avatar: { target: 'vornkelto://profile' } } }
const targetsOf = (
  feeds: { style1?: { header?: { target?: string; avatar_card?: { avatar?: { target?: string } } } } }[],
) => feeds.map(({ style1 }) => [style1?.header?.target, style1?.header?.avatar_card?.avatar?.target])

test('authors below the video of an ad lead to their posts', () => {
  const home = 'vornkelto://home'
  const post = 'vornkelto://feeddetail?id=42&use_rn=1&frm=ad_video'
  // The feed's own `config.target` comes first, then a link made from its id. A feed without
  // `style1` gains no targets.
  const feeds = [
    { id: 41, config: { target: home }, style1: { header: author } },
    { id: 42, style1: { header: author } },
    { id: 43 },
  ]
  expect(targetsOf(applyAdVideoFeedTargets(feeds))).toEqual([
    [home, home],
    [post, post],
    [undefined, undefined],
  ])
  expect(author.avatar_card.avatar.target).toBe('vornkelto://profile')

  const faulty = [...feeds, { id: 44, style1: { header: {} } }]
  // One header without an avatar card gives back the very same array, compared by identity, with
  // none of the good feeds rewritten either.
  expect(applyAdVideoFeedTargets(faulty)).toBe(faulty)
  expect(applyAdVideoFeedTargets()).toEqual([])
})
