/*
 * Times a broadcast that ten mounted pages hear against a bare event with the same content. Both
 * ways end in `hear`, whose shared counter proves afterwards that no message was lost. The
 * bridge's `send_broadcast` is replaced by a direct emit, so a message comes back to the listeners
 * at once.
 */
import { render } from '@testing-library/react'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { expect } from 'vitest'
import { broadcast } from '@/core/events/broadcast'
import { useBroadcastAction } from '@/core/events/useBroadcastAction'
import { rootWrapper } from '@/core/page/rootWrapper'
import { compareTimes, row } from './row'

const runs = 1000
const pages = Array.from({ length: 10 }, (_, index) => String(index))
const post = { fid: 51301, liked: 1, like_cnt: 12 }

let heard = 0
const hear = () => {
  heard += 1
}

function Listener() {
  useBroadcastAction('bench', hear)
  return null
}
const Root = rootWrapper(Listener, 'Listener')

/** Against the same message as text, read once, and a plain call for each page. */
row('a broadcast to ten open pages, ms', async () => {
  render(pages.map(id => <Root key={id} auth_info={{ u: '1001' }} req={{ component: 'Listener' }} react_id={id} />))
  // The host delivers after the current task: that wait is not the app's.
  NativeModules.KeltoNative.send_broadcast = (_name: string, data: string) =>
    DeviceEventEmitter.emit('action.to.webview', { data })
  // The data is text within text, so it is parsed twice, but once for all ten pages.
  DeviceEventEmitter.addListener('bare', ({ data }: { data: string }) => {
    if (JSON.parse(JSON.parse(data).data).fid) pages.forEach(hear)
  })

  const times = await compareTimes(
    () => broadcast(post, { action: 'bench' }),
    () => DeviceEventEmitter.emit('bare', { data: JSON.stringify({ action: 'bench', data: JSON.stringify(post) }) }),
    runs,
  )
  // 2 ways × 1000 runs × 10 pages = 20,000 calls. A page that misses a message, or a run too many,
  // fails here.
  expect(heard).toBe(2 * runs * pages.length)
  return times
})
