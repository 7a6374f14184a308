/*
 * Draws small components that listen through the hooks, raises native events and reads the outcome
 * from the screen, from spies or from the host's log of toasts. The tests cover what listening
 * costs with many rows, which drawing's handler is called, whether subscriptions end with the
 * page, and whether a malformed payload keeps later messages from being heard. `Row` shows its
 * state as text, while `ByAction` reports to a spy which drawing its handler belongs to.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { act, cleanup, fireEvent, screen } from '@testing-library/react'
import fc from 'fast-check'
import { useState } from 'react'
import { DeviceEventEmitter, Text } from 'react-native'
import { expect, test, vi } from 'vitest'
import { actionToWebview } from '@/core/events/actionToWebview'
import { addBroadcastListener } from '@/core/events/addBroadcastListener'
import { BroadcastManager } from '@/core/events/BroadcastManager'
import { addCallback, setupGlobalEmitter } from '@/core/events/globalEmitter'
import { addPushRedirectListener, addTopTabListener } from '@/core/events/hostListeners'
import { isRemoveListener, resetListener, setStartListenerCount } from '@/core/events/listenerCount'
import { isFromPageToPage } from '@/core/events/pageSwitch'
import { useBroadcastAction } from '@/core/events/useBroadcastAction'
import { useDirectChatSendStatus } from '@/core/events/useDirectChatSendStatus'
import { useWebViewBroadListener } from '@/core/events/useWebViewBroadListener'
import { hostGlobals } from '@/core/host/hostGlobals'

/**
 * The fields of `message` come last, so an `action` given there replaces `changed`.
 */
const raise = (message: object) =>
  DeviceEventEmitter.emit('action.to.webview', { data: JSON.stringify({ action: 'changed', ...message }) })

function Row({ id, sent }: { id: number; sent?: string }) {
  const [heard, setHeard] = useState(0)
  // `heard` is the value from the drawing that made this handler. Were an old handler called
  // again, the count would stay at 1 after a second message.
  useBroadcastAction<{ id: number }>('changed', ({ data }) => data?.id === id && setHeard(heard + 1))
  const { dc_send_status } = useDirectChatSendStatus({ u2: id, is_send_direct_chat: sent })
  return <Text>{`${id}: ${heard}${dc_send_status ? ' written to' : ''}`}</Text>
}

test('200 listening rows share one native subscription and one reading of each message', async () => {
  const subscribe = vi.spyOn(DeviceEventEmitter, 'addListener')
  await openPage([...Array(200).keys()].map(id => <Row key={id} id={id} />))
  // None where an earlier test's listeners still hold it.
  expect(subscribe.mock.calls.filter(([name]) => name === 'action.to.webview').length).toBeLessThanOrEqual(1)

  const read = vi.spyOn(JSON, 'parse')
  expect(await countRenders(() => raise({ data: { id: 7 } }))).toMatchObject({ Row: 1 })
  // `data` is a record within the message, so the outer text is the one thing to parse, however
  // many rows listen.
  expect(read).toHaveBeenCalledOnce()

  // The handler of the latest drawing hears the next one.
  await countRenders(() => raise({ data: '{"id":7}' }))
  screen.getByText('7: 2')
})

test('a closed page leaves no native listener behind, and one that does is named', async () => {
  vi.spyOn(DeviceEventEmitter, 'addListener')
  resetListener()
  // The baseline has to be taken before the page opens, since the later check compares the count
  // with it.
  setStartListenerCount()
  const { host } = await openPage([<Row key={1} id={1} />, <Row key={2} id={2} />])
  const toasts = () => host.log.entries.filter(({ title }) => title === 'toast').map(({ note }) => note)
  cleanup()
  isRemoveListener()
  expect(toasts()).toEqual([])

  // Two native subscriptions stay open: the direct one and the one behind the global emitter.
  const forgotten = [addBroadcastListener(() => {}), setupGlobalEmitter()]
  isRemoveListener()
  expect(toasts()).toEqual(['2 listeners is not removed!'])

  hostGlobals.__KT_AAT__ = true
  isRemoveListener()
  // The flag goes before the last check, so that one is silent because the listeners are gone and
  // not because of the flag.
  delete hostGlobals.__KT_AAT__
  for (const listener of forgotten) listener.remove()
  isRemoveListener()
  expect(toasts()).toHaveLength(1)
})

