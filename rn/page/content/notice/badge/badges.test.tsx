/*
 * Tests the badge helpers, the dot config, the card and the subscription context against a test
 * host. The helpers are judged by the addresses they open, read from the host's log; the card and
 * the context by what is on the page after taps. One shared `invitation` serves the tests of
 * putting off, of a host without support, and of subscribing.
 */
import { answerHost } from '@test/answerHost'
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { fireEvent, render, renderHook } from '@testing-library/react'
import { Text } from 'react-native'
import { afterEach, expect, test, vi } from 'vitest'
import { clearBadge } from '@/page/content/notice/badge/clearBadge'
import { PushSubscribeProvider, usePushSubscribeContext } from '@/page/content/notice/badge/PushSubscribeProvider'
import { refreshBadge } from '@/page/content/notice/badge/refreshBadge'
import { SubscribeNoticeCard } from '@/page/content/notice/badge/SubscribeNoticeCard'
import { fetchGlobalDotConfig } from '@/page/content/notice/badge/useGlobalDotConfig'

// One test below puts in fake timers and does not take them out; the later waits with `setTimeout`
// would then never end.
afterEach(() => void vi.useRealTimers())

/**
 * Keeps the first two entries of each logged call: the page id, which is '' for the badge helpers,
 * and the address.
 */
const opened = ({ log }: ReturnType<typeof startHost>) =>
  log.entries.filter(({ title }) => title === 'open_schema').map(({ detail }) => (detail as string[]).slice(0, 2))

test('a badge is cleared as of a time, and not without one', () => {
  const host = startHost()
  // The first two calls lack a time or a type and must open nothing; the third has both.
  clearBadge('company_tab', '')
  clearBadge('', 17)
  clearBadge('company_tab', 17)
  expect(opened(host)).toEqual([['', 'vornkelto://clearbadge?badges_type=company_tab&badges_uptime=17']])
})

test.each<[string, string[], string[][]]>([
  ['knows which badge was read', [], []],
  ['cannot say what it knows', ['is_support_schema'], [['', 'vornkelto://refreshbadge']]],
])('a host that %s', async (_name, without, routes) => {
  const host = startHost({ without })
  // Has to come before `refreshBadge`, or its timer would be a real one.
  vi.useFakeTimers()
  const asked = refreshBadge()
  // The delay is 1000, so nothing may be open after 900. Another 1100 make 2000 in all, which is
  // past it.
  await vi.advanceTimersByTimeAsync(900)
  await asked
  expect(opened(host)).toEqual([])
  await vi.advanceTimersByTimeAsync(1100)
  expect(opened(host)).toEqual(routes)
})

// An answer without data and an error both have to end as an empty object, not as a rejection.
test.each<[string, unknown, object]>([
  ['the dots', { result: 'ok', data: { job: 1 } }, { job: 1 }],
  ['nothing', { result: 'ok' }, {}],
  ['a failure', { result: 'error' }, {}],
])('%s', async (_name, reply, dots) => {
  startHost({ answer: () => reply })
  expect(await fetchGlobalDotConfig()).toEqual(dots)
})

test('a double tap subscribes once, and tells on which page', async () => {
  const onSubscribe = vi.fn()
  const page = await openPage(<SubscribeNoticeCard onSubscribe={onSubscribe} />)
  fireEvent.click(page.getByText('去订阅'))
  // Follows at once, so it falls within the button's `pressThrottle` of 1000.
  fireEvent.click(page.getByText('去订阅'))
  expect(onSubscribe.mock.calls).toEqual([[page.react_id]])
})

/**
 * Shows each state of the context: subscribed, offered, or neither.
 */
function Invitation() {
  const { isOffered, isSubscribed, category, subscribe, putOff } = usePushSubscribeContext()
  if (isSubscribed) return <Text>已订阅{category}</Text>
  return isOffered ? <SubscribeNoticeCard text="订阅吧" onSubscribe={subscribe} showClose onClose={putOff} /> : null
}
/**
 * With a `limit` of 2, putting it off twice uses up the offers.
 */
const invitation = (
  <PushSubscribeProvider subscribe_key="circle_updates" cache_key="circle_sub" limit={2}>
    <Invitation />
  </PushSubscribeProvider>
)

test('an invitation that is put off goes, and after the second time no page offers it', async () => {
  const page = await openPage(invitation)
  fireEvent.click(await page.findByLabelText('关闭'))
  expect(page.queryByText('订阅吧')).toBeNull()

  // A new render means a new provider, so the count has to be kept outside of the component.
  const second = render(invitation, { wrapper: inPage() })
  fireEvent.click(await second.findByLabelText('关闭'))
  const third = render(invitation, { wrapper: inPage() })
  // The invitation appears with a delay, so a look without this wait would find nothing even if it
  // were still offered.
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(third.queryByText('订阅吧')).toBeNull()
})

test('a host that takes no subscriptions is not offered one', async () => {
  const page = await openPage(invitation, { without: ['openSubscribeDialog'] })
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(page.queryByText('订阅吧')).toBeNull()
})

test('who takes it is subscribed', async () => {
  const page = await openPage(invitation)
  fireEvent.click(await page.findByText('去订阅'))
  // The tap puts a question to the host, and the subscription hangs on its answer.
  await answerHost(page.host, '订阅')
  // The text is 已订阅 followed by the provider's default category, 订阅消息, as `invitation` passes
  // none.
  expect(await page.findByText('已订阅订阅消息')).toBeTruthy()
})

test('outside of a subscription its state has no meaning', () => {
  expect(() => renderHook(usePushSubscribeContext)).toThrow(
    'usePushSubscribeContext必须在PushSubscribeProvider内部使用',
  )
})
