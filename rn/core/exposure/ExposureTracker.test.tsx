/*
 * Opens pages on a test host, draws trackers, sensors and ping views in them, and checks what
 * lands in the host's log. A test taps the content or leaves the page and comes back, then reads
 * the log through `records`, which flattens the entries into plain fields in the order they were
 * sent. The tap cases share one mock, `press`, so it has to be reset before each page is opened.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { act, fireEvent, screen } from '@testing-library/react'
import { type ReactNode, useState } from 'react'
import { Text, TouchableOpacity, View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { ExposureTracker, type ExposureTrackerProps } from '@/core/exposure/ExposureTracker'
import { InViewSensor } from '@/core/exposure/InViewSensor'
import { ShowPingView } from '@/core/exposure/ShowPingView'
import { TrackScope } from '@/core/exposure/TrackScope'
import { linkPathFrom, pageTrackOf } from '@/core/page/PageTrack'
import { kel_get } from '@/core/request/kel_get'

type Host = Awaited<ReturnType<typeof openPage>>['host']
type Fields = Record<string, unknown>

/**
 * The detail is spread after the title, so a `name` inside the detail would replace the event's
 * name.
 */
const records = ({ log }: Host) =>
  log.entries
    .filter(({ kind }) => kind === 'track')
    .map(({ title, detail }): Fields => ({ name: title, ...(detail as Fields) }))

/** Opens another page above, and comes back. */
async function leaveAndReturn(host: Host) {
  // Each move gets an `act` of its own: React has to finish with the leaving before the page comes
  // back, or the two could fall together and no return would be noticed.
  for (const move of [() => host.open('Other'), () => host.pages.close()]) await act(async () => move())
}

test('a record says what it is, and by which pages the member came', async () => {
  const { host, react_id } = await openPage(
    <ExposureTracker event="top.tabs" extra={{ tab: 1, ts: 'own' }}>
      <Text onPress={() => {}}>卡片</Text>
    </ExposureTracker>,
  )
  // Seven earlier pages, two more than a record carries. The second has neither ping nor event,
  // which shows that absent fields are left out instead of being sent empty.
  const way = Array.from({ length: 7 }, (_, index) => ({
    react_id: `page-${index + 1}`,
    component: 'Before',
    ...(index !== 1 && { ping_id: `ping-${index + 1}`, event_name: 'event' }),
  }))
  // Changed in place, and only once the page is open: the show record has been sent by then and
  // names no page but its own, while the click finds the whole way.
  Object.assign(pageTrackOf(react_id) ?? {}, { linkPath: way })
  await kel_get('feed/v6/home_feeds')
  fireEvent.click(screen.getByText('卡片'))

  const [show, , click] = records(host)
  // `ts` is expected to be a number although `extra` gives "own": the record's own time wins over
  // the caller's field.
  const common = { tab: 1, ts: expect.any(Number), release: '', link_0_react_id: react_id, link_0_component: 'Test' }
  expect(show).toEqual({
    name: 'test.top.tabs.show',
    ...common,
    link_0_ping_id: expect.any(String),
    link_0_event_name: 'test.top.tabs.show',
  })
  expect(click).toMatchObject({
    name: 'test.top.tabs.click',
    ...common,
    track_request_start: expect.any(Number),
    track_request_end: expect.any(Number),
    track_layout_end: expect.any(Number),
  })
  expect(click?.link_0_ping_id).not.toBe(show?.link_0_ping_id)
  // Entry 0 of the way becomes `link_1_react_id: 'page-1'` and so on up to `link_5_`. With four
  // fields for each entry but the second, which has two, that makes 18 pairs, compared in order.
  expect(Object.entries(click ?? {}).filter(([name]) => /^link_[1-9]/.test(name))).toEqual(
    way
      .slice(0, 5)
      .flatMap((entry, index) => Object.entries(entry).map(([name, value]) => [`link_${index + 1}_${name}`, value])),
  )
  // The cut to five is made in the record alone: the path handed on keeps all seven pages, behind
  // this one with its latest ping.
  expect(linkPathFrom(react_id)).toEqual([
    { react_id, component: 'Test', ping_id: click?.link_0_ping_id, event_name: 'test.top.tabs.click' },
    ...way,
  ])
})

