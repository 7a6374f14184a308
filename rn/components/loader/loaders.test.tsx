/*
 * Checks what the loaders draw for each status, that a tap on a failure retries once, and that a
 * spinner rests while its page is covered. The first two tests run over tables; the last puts a
 * counter in the place of `Animated.loop`.
 */
import { openPage } from '@test/openPage'
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import type { ReactElement } from 'react'
import { Animated, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { FooterLoader } from '@/components/loader/FooterLoader'
import { LoadingIcon } from '@/components/loader/LoadingIcon'
import { LoadingStatusView } from '@/components/loader/LoadingStatusView'
import { RemainFooter } from '@/components/loader/RemainFooter'
import { Spin } from '@/components/loader/Spin'
import { StatusLoader } from '@/components/loader/StatusLoader'

// Null means that nothing at all is drawn, while an empty text means an element without words, as
// for the footer that keeps its place. In the last row `remain` 0 wins over a status of loading.
test.each<[string, ReactElement, string | null]>([
  ['a footer with more to come', <FooterLoader key="" status="loading" />, '正在加载...'],
  ['a footer at the end', <FooterLoader key="" status="empty" />, '- 我是有底线的 -'],
  ['a footer with an element', <FooterLoader key="" status="empty" footerText={<Text>圈子</Text>} />, '圈子'],
  ['a footer that keeps its place', <FooterLoader key="" status="fetching" />, ''],
  ['a footer at rest', <FooterLoader key="" status="success" />, null],
  ['a spinner that has stopped', <Spin key="" spinning={false} />, null],
  ['a status at rest', <StatusLoader key="" status="idle" />, null],
  ['a page that is here', <LoadingStatusView key="" status="finished" />, null],
  ['a page that is fetched', <LoadingStatusView key="" status="fetching" />, '加载中...'],
  ['a list whose server has no more', <RemainFooter key="" remain={0} loadMoreStatus="loading" />, '- 没有更多了 -'],
])('%s', (_, element, text) => {
  const { container } = render(element)
  if (text === null) expect(container.firstChild).toBeNull()
  else expect(container.textContent).toBe(text)
})

// The text is what gets tapped. `LoadingStatusView` comes twice: with an empty `errorText` the tap
// goes to 加载失败, otherwise to 点击重试.
test.each<[string, (retry: () => void) => ReactElement]>([
  ['加载失败，点击重试', retry => <FooterLoader status="error" onErrorClick={retry} />],
  ['加载失败，点击重试', retry => <StatusLoader status="error" clickError={retry} />],
  ['加载失败', retry => <LoadingStatusView status="error" errorText="" errorClick={retry} />],
  ['点击重试', retry => <LoadingStatusView status="error" errorClick={retry} />],
])('a tap on "%s" tries again, once', (text, element) => {
  const retry = vi.fn()
  render(element(retry))
  fireEvent.click(screen.getByText(text))
  // Once, so a tap handled both by the text and by an element around it would fail here.
  expect(retry).toHaveBeenCalledOnce()
})

test('a spinner turns only while its page is in front', async () => {
  // Loops started and not yet stopped: a second start without a stop between would give 2.
  let running = 0
  const loop = { start: () => void running++, stop: () => void running--, reset() {} }
  vi.spyOn(Animated, 'loop').mockReturnValue(loop)

  const { host } = await openPage(<LoadingIcon />)
  expect(running).toBe(1)
  // Another page now covers the first, whose loop must have been stopped, from 1 back to 0.
  await act(async () => host.open('Other'))
  expect(running).toBe(0)
  await act(async () => host.pages.close())
  expect(running).toBe(1)
  // Unmounting has to stop the loop as well, though the page stays in front.
  cleanup()
  expect(running).toBe(0)
})
