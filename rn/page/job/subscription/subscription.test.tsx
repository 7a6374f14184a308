/*
 * Checks the subscription from two sides. The first tests call formOf, conditionOf and salaryOf
 * directly, to show that a condition comes through the form unharmed. The others open whole pages
 * against a test server, act by touch or by messages from the host, and look at the text shown or
 * the requests made. Where a test needs another reply or a delay, it passes answer, which gets the
 * path and the normal reply.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { serverPaths } from '@/page/job/serverPaths'
import { conditionOf, formOf, salaryOf } from '@/page/job/subscription/subscriptionCondition'
import { getSubscription, type SubscriptionCondition } from '@/page/job/subscription/subscriptionRequests'

/**
 * Holds the cases that are easy to lose on the way: a position whose name differs from its third
 * level, a company set with several numbers next to one with a negative number, and two cities.
 */
const condition: SubscriptionCondition = {
  position_direction: [
    { major_level: '产品,产品经理,产品经理', name: '产品经理' },
    { major_level: '产品,研究,用户研究员', name: '体验研究负责人' },
  ],
  salary_min: 3000,
  salary_max: 7000,
  work_time: '3,4',
  degree: '0,1',
  headhunter_state: 1,
  active: 4,
  companies: 'BAT (百度，阿里，腾讯),11016,2938,776|一线互联网公司,-1',
  industry_info: [{ code: '0101', desc: '企业服务' }],
  city: '北京|全部,上海|浦东',
}

test('a condition survives its form, and shows what it means', () => {
  const form = formOf(condition)
  expect(conditionOf(form)).toEqual(condition)
  expect(form.salary).toEqual({ text: '3k~7k', range: [3, 7], buttonValue: '3k~7k' })
  expect([form.publisher, form.active, form.work_time, form.degree]).toEqual([
    '非猎头',
    '本月活跃',
    ['1-3年', '3-5年'],
    ['专科', '本科'],
  ])
  // The values for no restriction must come back as they were. A salary of 0 to 0 becomes
  // anySalary in the form and 0 again when sent; 3 and -1 become undefined and are looked up again
  // under 全部.
  const open = { ...condition, salary_min: 0, salary_max: 0, headhunter_state: 3, active: -1, companies: '', city: '' }
  expect(conditionOf(formOf(open))).toEqual(open)
  // What a company is called does not break the text.
  const companies = [{ label: 'Pine | Oak, Co', value: '17' }]
  // A comma or bar in a label would read as a separator, so both are stored in their full-width
  // forms and the label comes back with those.
  expect(formOf(conditionOf({ ...form, companies })).companies).toEqual([{ label: 'Pine ｜ Oak， Co', value: '17' }])
  // Names that were stored with a comma of their own.
  expect(formOf({ companies: 'Pine, Oak & Co,17' }).companies).toEqual([{ label: 'Pine, Oak & Co', value: '17' }])
  // Some companies are called by a number.
  expect(formOf({ companies: '360,17' }).companies).toEqual([{ label: '360', value: '17' }])
})

// Covers both open ends, the full range, and a range with no button of its own, which has a text
// but an empty buttonValue.
test.each([
  [[1, 3], '3K以下', '3k以下'],
  [[1, 260], '全部', '全部'],
  [[260, 260], '260K以上', '260k以上'],
  [[4, 9], '4K~9K', ''],
] as const)('the salary %j is %s, on the button "%s"', (range, text, buttonValue) => {
  expect(salaryOf(range)).toEqual({ range, text, buttonValue })
})

test('a first subscription begins with the preference; changed and saved, it brings jobs', async () => {
  const page = await openPage('SubscribeTrack', { account: 'paying' })
  fireEvent.click(await page.findByText('去订阅'))
  const form = await page.openTop()
  fireEvent.click(await form.findByText('硕士'))
  fireEvent.click(form.getByText('15k~30k'))
  fireEvent.click(form.getByText('订阅'))
  await form.findByText('订阅成功')
  fireEvent.click(form.getByText('查看职位'))
  await page.findAllByText('感兴趣')

  fireEvent.click(page.getByLabelText('修改订阅条件'))
  const again = await page.openTop()
  // Rows that allow several choices are checkboxes and single-choice rows are radios, so this
  // finds 硕士 alone, and the salary is asked for as a radio below.
  const chosen = await again.findAllByRole('checkbox', { checked: true })
  expect(chosen.map(({ textContent }) => textContent)).toEqual(['硕士'])
  again.getByRole('radio', { name: '15k~30k', checked: true })
})

test('a condition that is being saved takes no change: it shows what is sent', async () => {
  // Replaced when the save request comes in. Until it is called the request hangs, which keeps the
  // form in its sending state for the checks between.
  let answerSave = () => {}
  const form = await openPage('SubscriptionConditionPage', {
    answer: (path, reply) =>
      path.includes(serverPaths.saveSubscription) ? new Promise(resolve => (answerSave = () => resolve(reply))) : reply,
  })
  const before = (await form.findAllByRole('radio', { checked: true })).map(({ textContent }) => textContent)
  fireEvent.click(form.getByText('保存'))
  // Any radio that is not chosen would do; the salary row comes first among them.
  const [salary] = form.getAllByRole('radio', { checked: false })
  fireEvent.click(salary as HTMLElement)
  expect(form.getAllByRole('radio', { checked: true }).map(({ textContent }) => textContent)).toEqual(before)
  answerSave()
})

