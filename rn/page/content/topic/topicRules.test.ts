/*
 * Runs the topic calls, the company lookup and the daily hint, and checks what they send, refuse
 * or answer. Tests that make requests start a host first, whose log and answer hook show what was
 * sent; the hint test moves the clock instead.
 */
import { passTime } from '@test/clock'
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { createTopicApi, getTopicHeaderApi, searchTopicApi } from '@/page/content/topic/api/globalTopicApi'
import { delTopTopicFeedApi, getTopicFeedsApi, topTopicFeedApi } from '@/page/content/topic/api/topicFeedApi'
import { TipGuideManager } from '@/page/content/topic/piece/TipGuideManager'
import { getTopicWebcid, isCompanyTopic } from '@/page/record/topic/getTopicWebcid'

const company = { circle_type: '5', eid: '302' }

// An eid of 0 counts as none. Only the first circle decides, so the company in second place gives
// an empty text.
test.each([
  [{}, ''],
  [{ circles: [] }, ''],
  [{ circles: [company] }, '302'],
  [{ circles: [{ circle_type: 5, eid: 0 }] }, ''],
  [{ circles: [{ circle_type: 2, eid: '9001' }, company] }, ''],
])('a topic belongs to the company of its first circle: %j', (topic, webcid) => {
  expect(getTopicWebcid(topic)).toBe(webcid)
  expect(isCompanyTopic(topic)).toBe(webcid !== '')
})

test('a name goes without the blanks around it and its first line break', async () => {
  const { log } = startHost()
  await createTopicApi({ topic_name: '  一\n二\n三 ', topic_desc: ' 四 ' })
  const sent = log.entries.map(({ detail }) => JSON.stringify(detail)).find(text => text?.includes('topic_name'))
  // The name loses its outer blanks and the first of its two line breaks; the description keeps
  // its blanks.
  expect(decodeURIComponent(sent ?? '')).toContain('topic_name=一二\n三&topic_desc= 四 ')
})

test('taps in haste on one post are one request, and a pin taken back stays so', async () => {
  let sent = 0
  startHost({
    answer(path, reply) {
      if (path.includes('update_global_topic_gids')) sent += 1
      return reply
    },
  })
  await Promise.all([topTopicFeedApi(41, 51113, false), topTopicFeedApi(41, 51113, false)])
  expect(sent).toBe(1)
  await delTopTopicFeedApi(41, 51113, false)
  await topTopicFeedApi(41, 51113, false)
  // One for the two joined taps, one for the unpin, one for the new pin: a finished request is not
  // used again.
  expect(sent).toBe(3)
})

test('a hint shows once a day', async () => {
  const manager = new TipGuideManager('test')
  expect(await manager.canGuideThenSave()).toBe(true)
  passTime(86_000_000)
  expect(await manager.canGuideThenSave()).toBe(false)
  // The next start knows it too.
  expect(await new TipGuideManager('test').canGuide()).toBe(false)
  // Together 86,500,000 ms, past the 86,400,000 of a day. The refused ask at 86,000,000 must not
  // have renewed the saved time.
  passTime(500_000)
  expect(await manager.canGuide()).toBe(true)
  manager.clearStorage()
  expect(await new TipGuideManager('test').canGuide()).toBe(true)
})

test('the topic of another company shows its outsiders neither posts nor a place in lists', async () => {
  startHost()
  const { data } = await getTopicHeaderApi({ topic_id: 35 })
  expect(data?.tag_company_circle_view_desc).toBeTruthy()
  // Posts are refused with an error, while the search succeeds with an empty list.
  await expect(getTopicFeedsApi({ topic_id: 35 })).rejects.toMatchObject({ err_code: 403 })
  expect((await searchTopicApi({ keyword: '组织架构' })).data).toEqual([])
})
