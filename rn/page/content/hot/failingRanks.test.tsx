/*
 * Lets the requests of four ranking tabs fail, then succeed, and checks that the error gives way
 * to the content after a tap on retry.
 */
import { openPage } from '@test/openPage'
import { tallScreen } from '@test/tallScreen'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'

test.each([
  ['ai_tool_rank', '往期热议'],
  ['creator_rank_list', '贺知遥'],
  ['company_ranking', '综合'],
  ['zal_company', '最具成长'],
])('%s without a network tells why, and loads when it is asked again', async (tab, content) => {
  tallScreen()
  // Read anew for each answer, so setting it to false ends the outage for the page that is already
  // open.
  let isLost = true
  const page = await openPage(`HotPostsListV7?display=page&tab_id=${tab}`, {
    answer: (path, reply) =>
      isLost && /hot_rank\/(ai|creators|compan)|23q4zal/.test(path)
        ? { result: 'error', error_msg: '加载失败' }
        : reply,
  })
  await page.findByText('加载失败')
  expect(page.queryByText(content)).toBeNull()
  isLost = false
  fireEvent.click(page.getByText('点击重试'))
  await page.findByText(content)
  expect(page.queryByText('加载失败')).toBeNull()
})