const pingLink = 'vornkelto://pingv2?event=server_event&tab=0&from=server'

// Each row holds a title, the props and the records expected, in order. An `action` from `extra`
// loses to the tracker's own, yet `from` in `extra` wins over the one in the link, whose values
// stay text: `tab` is '0'.
test.each<[string, ExposureTrackerProps, Fields[]]>([
  [
    'a plain name',
    { eventName: 'card', actionType: 'number', extra: { action: 'own' } },
    [{ name: 'card', action: 0 }],
  ],
  [
    'a link of the server',
    { event: pingLink, extra: { from: 'own' } },
    [{ name: 'server_event', tab: '0', from: 'own', action: 'show' }],
  ],
  ['an object', { object: 'item' }, [{ name: 'search.list.item.show', link_0_component: 'Search' }]],
  [
    'two events',
    { event: 'card', object: 'item' },
    [
      { name: 'card', action: 'show' },
      { name: 'search.list.item.show', action: 'show' },
    ],
  ],
  ['a name with its action open', { event: 'card_$action' }, [{ name: 'card_show' }]],
  [
    'fields made from those of the scope',
    { event: 'card', extra: ({ query_word, sid }) => ({ word: query_word, sid }) },
    [{ word: '产品', sid: 2 }],
  ],
  ['its own fields alone', { event: 'card', extra: { a: 1 } }, [{ a: 1 }]],
  ['nothing to say', {}, []],
  ['no exposure', { event: 'card', exposure: false }, []],
])('shown with %s', async (_, props, shown) => {
  // The inner scope adds to the outer one: page "search" and module "list" both go into
  // `search.list.item.show`, and `sid` 2 from the request replaces 1.
  const { host } = await openPage(
    <TrackScope page="search" extra={{ query_word: '产品', sid: 1 }}>
      <TrackScope module="list" requestInfo={{ sid: 2 }}>
        <ExposureTracker {...props}>
          <Text>卡片</Text>
        </ExposureTracker>
      </TrackScope>
    </TrackScope>,
  )
  expect(records(host)).toHaveLength(shown.length)
  expect(records(host)).toMatchObject(shown)
  // Fields of a scope reach a record only through a function that picks them, here under the new
  // name `word`.
  expect(JSON.stringify(records(host))).not.toContain('query_word')
})

test('a custom sender gets the fields, and nothing else is sent', async () => {
  const onPingShow = vi.fn()
  const { host, react_id } = await openPage(
    <ExposureTracker event="card" extra={{ a: 1 }} onPingShow={onPingShow}>
      <Text onPress={() => {}}>卡片</Text>
    </ExposureTracker>,
  )
  fireEvent.click(screen.getByText('卡片'))
  // The whole call list is compared, so the tap before it must not have called the sender again.
  expect(onPingShow.mock.calls).toEqual([[expect.objectContaining({ a: 1, link_0_event_name: '*custom_event' })]])
  expect(pageTrackOf(react_id)).toMatchObject({ event_name: '*custom_event' })
  expect(records(host)).toEqual([])
})

const press = vi.fn()
/**
 * Keeps the touchable inside a component, where the tracker can't find it by looking at its direct
 * child.
 */
const Card = () => (
  <View>
    <KTTouchableOpacity onPress={press}>
      <Text>点我</Text>
    </KTTouchableOpacity>
  </View>
)

