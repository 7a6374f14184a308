/*
 * Tests the parts that stand in for a page's content, by the texts and buttons that are on the
 * screen: the failed block, the page with its bar and timing, the loaders that can be left, and
 * the guard around a failing card. Taps are followed to the handler, to the native module or to
 * the host's log.
 */
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { NativeModules, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { BlockLoader } from '@/components/page/BlockLoader'
import { LoadingContext } from '@/components/page/LoadingContext'
import { LoadingContextWithTitleBar } from '@/components/page/LoadingContextWithTitleBar'
import { Page } from '@/components/page/Page'
import { RenderGuard } from '@/components/page/RenderGuard'
import { PagePerfContext } from '@/core/page/PagePerfContext'

const content = <Text>内容</Text>
/**
 * Gives back those of the wanted texts that are on the screen, in the order asked for, so one
 * comparison checks both what is there and what is not.
 */
const texts = (...wanted: string[]) => wanted.filter(text => screen.queryByText(text))

test('a failed block offers to try again, and may be tapped anywhere; without a handler it offers nothing', () => {
  const retry = vi.fn()
  const { rerender } = render(<BlockLoader status="error" loaderErrorTitle="服务开小差了" onErrorClick={retry} />)
  // The title has no handler of its own: the tap rises to the frame around it, which takes the
  // same `onPress` as the button.
  fireEvent.click(screen.getByText('服务开小差了'))
  expect(retry).toHaveBeenCalledOnce()
  fireEvent.click(screen.getByRole('button', { name: '点击重试' }))
  // Two in all, one for each tap: the button's tap must not count again on the frame around it.
  expect(retry).toHaveBeenCalledTimes(2)

  rerender(<BlockLoader status="error" />)
  // Without a handler there is no 点击重试, and the frame's role is "none" too.
  expect(screen.queryByRole('button')).toBeNull()
  rerender(<BlockLoader status="success" />)
  expect(document.body.textContent).toBe('')
})

test('a page shows its bar, and its content when that has come, which is timed once', () => {
  const trackPagePerf = vi.fn()
  const draw = (status: 'loading' | 'success', showTitleBar?: boolean) => (
    <PagePerfContext value={{ trackPagePerf }}>
      <Page pageTitle="标题" loaderStatus={status} showTitleBar={showTitleBar}>
        {content}
      </Page>
    </PagePerfContext>
  )
  const { rerender } = render(draw('loading'))
  expect(texts('标题', '加载中...', '内容')).toEqual(['标题', '加载中...'])
  rerender(draw('success'))
  expect(texts('标题', '加载中...', '内容')).toEqual(['标题', '内容'])
  // Drawn once more on "success", now without the bar: the status has not changed since, so the
  // load is not reported a second time.
  rerender(draw('success', false))
  expect(texts('标题', '内容')).toEqual(['内容'])
  expect(trackPagePerf).toHaveBeenCalledOnce()
})

test('a page that loads can be left, by closing it or as its caller says', async () => {
  // An empty `bypassText` falls back to 跳过, as a missing one does.
  const { react_id } = await openPage(<LoadingContext status="loading" bypassText="" />)
  const close = vi.spyOn(NativeModules.KeltoNative, 'close_self')
  fireEvent.click(screen.getByText('跳过'))
  // Without `bypassClick` the closer closes the page itself, named by the `react_id` of its
  // context.
  expect(close).toHaveBeenCalledWith(react_id)

  const bypass = vi.fn()
  const { rerender } = render(<LoadingContext status="error" bypassText="关闭" bypassClick={bypass} />)
  fireEvent.click(screen.getByText('关闭'))
  expect(bypass).toHaveBeenCalledOnce()
  rerender(<LoadingContext status="error" bypassText="关闭" disableCloser />)
  expect(texts('关闭')).toEqual([])
  // Both mean that the content is here: the children are drawn alone, with neither frame nor
  // closer.
  for (const status of ['', 'success'] as const) {
    rerender(
      <LoadingContext status={status} bypassText="关闭">
        {content}
      </LoadingContext>,
    )
    expect(texts('关闭', '内容')).toEqual(['内容'])
  }
})

test('the bar of a failed page says so, unless the page has a title', () => {
  const { rerender } = render(<LoadingContextWithTitleBar status="error" />)
  expect(screen.getByRole('heading').textContent).toBe('加载失败')
  rerender(<LoadingContextWithTitleBar status="error" title="公司通知" />)
  expect(screen.getByRole('heading').textContent).toBe('公司通知')
})

interface Item {
  broken: boolean
}

function Card({ item }: { item: Item }) {
  // Throws while it is drawn, which is what an error boundary catches; an error in a tap's handler
  // would pass it by.
  if (item.broken) throw new Error('no such field')
  return content
}

function Guarded() {
  const [item, setItem] = useState<Item>({ broken: true })
  // The button stands outside the guard, so it outlives the card's failure and can still change
  // the item.
  return (
    <>
      <Text onPress={() => setItem({ broken: false })}>换一张</Text>
      <RenderGuard name="feed_card" data={item} renderError={() => <Text>看不了</Text>}>
        <Card item={item} />
      </RenderGuard>
    </>
  )
}

test('a card that fails is reported by name with its item; another item is tried anew', async () => {
  // React logs errors that a boundary has caught as well, which would fill the test's output.
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const { host } = await openPage(<Guarded />)
  expect(texts('换一张', '看不了', '内容')).toEqual(['换一张', '看不了'])
  // Polled for, as the report need not be in the log as soon as the page is drawn.
  await expect
    .poll(() => host.log.entries.find(({ title }) => title === 'catch_error')?.detail)
    .toMatchObject({ error_from: 'feed_card', data: { broken: true }, error: { message: 'no such field' } })

  // The new item is another object, so `componentDidUpdate` sees `data` differ and clears the
  // failure, and the card is drawn again. With the same object 看不了 would stay.
  fireEvent.click(screen.getByText('换一张'))
  expect(texts('看不了', '内容')).toEqual(['内容'])
})