test('who is no subscriber any more begins anew too', async () => {
  const page = await openPage('SubscriptionConditionPage', {
    // Only the state is changed; the stored condition is still delivered. This shows that the page
    // does not go by the condition alone.
    answer: (path, reply) => (path.includes('banner_state') ? { result: 'ok', data: { sub_state: 0 } } : reply),
  })
  await page.findByText('订阅')
  // This position belongs to the stored condition, so its absence shows that the form was filled
  // from the preference.
  expect(page.queryByText('体验研究负责人')).toBeNull()
})

test('a pushed job with a resume stands in its own tab, and only the first one says where to follow it', async () => {
  const page = await openPage('SubscribeTrack')
  // Answers the first job still open and waits until one more is marked. The count is read anew on
  // each call, so two calls in a row mark two different jobs.
  const send = async () => {
    const count = page.queryAllByText('已表达').length
    fireEvent.click((await page.findAllByText('感兴趣'))[0] as Element)
    await expect.poll(() => page.getAllByText('已表达')).toHaveLength(count + 1)
  }
  await send()
  await send()
  expect(page.getAllByText(/查看投递进度/)).toHaveLength(1)
  // The two jobs now stand in the first tab and in this one, hence 4 marks.
  fireEvent.click(page.getByText('已投递职位'))
  // Hidden tabs keep what they hold.
  await expect.poll(() => page.getAllByText('已表达')).toHaveLength(4)
})

test('a pull loads the tab in front anew', async () => {
  // Gathers the type of each list request in order.
  const asked: string[] = []
  const page = await openPage('SubscribeTrack', {
    answer: (path, reply) => {
      if (path.includes('job_list')) asked.push(String(new URLSearchParams(path).get('type')))
      return reply
    },
  })
  await page.findAllByText('感兴趣')
  fireEvent.click(page.getByText('已投递职位'))
  const list = await page.findByText('还没有投递过推送的职位')
  fireEvent.touchStart(list, { touches: [{ clientY: 100 }] })
  fireEvent.touchMove(list, { touches: [{ clientY: 400 }] })
  fireEvent.touchEnd(list)
  // The first tab loads once, the tab of type 3 loads when it is opened and again after the pull.
  // A second '1' would mean that the hidden tab was reloaded too.
  await expect.poll(() => asked).toEqual(['1', '3', '3'])
  await page.findByText('还没有投递过推送的职位')
})

test('positions and industries come from pages of their own; one is never there twice', async () => {
  const page = await openPage('SubscriptionConditionPage')
  await page.findByText('体验研究负责人')
  // Plays the part of the chooser pages, whose answers reach the form as host messages.
  const choose = (action: string, data: object) => page.host.raise('action.to.webview', { action, data })
  const position_type = { 0: '产品', 1: '产品经理', 2: '增长产品' }
  choose('broadcast_position_type', { position_type, searchState: { isSeach: true, lv3_name: '产品经理' } })
  // The same name again, this time without a search, must be ignored. With 平台产品 added next, two
  // new positions are left.
  choose('broadcast_position_type', { position_type })
  choose('broadcast_position_type', { position_type: { ...position_type, 2: '平台产品' } })
  choose('broadcast_position_industry', { industry_list: [{ code: '0301', name: '游戏', parent_name: '文娱' }] })
  await page.findByText('文娱')
  expect(page.getAllByText(/^(增长|平台)产品$/)).toHaveLength(2)
  expect(page.queryByText('金融业')).toBeNull()
})

test('a position that was found by another name, taken away and then chosen itself, is sent as itself', async () => {
  const page = await openPage('SubscriptionConditionPage')
  await page.findByText('体验研究负责人')
  const choose = (searchState?: object) => {
    const data = { position_type: { 0: '产品', 1: '产品经理', 2: '增长产品' }, searchState }
    page.host.raise('action.to.webview', { action: 'broadcast_position_type', data })
  }
  choose({ isSeach: true, lv3_name: '产品经理' })
  // Taking the tag away must also drop its entry in searchMap. If 产品经理 stayed there, the position
  // chosen next without a search would be sent under that class.
  fireEvent.click(await page.findByLabelText('删除增长产品'))
  choose()
  await page.findByText('增长产品')
  fireEvent.click(page.getByText('保存'))
  // Reads the condition back from the test server, polling because the save is still under way
  // after the click.
  await expect
    .poll(async () => (await getSubscription())?.position_direction?.at(-1))
    .toEqual({ major_level: '产品,产品经理,增长产品', name: '增长产品' })
})

testDamagedReplies('job_list', answer => openPage('SubscribeTrack', { answer }))
testDamagedReplies('job_sub/condition', answer => openPage('SubscriptionConditionPage', { answer }))