test('a person counts as written to from the start, or once the message to him has gone out', async () => {
  await openPage([<Row key={1} id={1} sent="1" />, <Row key={2} id={2} sent="0" />, <Row key={3} id={3} />])
  screen.getByText('1: 0 written to')

  // Senders name the person by number or by text.
  await act(async () => raise({ action: 'new_direct_chat_send_success', data: { uid: '3' } }))
  screen.getByText('3: 0 written to')
  screen.getByText('2: 0')
})

function ByAction({ hear }: { hear: (name: string, message: object) => void }) {
  const [name, setName] = useState('first')
  useWebViewBroadListener({ changed: message => hear(name, message) })
  return <Text onPress={() => setName('second')}>{name}</Text>
}

test('the handlers of the first drawing hear messages as they were sent', async () => {
  const hear = vi.fn()
  await openPage(<ByAction hear={hear} />)
  // The component is drawn anew before the messages come, yet the handler of the first drawing
  // answers, unlike with `useBroadcastAction`.
  fireEvent.click(screen.getByText('first'))
  screen.getByText('second')

  raise({ data: '{"id":1}' })
  raise({ data: 'some text' })
  raise({ action: 'other' })
  // Plain objects inherit a `toString`, so a bare lookup of the handler by action would find one
  // here.
  raise({ action: 'toString' })
  expect(hear.mock.calls).toEqual([
    ['first', { action: 'changed', data: '{"id":1}' }],
    ['first', { action: 'changed', data: 'some text' }],
  ])
})

test('no payload stops the listeners: what comes after it is heard', async () => {
  const hear = vi.fn()
  const handlers = { react_id: '1', onHostPause: hear, onClickTopTab: hear, handlePlayOrPause: hear }
  await openPage([<ByAction key="all" hear={hear} />, <Row key="row" id={1} />])
  const listeners = [
    setupGlobalEmitter(),
    addCallback('t', hear, 'changed'),
    BroadcastManager.addListener(hear),
    BroadcastManager.addListener(data => isFromPageToPage(data, 'a', { type: 'rn', page: 'b' })),
    BroadcastManager.addListener(hear, 'push.redirect'),
    BroadcastManager.addLifeCycleListener(handlers),
    addBroadcastListener(
      event => actionToWebview({ event, context: handlers, ...handlers }),
      'action.to.rn.lifecircle',
    ),
    addTopTabListener(handlers),
    addPushRedirectListener(hear),
  ]
  const names = ['action.to.webview', 'action.to.rn.lifecircle', 'top.tab.click', 'push.redirect']
  const valid = { data: JSON.stringify({ action: 'changed', data: { tag: 't' } }) }

  // Turning the last of these into text throws, because its `toString` is not a function.
  const odd = fc.oneof(fc.string(), fc.jsonValue(), fc.constant({ toString: 1 }))
  const asSent = (fields: Record<string, fc.Arbitrary<unknown>>) => {
    const record = fc.record(fields, { requiredKeys: [] })
    return fc.oneof(odd, record, record.map(JSON.stringify as (record: object) => string))
  }
  const data = asSent({
    tag: fc.constantFrom('t', 'onHostPause'),
    react_id: odd,
    uid: odd,
    from_page: odd,
    schema: odd,
  })
  const actions = ['changed', 'broadcast_to_content', 'new_direct_chat_send_success', '__proto__', 'valueOf']
  const payloads = asSent({ action: fc.constantFrom(...actions), data, react_id: odd, schema: odd })
  fc.assert(
    fc.property(fc.constantFrom(...names), fc.option(fc.record({ data: payloads })), (name, event) => {
      // `fc.option` yields null at times; the event is then raised with no argument.
      act(() => DeviceEventEmitter.emit(name, event ?? undefined))
      // Forgets what the generated message itself set off, so that the valid one is counted alone.
      hear.mockClear()
      DeviceEventEmitter.emit('action.to.webview', valid)
      // Three listeners pass the valid message to `hear`: `ByAction`, the callback for the tag `t`
      // and the first `BroadcastManager` listener. Fewer calls would mean that the payload before
      // it had stopped one of them.
      expect(hear).toHaveBeenCalledTimes(3)
    }),
    { numRuns: 1000 },
  )
  for (const listener of listeners) listener.remove()
})
