import { test } from 'vitest'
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