test.each<[string, ExposureTrackerProps, ReactNode, string[]]>([
  [
    'a touchable',
    {},
    <Text key="" onPress={press}>
      点我
    </Text>,
    ['click'],
  ],
  [
    'a touchable of the kit',
    {},
    <KTTouchableOpacity key="" onPress={press}>
      <Text>点我</Text>
    </KTTouchableOpacity>,
    ['click'],
  ],
  ['a touchable further below', {}, <Card key="" />, ['click']],
  [
    'a touchable without a press of its own',
    { onPress: press },
    <TouchableOpacity key="">
      <Text>点我</Text>
    </TouchableOpacity>,
    ['click'],
  ],
  [
    'what is itself none',
    { onPress: press },
    <View key="">
      <Text>点我</Text>
    </View>,
    ['click'],
  ],
  ['a touchable, unrecorded', { click: false }, <Card key="" />, []],
  ['a touchable below one', { onPress: () => {}, accessibilityRole: 'none' }, <Card key="" />, ['click']],
])('a tap on %s is recorded before it is answered', async (_, props, content, actions) => {
  press.mockReset()
  const { host } = await openPage(
    <ExposureTracker event="card" exposure={false} {...props}>
      {content}
    </ExposureTracker>,
  )
  // Checked from within the press, when the record must already be there: a page opened by the tap
  // takes it as the way it was reached.
  press.mockImplementation(() => expect(records(host)).toHaveLength(actions.length))

  const renders = await countRenders(() => fireEvent.click(screen.getByText('点我')))
  expect(press).toHaveBeenCalledOnce()
  expect(records(host).map(record => 'action' in record && record.action)).toEqual(actions)
  expect(renders).not.toHaveProperty('ExposureTracker')
  // A frame that is itself a button around a touchable would make two.
  expect(screen.queryAllByRole('button').length).toBeLessThan(2)
})

function Counter() {
  const [taps, setTaps] = useState(0)
  return <Text onPress={() => setTaps(taps + 1)}>{`点了 ${taps} 次`}</Text>
}

function TappedPage() {
  const [click, setClick] = useState(true)
  return (
    <>
      <ExposureTracker event="card" click={click}>
        <Counter />
      </ExposureTracker>
      <Text onPress={() => setClick(false)}>不记</Text>
    </>
  )
}

test('content keeps its state when its taps are recorded no more', async () => {
  await openPage(<TappedPage />)
  fireEvent.click(screen.getByText('点了 0 次'))
  fireEvent.click(screen.getByText('不记'))
  // Had the tree changed shape when `click` went false, React would have mounted the counter anew
  // at 0, and this lookup would throw.
  screen.getByText('点了 1 次')
})

interface Listeners {
  onShow: () => void
  onChange: (inView: boolean) => void
}

function ReturningPage({ onShow, onChange }: Listeners) {
  // Counts redraws and serves as key: a new number mounts the "once" tracker and the pings afresh,
  // and switches the sensor off.
  const [drawn, setDrawn] = useState(0)
  return (
    <>
      <Text onPress={() => setDrawn(drawn + 1)}>重画</Text>
      <ExposureTracker event="always">
        <Text>一</Text>
      </ExposureTracker>
      <ExposureTracker key={drawn} event="once" exposureKey="row" once onShow={onShow}>
        <Text>二</Text>
      </ExposureTracker>
      <ShowPingView key={`pings ${drawn}`} show_pings={['vornkelto://pingv2?event=server']}>
        <Text>三</Text>
      </ShowPingView>
      <InViewSensor onChange={onChange} active={drawn === 0}>
        <Text>四</Text>
      </InViewSensor>
    </>
  )
}

test('without `once`, each return of the page shows its views again', async () => {
  const [onShow, onChange] = [vi.fn(), vi.fn()]
  const { host } = await openPage(<ReturningPage onShow={onShow} onChange={onChange} />)
  const count = (name: string) => records(host).filter(record => record.name === name).length
  expect([count('always'), count('once')]).toEqual([1, 1])

  await leaveAndReturn(host)
  // Polled, since the views may be found in view again only some time after the page is back.
  await expect.poll(() => count('always')).toBe(2)
  expect(onChange.mock.calls).toEqual([[true], [false], [true]])

  fireEvent.click(screen.getByText('重画'))
  await leaveAndReturn(host)
  await expect.poll(() => count('always')).toBe(3)
  // The tracker was mounted anew, but its memory, "row once ", is made from the row's key and the
  // event, so it counts as seen.
  expect([count('once'), count('server')]).toEqual([1, 1])
  expect(onShow).toHaveBeenCalledOnce()
  expect(onChange).toHaveBeenCalledTimes(3)
})

test('without a sink nothing is recorded, and all else goes on', async () => {
  const onShow = vi.fn()
  await openPage(
    <ExposureTracker event="card" onShow={onShow}>
      <Text>卡片</Text>
    </ExposureTracker>,
    { without: ['log_v2_track_event'] },
  )
  // `onShow` is called after the record is sent, so an error thrown in sending would have kept it
  // from being called.
  expect(onShow).toHaveBeenCalledOnce()
})
