/*
 * Checks what the notices do with missing input and with taps. The first table renders an element
 * and compares its whole text, so a stray label or default text fails it as well as a missing one.
 * The second taps a label and expects the caller's function to run.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import type { ReactElement } from 'react'
import { expect, test, vi } from 'vitest'
import { EmptyDataView } from '@/components/empty/EmptyDataView'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { EmptyRefreshTips } from '@/components/empty/EmptyRefreshTips'
import { EmptyTitleTip } from '@/components/empty/EmptyTitleTip'
import { NoNetworkView } from '@/components/empty/NoNetworkView'
import { RequestErrorView } from '@/components/empty/RequestErrorView'

// For example, `btnText` without `btnClick` must leave just the title: "空" and not "空去看看".
test.each<[string, ReactElement, string]>([
  ['without its text, the picture alone', <EmptyDataView key="" show_text={false} />, ''],
  ['an empty tip is the usual one', <EmptyRefreshTips key="" emptyTips="" />, '暂无数据，请尝试刷新~'],
  ['a button that does nothing is none', <EmptyPageView key="" title="空" btnText="去看看" />, '空'],
  ['a missing tip has no pill', <EmptyTitleTip key="" title="空" tip="" />, '空'],
])('%s', (_, element, text) => {
  const { container } = render(element)
  expect(container.textContent).toBe(text)
})

// The elements are built from `press`, so that each row gets a spy of its own and no calls carry
// over from the row before.
test.each<[string, (press: () => void) => ReactElement]>([
  ['去看看', press => <EmptyPageView btnText="去看看" btnClick={press} />],
  ['点击刷新', press => <NoNetworkView loadData={press} />],
  ['点击重试', press => <RequestErrorView onPress={press} />],
  ['点击重试', press => <RequestErrorView isV6Style onPress={press} />],
])('a tap on "%s" goes to the caller', (label, element) => {
  const press = vi.fn()
  render(element(press))
  fireEvent.click(screen.getByText(label))
  expect(press).toHaveBeenCalledOnce()
})
