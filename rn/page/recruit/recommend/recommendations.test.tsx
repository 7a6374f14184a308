/*
 * Checks the list of recommended talents at two levels: the store alone, driven by refreshList and
 * setFilter, and the Subscribe page as a recruiter taps through it. Both talk to a started test
 * host, whose `answer` hook gets the path of a request with the prepared reply and may note, delay
 * or replace it. The checks look at the store's rows, the texts on the page, and the requests and
 * records that reached the host.
 */
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { getJobFilterMap } from '@/page/recruit/recommend/recommendFilters'
import { TalentRecommendStore } from '@/page/recruit/recommend/TalentRecommendStore'

const account = 'recruiter'

/**
 * The host stands before the store asks for anything, and the first list of subscription 71001 is
 * loaded on return. A test that counts requests therefore starts at one.
 */
async function openStore(options: object = {}) {
  const host = startHost({ account, ...options })
  const store = new TalentRecommendStore()
  store.open()
  await store.refreshList({ tsid: '71001' })
  return { host, store }
}

test('the same list loads anew only when that is asked for, another one at once', async () => {
  const asked: string[] = []
  const answer = (path: string, reply: unknown) => {
    if (path.includes('talent_subscribe/talents')) asked.push(path)
    return reply
  }
  const { store } = await openStore({ answer })
  expect([store.total, store.recommendList.length]).toEqual([45, 20])
  await store.refreshList({ tsid: '71001' })
  // Still the one request from openStore: the same tsid without forceRefresh asks nothing.
  expect(asked).toHaveLength(1)
  await store.refreshList({ tsid: '71001', forceRefresh: true })
  await store.refreshList({ tsid: '71001', currentListType: 1 })
  // One more for the forced reload and one for the other list type: 1 + 1 + 1 = 3.
  expect(asked).toHaveLength(3)
  expect(store.getCommonPingData('s')).toEqual({
    recommend_list_type: 'talentDynamic',
    recommend_jd_type: 'subscription',
    log_sid: 's',
    tsid: '71001',
  })
})

test('of lists chosen in haste the last one is shown', async () => {
  let isFirst = true
  const answer = (path: string, reply: unknown) => {
    if (!path.includes('talent_subscribe/talents') || !isFirst) return reply
    isFirst = false
    // setTimeout hands its third argument to resolve, so the first reply comes unchanged but 30 ms
    // late. Later ones pass at once.
    return new Promise(resolve => setTimeout(resolve, 30, reply))
  }
  startHost({ account, answer })
  const store = new TalentRecommendStore()
  // Not awaited, so that the second list is chosen while this one is still under way.
  const older = store.refreshList({ tsid: '71001' })
  store.setFilter(getJobFilterMap(['近期有动向']))
  await store.refreshList({ ejid: 'job-61014' })
  const shown = store.recommendList
  // The late reply has to be in before the check, or the overlap would not have been tried at all.
  await older
  await hostRests()
  // toBe asks for the very same array, not just for equal rows.
  expect(store.recommendList).toBe(shown)
  expect(shown.every(({ is_job_hunting_dynamic }) => is_job_hunting_dynamic === 1)).toBe(true)
})

test('a begun chat and a phone state show in the list, a state for somebody else changes nothing', async () => {
  const { host, store } = await openStore()
  // Phone states can arrive after the rows. Without this wait `before` could be undefined, and the
  // last comparison would prove little.
  await vi.waitFor(() => expect(store.recommendList[0]?.virtualPhonebtnStatus).toBeDefined())
  const [first, second] = store.recommendList
  const before = second?.virtualPhonebtnStatus
  const tell = (action: string, data: object) => host.raise('action.to.webview', { action, data })
  tell('new_direct_chat_send_success', { uid: String(first?.uid) })
  tell('update_virtual_phone_call_button_status', {
    uid2: first?.uid,
    vitualInfo: JSON.stringify({ call_state_new: 6 }),
  })
  await vi.waitFor(() => expect(first?.virtualPhonebtnStatus?.call_state_new).toBe(6))
  expect(first).toMatchObject({ contact_btn_type: 2, recent_dc_chat: 1, button_type: 'al_dc' })
  expect(second?.virtualPhonebtnStatus).toBe(before)
})

test('moves end with an offer, which is taken up once', async () => {
  const asked: string[] = []
  const answer = (path: string, reply: unknown) => {
    if (path.includes('submissionCorpApply')) asked.push(path)
    return reply
  }
  const page = await openPage('Subscribe?tsid=71001&currentTabInfo=talentTrend', { account, answer })
  const offer = await page.findByText('申请体验')
  fireEvent.click(offer)
  // The second tap comes before the page is seen to show 已申请, and must not send a second request.
  fireEvent.click(offer)
  await page.findByText('已申请')
  expect(asked).toHaveLength(1)
})

test('where nobody is found, the way to other conditions opens', async () => {
  const page = await openPage('Subscribe?tsid=71004', { account })
  await page.findByText('无匹配人才')
  fireEvent.click(page.getByText('改条件'))
  await expect.poll(() => page.host.pages.front?.target).toContain('bizjobs/talentSubscribe/manage?fr=home_tab3')
  fireEvent.click(page.getByText('人才动态'))
  await page.findByText('无匹配动态')
})

test('a phone is asked for by the version of the workbench', async () => {
  const asked: unknown[] = []
  const answer = (path: string, reply: unknown) => {
    // Takes what follows data_version= up to the next "&". The version 3 from the version_check
    // reply has to turn up here as "3.0".
    if (path.includes('btn_status')) asked.push(/data_version=([^&]*)/.exec(path)?.[1])
    return path.includes('version_check') ? { result: 'ok', code: 0, data: { version: 3 } } : reply
  }
  const page = await openPage('Subscribe?tsid=71001', { account, answer })
  fireEvent.click((await page.findAllByLabelText('打电话'))[0] as Element)
  await expect.poll(() => asked).toEqual(['3.0', '3.0'])
})

test('the records of a card tell which talents are shown', async () => {
  const page = await openPage('Subscribe?tsid=71001&sid=s1', { account })
  await page.findByText('纪嘉木')
  fireEvent.click(page.getByText('人才动态'))
  // Waits until the first list has gone, so that the card tapped next belongs to the moves.
  await vi.waitFor(() => expect(page.queryByText('纪嘉木')).toBeNull())
  fireEvent.click(await page.findByText('顾维桢'))
  const told = () => JSON.stringify(page.host.log.entries.filter(({ title }) => title.includes('jobs_candidate_card')))
  // The pattern depends on order: recommend_list_type has to stand before tsid in the written
  // record.
  await expect.poll(told).toMatch(/"recommend_list_type":"talentDynamic".*"tsid":"71001"/)
})

testDamagedReplies(answer => openPage('Subscribe?tsid=71001', { account, answer }))
