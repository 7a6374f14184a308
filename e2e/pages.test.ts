import { expect, test } from 'vitest'
import { openPhone, scroll } from './openApp'
import { front, openChecks, press } from './openChecks'

test('pages keep their own state, and hear each other while they are covered', async () => {
  const phone = await openChecks()
  await press(phone, '计数加一')
  await press(phone, '按记录打开')
  await front(phone).getByText('页面 2 ').waitFor()
  await front(phone).getByText('收到的字段：你好').waitFor()
  await front(phone).getByText('计数 0 ').waitFor()

  await press(phone, '发广播')
  await press(phone, '返回上一页')
  await front(phone).getByText('页面 1 · running · 第 2 次露面').waitFor()
  await front(phone).getByText('计数 1 · 听到广播 1 条').waitFor()
})

test('a workflow goes from step to step, and tells its page once how it ended', async () => {
  const phone = await openChecks()
  await press(phone, '开始两步流程')
  await front(phone).getByText('第一步').waitFor()
  await press(phone, '完成')
  await front(phone).getByText('第二步').waitFor()
  await press(phone, '跳过')
  await front(phone).getByText('success', { exact: true }).waitFor()
})

test('a tab of the home is as it was left, and nothing lies over it', async () => {
  const phone = await openPhone('MainFeedListV7')
  const like = phone.getByLabel('点赞').nth(1)
  await like.waitFor()
  await phone.mouse.move(180, 400)
  await scroll(phone, 0, 300)
  const place = await like.boundingBox()

  await phone.getByRole('button', { name: '消息' }).click()
  await phone.getByRole('heading', { name: '消息' }).waitFor()
  await like.waitFor({ state: 'hidden' })
  await phone.getByRole('button', { name: '首页' }).click()
  await like.click({ trial: true })
  expect(await like.boundingBox()).toEqual(place)
})

test('a touch beside a small button reaches it', async () => {
  const phone = await openPhone('FeedDetailPage?id=51301')
  const name = phone.getByRole('button', { name: /^评论身份/ })
  const { x = 0, y = 0 } = (await name.boundingBox()) ?? {}
  await phone.mouse.click(x - 3, y + 8)
  await phone.getByText('选择评论身份').waitFor()
})
