/*
 * Checks which card QuoteCardChooser picks, by the text it shows and the page a tap leads to, and
 * then what a tap reports.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { QuoteCardChooser } from '@/page/content/feed/pages/profile/QuoteCardChooser'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const job = { ejid: 'j', judge: 0, position: '架构师', target: 'vornkelto://rct?component=JobDetail' }
/**
 * Without a subtitle, or with an empty one, the quote cannot become a titled card.
 */
const quote = (sub_title?: string) => ({
  card: { title: '标题', sub_title, target: 'vornkelto://rct?component=Quoted' },
})

// Each row names the records, the texts expected and the page behind the card. With judge
// undefined the job is passed over, so the tap ends at Quoted and not at JobDetail.
test.each<[string, FeedItem, shown: string[], target: string]>([
  ['both', { style1: { quote_card: quote('副题') }, style46: { job_card: job } }, ['标题', '副题'], 'Quoted'],
  ['a title alone beside a job', { style1: { quote_card: quote(''), job_card: job } }, ['架构师'], 'JobDetail'],
  [
    'a job that nobody judged',
    { style46: { job_card: { ...job, judge: undefined }, quote_card: quote() } },
    ['标题'],
    'Quoted',
  ],
  ['a job', { style46: { job_card: job } }, ['架构师'], 'JobDetail'],
])('a post that quotes %s', async (_, feed, shown, target) => {
  const page = await openPage(<QuoteCardChooser feed={feed} is_open_tag />)
  for (const text of shown) await page.findByText(text)
  fireEvent.click(page.getByText(shown[0] as string))
  await expect.poll(() => page.host.pages.front?.target).toBe(target)
})

test('a quote tells its records of the tap, one alone and those in a list; a double tap is one', async () => {
  const ping = (event: string) => `vornkelto://pingv2?event=${event}`
  const style1 = { quote_card: { ...quote(), click_ping: ping('one'), click_pings: [ping('of_many')] } }
  const { host, findByText } = await openPage(<QuoteCardChooser feed={{ style1 }} is_open_tag />)
  const title = await findByText('标题')
  // Both clicks come without a wait between them, as in a double tap.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(title)
  const told = () => host.log.entries.filter(({ kind }) => kind === 'track').map(({ title }) => title)
  // Sorted, because the order of the reports does not matter here. Three entries after two clicks
  // mean that the second click added none.
  await expect.poll(() => told().toSorted()).toEqual(['feed_click', 'of_many', 'one'])
})
