/*
 * Tests what the job card of a post does on a tap: send the resume, lead to a page that completes
 * the profile, or open the job. playMember supplies the profile and collects the resumes that go
 * out; its answer function is given to openPage, and the opened pages and written records are then
 * read from the host.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { FeedJobCard } from '@/page/content/feed/FeedJobCard'

/**
 * Work is the one part without a complete mark. The same profile lets a student send, but leads
 * others to GuideWorkExp.
 */
const lacksWork = { work: {}, education: { complete: 1 }, base_info: { complete: 1 } }

/** Plays a member whose profile has so much, and hears which resumes go out. */
function playMember(data?: object) {
  const sent: URLSearchParams[] = []
  const answer = (path: string, reply: unknown) => {
    // One entry is kept for each request, so the length tells how often a resume was sent.
    if (path.includes('send_resume')) sent.push(new URLSearchParams(path.split('?')[1]))
    // Without data the profile request is answered with an error; other requests keep the reply
    // they would have had.
    return path.includes('combined_guide_info') ? { result: data ? 'ok' : 'error', data } : reply
  }
  return { sent, answer }
}

test.each([
  ['FeedDetailPage?id=51401', '后端工程师'],
  ['ProfileFeedList?uid=1012', '晚班伙伴（玉林店）'],
])('the job of a post takes the resume of a student without work, and opens: %s', async (route, title) => {
  const { sent, answer } = playMember({ ...lacksWork, is_student: true })
  const page = await openPage(route, { answer })
  const [button] = await page.findAllByText('感兴趣')
  // The second tap comes before the first one's answer is awaited, and must not send another
  // resume.
  for (let taps = 0; taps < 2; taps++) fireEvent.click(button as HTMLElement)
  await page.findByText('已表达')
  expect(sent).toHaveLength(1)
  // Still a single page: no guide was opened on the way.
  expect(page.host.pages.pages).toHaveLength(1)

  fireEvent.click(page.getAllByText(title)[0] as HTMLElement)
  await expect.poll(() => page.host.pages.front?.target).toBe('JobDetailMain')
})

const target = 'vornkelto://rct?component=JobDetailMain&ejid=job-62001'
const feed = { id: 1, style1: { job_card: { id: 62001, ejid: 'job-62001', position: '店长', target } } }

test.each([
  [lacksWork, 'GuideWorkExp'],
  // The server does not tell.
  [undefined, 'GuideBaseInfo'],
])('who has worked is led to what the profile lacks, and nothing is sent: %j', async (data, guide) => {
  const { sent, answer } = playMember(data)
  const page = await openPage(<FeedJobCard feed={feed} />, { answer })
  fireEvent.click(page.getByText('感兴趣'))
  await expect.poll(() => page.host.pages.front?.target).toBe(guide)
  expect(sent).toHaveLength(0)
})

// The status closes the job as a number and as text alike.
test.each([2, '2'])('a job that is closed takes no resume: %j', async status => {
  const job_card = { ...feed.style1.job_card, status }
  const page = await openPage(<FeedJobCard feed={{ id: 1, style1: { job_card } }} />)
  // This throws if the title is missing, so the card itself must remain while its button goes.
  page.getByText('店长')
  expect(page.queryByText('感兴趣')).toBeNull()
})

// Show and click need not share a prefix: in the promotion row the show counts for the main feed
// and the click for the profile.
test.each([
  ['profile_detail', 'profile_detail.job_feed_card.show', 'profile_detail.job_feed_card.click'],
  ['profile_detail_promotion', 'main_feed_list.job_card.show', 'profile_detail.job_promo.click'],
  ['feed_home', 'main_feed_list.job_card.show', 'main_feed_list.job_card.click'],
])('where the card stands names its records: %s', async (scene, ...events) => {
  const page = await openPage(<FeedJobCard feed={feed} from={scene} />)
  fireEvent.click(page.getByText('店长'))
  const told = () => page.host.log.entries.map(({ title }) => title).filter(title => title.includes('job'))
  // The whole list is compared, so a record told twice or in the wrong order fails too.
  await expect.poll(told).toEqual(events)
})
