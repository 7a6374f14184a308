/*
 * Tries the cards the way a member meets them, partly on the whole circle page and partly alone
 * inside `InCircle`. What happened is read from the page and from the host, whose log, front page
 * and overlays show requests, tracking and navigation.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, within } from '@testing-library/react'
import { Fragment, useState } from 'react'
import { expect, test } from 'vitest'
import { Button } from '@/components/button/Button'
import { InCircle } from '@/page/content/circle/item/InCircle'
import { renderCircleCard } from '@/page/content/circle/item/renderCircleCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * Gives a card the place it reads from the context without loading a circle page. With `webcid` as
 * a parameter, two circles can stand side by side.
 */
const inCircle = (card: object, webcid = '303') => (
  <InCircle webcid={webcid} from="company_circle" page_config="tab_page" publishGossip={() => {}}>
    {renderCircleCard(card as FeedItem)}
  </InCircle>
)
const openCircle = (switches?: Parameters<typeof openPage>[1]) => openPage('GossipCircle?webcid=303', switches)
const printer = '有没有人知道，二楼那台打印机为什么只在周一早上卡纸？'
const ready = '替你想好了一条，点一下就能发'

test('a ready-made post goes out once, however often it is tapped, and takes its own card along', async () => {
  const page = await openCircle()
  await page.findByText(printer)
  const [publish] = page.getAllByText('一键发布') as [HTMLElement]
  fireEvent.click(publish)
  // Comes without waiting, while the first tap is still being sent.
  fireEvent.click(publish)
  await expect.poll(() => page.getAllByText('一键发布')).toHaveLength(1)
  // The text now stands in the new post and no longer in the card. Twice would mean that the card
  // stayed or that the post was added double.
  expect(page.getAllByText(printer)).toHaveLength(1)
  expect(page.host.log.entries.filter(({ title }) => title.includes('gossip/v3/publish'))).toHaveLength(1)
})

test('who closes such a card sees none in that circle any more', async () => {
  const page = await openCircle()
  await page.findByText(printer)
  // Only one card is closed, yet the signal carries no `uuid`, so the offers are expected to go
  // together.
  fireEvent.click(page.getAllByLabelText('关闭')[0] as HTMLElement)
  await expect.poll(() => page.queryAllByText(ready)).toEqual([])
  // The card does not wait for the server, so the request is awaited on its own.
  await expect.poll(() => page.host.log.entries.map(({ title }) => title).join()).toContain('one_key_publish/close')
  // Another circle still has its offers: closing counts for one `webcid`.
  const again = await openPage('GossipCircle?webcid=302')
  await again.findAllByText(ready)
})

test('those whom many listen to are known by their nicknames alone', async () => {
  const page = await openPage(inCircle({ card_type: 'kol_card' }))
  await page.findByText(/早班第一个/)
  const card = page.getByText('圈子达人')
  fireEvent.click(card)
  // The second tap must not track again; the last line expects a single click.
  fireEvent.click(card)
  const sheet = within(document.body)
  fireEvent.click(await sheet.findByText('早班第一个'))
  await expect.poll(() => page.host.pages.front).toMatchObject({ target: 'GossipProfile' })
  expect(page.host.log.entries.filter(({ title }) => title === 'gossip_circle.kol_card.click')).toHaveLength(1)
})

/**
 * A new key for each visit makes React drop both banners and mount them afresh, so only what was
 * stored outside of them lasts.
 */
function Visits() {
  const [visit, setVisit] = useState(1)
  const banner = { card_type: 'circle_banner', image: '/a.png' }
  return (
    <Fragment key={visit}>
      {inCircle({ ...banner, title: '分享会' })}
      {inCircle({ ...banner, title: '别的圈子' }, '304')}
      <Button onClick={() => setVisit(visit + 1)}>再来</Button>
    </Fragment>
  )
}

test('a banner that was closed stays away for the day, in its circle', async () => {
  const page = await openPage(<Visits />)
  await page.findByLabelText('分享会')
  fireEvent.click(page.getAllByLabelText('关闭')[0] as HTMLElement)
  fireEvent.click(page.getByText('再来'))
  // Waited for first, so that the absence checked below is not merely a page that has yet to draw
  // its banners.
  await page.findByLabelText('别的圈子')
  expect(page.queryByLabelText('分享会')).toBeNull()
})

test('a post that needs a proof of where the member works leads there', async () => {
  const post = { id: 5, egid: 'e5', text: '先证明你在这里上班', goto_judge: 1, work_exp_id: 30117 }
  const page = await openCircle({
    // Only the entries of the feed are swapped; the other fields of that reply and all other
    // replies stay as they are.
    answer: (path, reply) => (path.includes('company_circle_feeds') ? { ...(reply as object), data: [post] } : reply),
  })
  fireEvent.click(await page.findByText(post.text))
  await expect.poll(() => JSON.stringify(page.host.overlays.shown)).toContain('只有认证员工才能查看')
})

testDamagedReplies('circle_kol_users', answer => openPage(inCircle({ card_type: 'kol_card' }), { answer }))
