/*
 * Renders the element that getNetworkListFooterView returns and compares its whole text, so the
 * order of the words and the blanks around them count too. One mock of loadData serves the footer
 * tests, and the retry test clears it before it counts calls. The last test runs the hook against
 * a host that fails.
 */
import { inPage } from '@test/inPage'
import { startHost } from '@test/startHost'
import { fireEvent, render, renderHook, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { getNetworkListFooterView } from '@/page/network/list/networkListFooter'
import { useNewJoinList } from '@/page/network/list/useNewJoinList'

const loadData = vi.fn()
const options = { auth_info: { version: '6.7.24' }, loadData }
const two = { emptyText: '没有同事', emptyTipsTwo: '邀请他们' }

// The first four cases give null: 0 and 5 have no drawing, and the next two lack loadData or
// auth_info. The blanks around 邀请他们 come from the second tip's own template, and false as a
// component falls back to that tip.
test.each([
  [{ footType: 0 }, ''],
  [{ footType: 5 }, ''],
  [{ footType: 1, loadData: undefined }, ''],
  [{ footType: 4, auth_info: undefined }, ''],
  [{ footType: 1 }, '加载中'],
  [{ footType: 2, noMoreText: '没有了' }, '没有了'],
  [{ footType: 4, ...two }, '没有同事 邀请他们 '],
  [{ footType: 4, ...two, emptyLineTwoComponent: <Text>去邀请</Text> }, '没有同事去邀请'],
  [{ footType: 4, ...two, emptyLineTwoComponent: false }, '没有同事 邀请他们 '],
])('the end of a list, case %#', (fields, words) => {
  const { container } = render(getNetworkListFooterView({ ...options, ...fields }))
  expect(container.textContent).toBe(words)
})

// Each version must offer the same words to press, whichever branch of the failed view draws them.
test.each(['5.0.0', '6.7.24'])('a list that failed is asked for again, in app %s', version => {
  loadData.mockClear()
  render(getNetworkListFooterView({ footType: 3, auth_info: { version }, loadData }))
  fireEvent.click(screen.getByText('点击刷新'))
  expect(loadData).toHaveBeenCalledOnce()
})

test.each([
  ['服务开小差了', '服务开小差了点击刷新'],
  [undefined, '喏～没网了请检查网络状态后刷新重试点击刷新'],
  ['网络连接失败，请检查网络', '喏～没网了请检查网络状态后刷新重试点击刷新'],
])('a list that failed with %s says: %s', (errorText, words) => {
  const { container } = render(getNetworkListFooterView({ ...options, footType: 3, errorText }))
  expect(container.textContent).toBe(words)
})

test('who waits for the new people goes on when they do not come', async () => {
  startHost({ mood: 'failing' })
  const { result } = renderHook(() => useNewJoinList(), { wrapper: inPage() })
  await vi.waitFor(() => expect(result.current).toEqual({ data: undefined, init: true }))
})
