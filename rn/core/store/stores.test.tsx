/*
 * Checks who shares each kind of state and how long it lasts, by pressing drawn counters and
 * reading them all back. Reducer pages and injected stores start anew with each mount, while
 * global state stays with its hook. Every counter's text ends in a digit, because the helpers find
 * counters by that.
 */
import { openPage } from '@test/openPage'
import { fireEvent, render, screen } from '@testing-library/react'
import { makeObservable, observable, runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { Text } from 'react-native'
import { connect } from 'react-redux'
import { expect, test } from 'vitest'
import { usePageContext } from '@/core/page/PageContext'
import { createGlobalState } from '@/core/store/createGlobalState'
import { createAction, createReducer } from '@/core/store/createReducer'
import { createRootPage } from '@/core/store/createRootPage'
import { injectStore, useStore } from '@/core/store/injectStore'

const texts = () => screen.getAllByText(/\d$/).map(({ textContent }) => textContent)
const press = (index: number) => fireEvent.click(screen.getAllByText(/\d$/)[index] as HTMLElement)

const count = createReducer(
  { total: 0 },
  { count_add: (slice, { payload }: { payload: number }) => slice.set('total', slice.get('total') + payload) },
)
const add = createAction('count_add')

function ReducerCounter({ total }: { total: number }) {
  const { store } = usePageContext()
  const addTwo = () => {
    store?.dispatch(add(2))
    // No handler knows this type, so the slice comes back as it was and the total stays 2.
    store?.dispatch({ type: 'of_another_slice' })
  }
  return <Text onPress={addTwo}>{total}</Text>
}
const CounterPage = createRootPage(
  connect((state: { count: ReturnType<typeof count> }) => ({ total: state.count.get('total') }))(ReducerCounter),
  { count },
)

test('a reducer page that is open twice has two stores', async () => {
  await openPage([1, 2].map(key => <CounterPage key={key} />))
  press(1)
  expect(texts()).toEqual(['0', '2'])
})

class CountStore {
  total = 0
  constructor() {
    makeObservable(this, { total: observable })
  }
}

const ObservedCounter = observer(function ObservedCounter({ name }: { name: string }) {
  const store = useStore<CountStore>(name)
  const add = () => runInAction(() => store.total++)
  return <Text onPress={add}>{`${name} ${store.total}`}</Text>
})
/**
 * It makes only `inner`; `outer` is found because injectStore copies the stores from above into
 * its own.
 */
const Inner = injectStore(() => ['outer', 'inner'].map(name => <ObservedCounter key={name} name={name} />), {
  inner: CountStore,
})
const Outer = injectStore(({ keys }: { keys: string[] }) => keys.map(key => <Inner key={key} />), { outer: CountStore })

test('injected stores are made for each mount, and reach all observers below by name', () => {
  render(<Outer keys={['a', 'b']} />)
  press(0)
  press(1)
  // Both rows share one outer store, so the first press shows at places 0 and 2. The second raises
  // only row a's inner store.
  expect(texts()).toEqual(['outer 1', 'inner 1', 'outer 1', 'inner 0'])
})

const useCount = createGlobalState(1)

function SharedCounter() {
  const [count, setCount] = useCount()
  const addTwo = () => {
    // Each updater gets what the one before it left: 1, 2, 3. Setting `count + 1` twice would end
    // at 2.
    setCount(before => before + 1)
    setCount(before => before + 1)
  }
  return <Text onPress={addTwo}>{count}</Text>
}

test('global state is shared by those who use it, and outlives them', () => {
  const first = render(<SharedCounter />)
  render(<SharedCounter />)
  press(0)
  expect(texts()).toEqual(['3', '3'])

  first.unmount()
  // Index 0 is now the second counter, which goes from 3 to 5. The one drawn next starts there,
  // not at 1.
  press(0)
  render(<SharedCounter />)
  expect(texts()).toEqual(['5', '5'])
})
