/*
 * Checks the topics of a circle from the list to the topic's page, mostly through pages opened on
 * a test host whose replies each test can change. Covered are publishing and sending again, lists
 * with empty pages, replies that overtake each other, and topics that are refused, hidden or fail
 * to load. One group works on CircleTopicListStore directly, where the order of answers can be set
 * by hand.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { CircleTopicListStore } from '@/page/content/circle/topic/CircleTopicListStore'

const ofColleagues = 'CircleTopicPage?topic_id=34&webcid=302&circle_type=5'
/**
 * findByText waits for the text to appear, so a tap may follow directly on a step that still
 * loads.
 */
const tap = async (page: OpenedPage, name: string) => fireEvent.click(await page.findByText(name))
/**
 * The code must differ from 30023, which the topic's store treats as a hidden topic and not as a
 * failure with a retry.
 */
const failure = { result: 'error', error_code: 5, error_msg: '话题正在搬家' }

/**
 * Waits until the editor is the only overlay, then closes it and sends from the callback of close.
 */
async function write({ host: { overlays } }: OpenedPage, text: string) {
  await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'editor' }])
  const [editor] = overlays.shown
  if (editor?.kind === 'editor') overlays.close(editor, () => editor.onSend(text))
}

// The count going from 4 to 5 shows that the header followed the post; the second tab is then
// checked for the post as well.
test('the circle lists its topics; a post into one stands there at once and counts', async () => {
  const circle = await openPage('CompanyCircle')
  await tap(circle, '话题')
  await tap(circle, '三楼的咖啡机今天好了吗')
  const page = await circle.openTop()
  await page.findByText('4条内容')
  await tap(page, '我也来说说')
  await write(page, '今天好了，但是没有豆子')
  await page.findByText('5条内容')
  await tap(page, '最新')
  await page.findAllByText('今天好了，但是没有豆子')
})

// The host fails only while the post is sent. Topic 46 is opened in between to show that the
// failed post belongs to topic 34 alone. The final count of one rules out that the failed entry
// stays beside the published one.
test('who opens a topic again finds the post that has failed there, sends it once more, and has it in the list', async () => {
  const text = '今天好了，但是没有豆子'
  const first = await openPage(ofColleagues)
  await first.findByText('4条内容')
  first.host.switches.mood = 'failing'
  await tap(first, '我也来说说')
  await write(first, text)
  await first.findByText('重新发布')
  first.host.switches.mood = 'normal'
  first.host.back()

  first.host.open(ofColleagues)
  const page = await first.openTop()
  await page.findByText(text)
  first.host.open('CircleTopicPage?topic_id=46&webcid=302&circle_type=5')
  const other = await page.openTop()
  await other.findByText('2条内容')
  expect(other.queryByText(text)).toBeNull()
  await tap(page, '重新发布')
  await page.findByText('5条内容')
  await expect.poll(() => page.queryByText('重新发布')).toBeNull()
  expect(page.getAllByText(text)).toHaveLength(1)
})

// Page 0 is empty but says that more remains, so the tab asks for page 1 unprompted. That one
// fails until isDown is cleared, and the retry then brings its topic.
test('after a first page without topics the next one is asked for, and once more when that fails', async () => {
  let isDown = true
  const pages = [{ topic_list: [], remain: 1 }, { topic_list: [{ id: 1, name: '电梯又停在四楼' }] }]
  const circle = await openPage('CompanyCircle', {
    answer(path, reply) {
      if (!path.includes('circle_topics')) return reply
      // The base address is there because URL can't parse a bare path; only the page parameter is
      // read.
      const page = Number(new URL(path, 'http://a').searchParams.get('page'))
      return isDown && page > 0 ? failure : { result: 'ok', topics: pages[page] }
    },
  })
  await tap(circle, '话题')
  await circle.findByText('话题正在搬家')
  isDown = false
  await tap(circle, '点击重试')
  await circle.findByText('电梯又停在四楼')
})

// Two requests are held open and the later one is answered first. The first answer then brings a
// topic, which must not change the outcome: after an empty or failed refresh the list still has no
// rows.
test.each([
  ['success', { result: 'ok', topics: { topic_list: [{ id: 1, name: '咖啡机' }] } }],
  ['empty', { result: 'ok' }],
  ['error', failure],
])('a refresh that overtakes the first load of the topics ends it: %s', async (loaderStatus, answer) => {
  const answers: ((reply: object) => void)[] = []
  startHost({ answer: () => new Promise(resolve => answers.push(resolve)) })
  const store = new CircleTopicListStore()
  const first = store.getList({ webcid: 302 })
  // The catch keeps a rejected refresh from ending the test, so the state it leaves in the store
  // can be checked.
  const refreshed = store.refreshList({ webcid: 302 }).catch(() => {})
  await expect.poll(() => answers).toHaveLength(2)
  answers[1]?.(answer)
  await refreshed
  answers[0]?.({ result: 'ok', topics: { topic_list: [{ id: 2, name: '电梯' }] } })
  await first
  expect(store.loaderStatus).toBe(loaderStatus)
  expect(store.list).toHaveLength(loaderStatus === 'success' ? 1 : 0)
})

// Only the posts fail here; header and topic list answer as usual. That is enough for the error
// page, as the store judges a load by its posts.
test('a topic that cannot be loaded says why, and can be asked for again', async () => {
  let isDown = true
  const page = await openPage(ofColleagues, {
    answer: (path, reply) => (isDown && path.includes('topic_feeds') ? failure : reply),
  })
  await page.findByText('话题正在搬家')
  isDown = false
  await tap(page, '点击重试')
  await page.findByText(/^三楼的咖啡机又只出热水了/)
})

// With header and list both failing, $gossip_topics stays empty and the page hides the button. The
// posts still show, and no count of 0 is made up for the missing header.
test('a topic whose name is not to be had can be read, and takes no posts: they would go into no topic', async () => {
  const page = await openPage(ofColleagues, {
    answer: (path, reply) => (/topic_(header|list)/.test(path) ? failure : reply),
  })
  await page.findByText(/^三楼的咖啡机又只出热水了/)
  expect(page.queryByText('我也来说说')).toBeNull()
  expect(page.queryByText('0条内容')).toBeNull()
})

test.each([
  ['topic_id=35&webcid=301', '这个话题只给同事看'],
  ['topic_id=1', '话题不存在或已下线'],
])('a topic that is not for the member stays closed: %s', async (query, words) => {
  const page = await openPage(`CircleTopicPage?${query}`)
  await page.findByText(words)
  expect(page.queryByText('我也来说说')).toBeNull()
})

// The text '-1' must find the refusal stored under the number, and the text '1' must find none.
test.each([
  ['-1', '这个话题只给在职的同事看'],
  ['1', '我也来说说'],
])('verified %s as a text counts as the number', async (verified, words) => {
  const page = await openPage(ofColleagues, {
    answer: (path, reply) => (path.includes('topic_feeds') ? { ...Object(reply), verified } : reply),
  })
  await page.findByText(words)
})

testDamagedReplies('topic_feeds', answer => openPage(ofColleagues, { answer }))
