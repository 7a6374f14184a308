/*
 * Checks that a virtual list copes with whatever its rows are called, and that its header is seen
 * without a report. Two tests draw a real list on a page and look at the screen or the log; the
 * one between them drives the container by hand with generated keys.
 */
import { openPage } from '@test/openPage'
import { screen } from '@testing-library/react'
import fc from 'fast-check'
import { FlatList, Text, type ViewToken } from 'react-native'
import { expect, test, vi } from 'vitest'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { InviewListHeaderComponentContext } from '@/core/exposure/intersections'
import { VirtualListContainer } from '@/core/exposure/VirtualListContainer'

/**
 * Every plain object answers to these names, so a bare lookup in a record finds something even
 * where no row was entered.
 */
const inherited = ['constructor', '__proto__', 'toString', 'hasOwnProperty']

test('whatever its key, a row is drawn', async () => {
  await openPage(
    <ExposureContainer exposureMode="virtualList">
      <FlatList
        data={inherited}
        keyExtractor={key => key}
        renderItem={({ item }) => (
          <ExposureTracker event="row" exposureKey={item} once>
            <Text>{item}</Text>
          </ExposureTracker>
        )}
      />
    </ExposureContainer>,
  )
  for (const key of inherited) screen.getByText(key)
})

test('whatever its key, a row is seen when the list says so, and once if it wants', () => {
  // No key is empty: a watcher without one goes to the measuring container, which the list's
  // reports do not reach.
  const keys = fc.uniqueArray(fc.oneof(fc.constantFrom(...inherited), fc.string({ minLength: 1 })), { minLength: 1 })
  fc.assert(
    fc.property(keys, fc.boolean(), (keys, once) => {
      const container = new VirtualListContainer(true)
      const heard = keys.map(() => vi.fn())
      for (const [at, key] of keys.entries()) {
        // Watching comes before the first report, so no row is viewable yet when it enters.
        container.watch({ view: { current: null }, key, once, memory: key, onChange: inView => heard[at]?.(inView) })
      }
      for (const isViewable of [true, false]) {
        container.onViewableItemsChanged({ changed: keys.map(key => ({ key, isViewable }) as ViewToken) })
      }
      // A row that wants it once hears of coming into view and not of leaving.
      for (const { mock } of heard) expect(mock.calls).toEqual(once ? [[true]] : [[true], [false]])
    }),
  )
})

// The key in the context equals the tracker's, which is how the header gets a token of its own
// with no rows to report.
test('the header of a list is seen at once, although the list never names it', async () => {
  const { host } = await openPage(
    <InviewListHeaderComponentContext value={{ listInviewKey: 'header' }}>
      <ExposureContainer exposureMode="virtualList">
        <FlatList
          data={[]}
          renderItem={null}
          ListHeaderComponent={
            <ExposureTracker event="header" exposureKey="header">
              <Text>顶部</Text>
            </ExposureTracker>
          }
        />
      </ExposureContainer>
    </InviewListHeaderComponentContext>,
  )
  // The match covers the length too: exactly one record is sent.
  await expect.poll(() => host.log.entries.filter(({ kind }) => kind === 'track')).toMatchObject([{ title: 'header' }])
})
