/*
 * Tries out the test tools themselves: small pages, and the host's own screens, are opened through
 * `openPage`, then tapped or waited for. `openPage` comes first in each test, since it starts a
 * new host and removes what was drawn before. What went wrong in a page comes back through
 * `faults`, which ends the wait early.
 */
import { fireEvent, screen } from '@testing-library/react'
import { type ReactNode, useEffect, useState } from 'react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'
import { samples as hostScreens } from '../../sandbox/host/panel/samples/development'
import { countRenders } from './countRenders'
import { forgetFault } from './faults'
import { openPage } from './openPage'
import { textsIn } from './textsIn'

function Row({ name }: { name: string }) {
  const [taps, setTaps] = useState(0)
  return (
    <Text onPress={() => setTaps(taps + 1)}>
      {name} {taps}
    </Text>
  )
}

test('counts the components that a change draws', async () => {
  await openPage(['a', 'b', 'c'].map(name => <Row key={name} name={name} />))

  // Only the tapped row's state changes; a count of 3 would mean that its neighbours were drawn
  // again.
  expect(await countRenders(() => fireEvent.click(screen.getByText('b 0')))).toMatchObject({ Row: 1 })
  screen.getByText('b 1')
})

test.each(Object.entries(hostScreens))("opens the host's own %s", async (name, { opened }) => {
  const page = await openPage(`${name}?${opened}`)
  await expect.poll(() => textsIn(page.container).length).toBeGreaterThan(2)
  expect(page.queryByText('页面加载失败')).toBeNull()
})

function Broken(): ReactNode {
  throw new Error('broken script')
}

function Asking() {
  useEffect(() => {
    // The rejection is swallowed here, so the wait fails through the fault that `startHost` notes
    // for the 404.
    kel_get('never/built').catch(() => {})
  }, [])
  return null
}

test.each([
  ['throws while it is drawn', <Broken key="" />, 'broken script'],
  ['asks for what the demo API does not have', <Asking key="" />, 'GET /open/never/built'],
])('a page that %s fails its test with that, and at once', async (_, element, message) => {
  const page = await openPage(element)
  await expect(page.findByText('内容')).rejects.toThrow(message)
  // This fault was expected; if it were kept, `throwFault` could throw it again after the test.
  forgetFault()
})

function Opener() {
  const page = usePageContext()
  const open = () => {
    // Read before it is written: the second run would show 'something' if the first one's storage
    // were still there.
    toast(localStorage.getItem('left') ?? 'nothing left')
    localStorage.setItem('left', 'something')
    openSchemaThrottle(page, screenRoute('FeedDetailPage', { id: 7 }))
  }
  return <Text onPress={open}>打开</Text>
}

test.each(['first', 'next'])('the %s test has a page, a host and a storage of its own', async () => {
  const { host } = await openPage(<Opener />)
  fireEvent.click(screen.getByText('打开'))

  await expect.poll(() => host.pages.front).toMatchObject({ target: 'FeedDetailPage', req: { query: { id: '7' } } })
  // The opener and the detail page, which the host holds although `openTop` has not drawn it.
  expect(host.pages.pages).toHaveLength(2)
  expect(host.overlays.toast).toEqual({ text: 'nothing left' })
})
