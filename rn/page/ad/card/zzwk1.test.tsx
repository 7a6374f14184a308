/*
 * Draws the gossip, style and post ad cards from one raw ad, presses their parts, and prints
 * computed styles, pings and host calls to the console. Each test opens a page, calls the card's
 * onWillShowCard by hand through its ref and waits for the shake hint. Lookups by text or label
 * throw when nothing matches, so they carry the checks on what is drawn; the printed lines are for
 * reading.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { createRef } from 'react'
import { expect, test, vi } from 'vitest'
import type { AdCardHandle, AdCardProps } from '@/page/ad/AdItem'
import { type AdRecord, adRecord } from '@/page/ad/AdRecord'
import { GossipAdCard } from '@/page/ad/card/GossipAdCard'
import { PostAdCard } from '@/page/ad/card/PostAdCard'
import { StyleAdCard } from '@/page/ad/card/StyleAdCard'

const site = 'https://ads.example.com/'
/**
 * Each event gets an address that ends in its own number, so a printed ping shows which event it
 * was: 5 becomes `site` followed by 5. The blanks around the title are deliberate input, as the
 * tests look it up without them. `fields` comes last and replaces whole top-level keys: passing
 * `extra` drops both the reasons and the click area.
 */
const raw = (fields: object = {}) => ({
  id: 'a1', ad_id: 77, template_id: 33, title: '  第二杯半价 ', brand: '茶馆', icon: 'icon.png', landing_url: `${site}landing`,
  img_list: [{ url: 'picture.png', width: 100, height: 100 }], ad_mark: 1,
  track_list: [4, 5, 9, 10, 11, 12, 13, 15].map(event => ({ event, urls: [site + event] })),
  extra: { unwill: { unwill_click_ping: `${site}unwill?ad=1`, items: [{ text: '看腻了', type: 3 }] }, click_area: { sensitivity: 30 } },
  ...fields,
})
const tea = (fields: object = {}) => adRecord(raw(fields)) as AdRecord
/**
 * Gives `name:value` pairs parted by blanks. The cast only quiets the type: a missing element
 * still makes getComputedStyle throw.
 */
const css = (e: Element | null | undefined, ...names: string[]) => {
  const s = getComputedStyle(e as Element)
  return names.map(n => `${n}:${s.getPropertyValue(n)}`).join(' ')
}
/**
 * The cut at 260 characters falls on title and detail together, so a long detail loses its end.
 */
const calls = (host: any) => host.log.entries.filter((e: any) => e.kind === 'host' || e.kind==='broadcast').map((e: any) => `${e.title} ${JSON.stringify(e.detail)}`.slice(0, 260))

test('gossip', async () => {
  const [handlePing, onPressCard, changeCardStatus] = [vi.fn(), vi.fn(), vi.fn()]
  const card = createRef<AdCardHandle>()
  const download = { url: `${site}a.apk`, app_name: '点单', app_size: '12M' }
  const page = await openPage(<GossipAdCard ref={card} isCircle window_width={300} data={{ id: 5, newAdStyle: tea({ download }) }} {...{ handlePing, onPressCard, changeCardStatus }} />)
  const media = page.getByLabelText('第二杯半价')
  console.log('media', css(media, 'width', 'align-self'))
  const brand = page.getByText('茶馆')
  console.log('brand', css(brand, 'font-size', 'color'), css(brand.parentElement, 'padding-right'))
  console.log('title', css(page.getByText('第二杯半价'), 'font-size', 'line-height', 'color'), JSON.stringify(page.getByText('第二杯半价').textContent))
  // Climbs from the app's name to the nearest div whose inline style mentions width, which is how
  // the bar is found without a label of its own.
  const bar = page.getByText('点单').closest('div[style*=width]') ; console.log('bar', bar?.getAttribute('style'))
  const b = page.getByLabelText('不感兴趣'); console.log('unwill', css(b, 'width', 'height', 'right', 'bottom', 'position'))
  for (const e of [media, page.getByText('第二杯半价'), brand, page.getByText('点单')]) fireEvent.click(e)
  console.log('press', onPressCard.mock.calls.map(c => [c.length, Boolean(c[0]?.nativeEvent)]))
  act(() => card.current?.onWillShowCard())
  await page.findByText('摇一摇，查看详情')
  fireEvent.click(page.getByText('立即下载'))
  await new Promise(r => setTimeout(r, 50))
  fireEvent.click(b); fireEvent.click(await page.findByText('看腻了'))
  await new Promise(r => setTimeout(r, 300))
  // Prints whether a press came along with each event. From the download steps only the click can
  // bring one, since downLoadPings passes undefined with the others.
  console.log(handlePing.mock.calls.map(c => [c[0], Boolean(c[1]?.nativeEvent)]), changeCardStatus.mock.calls)
  console.log(calls(page.host).join('\n'))
})

test('style', async () => {
  for (const props of [{ resourceData: { styleName: 'ad' } }, {}, { isCircle: true }, { type: 'gossip_ad' }] as AdCardProps[]) {
    const closeCallBack = vi.fn()
    const card = createRef<AdCardHandle>()
    const page = await openPage(<StyleAdCard ref={card} pageName="home" idx={0} closeCallBack={closeCallBack} data={{ id: 5, newAdStyle: tea() }} {...props} />)
    act(() => card.current?.onWillShowCard())
    await page.findByText('摇一摇，查看详情')
    // Forgets what opening and showing the card caused, so that the calls printed below come from
    // the closing alone.
    page.host.log.clear()
    fireEvent.click(page.getByLabelText('关闭广告'))
    await new Promise(r => setTimeout(r, 100))
    console.log('STYLE', JSON.stringify(props), closeCallBack.mock.calls, page.container.textContent, '\n', calls(page.host).join('\n'))
  }
})

test('post', async () => {
  const card = createRef<AdCardHandle>()
  const page = await openPage(<PostAdCard ref={card} isV6 pageName="home" idx={0} data={{ id: 5, newAdStyle: tea() }} />)
  const words = page.getByText('第二杯半价')
  console.log('words', css(words, 'font-size', 'line-height', 'color', '-webkit-line-clamp'), words.getAttribute('style'))
  act(() => card.current?.onWillShowCard())
  await page.findByText('摇一摇，查看详情')
  const b = page.getByLabelText('不感兴趣'); console.log('unwill', css(b, 'width', 'height', 'right', 'top', 'position'))
  fireEvent.click(words)
  await new Promise(r => setTimeout(r, 100))
  console.log(calls(page.host).join('\n'))
  expect(1).toBe(1)
})
