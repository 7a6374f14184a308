import { type ComponentType, createContext, useId, useState } from 'react'
import { Provider, useDispatch, useSelector } from 'react-redux'
import { applyMiddleware, legacy_createStore, type Middleware, type Store } from 'redux'
import { usePageContext } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'
import { forRun } from '@/core/storage/runMemory'
import {
  type DeferredStep,
  init_state,
  type MemberPayAction,
  type MemberPayDispatch,
  type MemberPayState,
  type Payloads,
} from '@/page/member/pay/store/MemberPayState'
import { payHandlers } from '@/page/member/pay/store/payHandlers'

/** The names of all actions: `dispatch({ type: Actions.SetMemId, payload: 3 })`. */
export const Actions = Object.fromEntries(Object.keys(payHandlers).map(name => [name, name])) as {
  readonly [Name in keyof Payloads]: Name
}

/** What the store's middleware adds to each action. */
interface Lent {
  dispatch: MemberPayDispatch
  getState: () => MemberPayState
}

export function appReducer(state = init_state, action: { type: string; payload?: unknown } & Partial<Lent>) {
  const handler = Object.hasOwn(payHandlers, action.type)
    ? (payHandlers[action.type as keyof Payloads] as (state: MemberPayState, payload: unknown) => unknown)
    : undefined
  const result = (handler?.(state, action.payload) ?? state) as MemberPayState | DeferredStep
  if (typeof result !== 'function') return result
  const { dispatch, getState = () => state } = action
  // Nothing is dispatched while the reducer runs.
  const later = (next: MemberPayAction) =>
    new Promise<unknown>(resolve => setTimeout(() => resolve(dispatch?.(next)), 0))
  return result(later, getState)
}

const lend: Middleware = store => next => action =>
  next(Object.assign(action as object, { dispatch: store.dispatch, getState: store.getState }))

/** What decides which methods take the money. */
const decisive = [
  ...(['select_offer_item', 'select_equity_item', 'pay_offer_type', 'select_pay_method'] as const),
  ...(['balance', 'variables', 'match_try_member'] as const),
]

type PayStore = Store<MemberPayState, MemberPayAction>

function makeStore(): PayStore {
  const store = legacy_createStore(appReducer, applyMiddleware(lend)) as unknown as PayStore
  let checked = store.getState()
  store.subscribe(() => {
    const state = store.getState()
    const isChanged = decisive.some(name => state[name] !== checked[name])
    checked = state
    if (isChanged) store.dispatch({ type: 'CheckPayMethod' })
  })
  return store
}

/** They go with their pages. */
const stores = new WeakMap<object, PayStore>()
const noPage = forRun(() => ({}))

function storeOf(react_id: string) {
  const page = pageTrackOf(react_id) ?? noPage()
  const store = stores.get(page) ?? makeStore()
  stores.set(page, store)
  return store
}

interface MemberPay {
  dispatch?: MemberPayDispatch
  /** As it was when the wrapper was drawn: who must follow each change takes `useMemberPay`. */
  state?: MemberPayState
}
export const ContextMemberPay = createContext<MemberPay>({})

/** Gives a pay component, or a page with some, the one store of its page. */
export function withMemberPayStore<Props extends { modal_id?: string }>(Component: ComponentType<Props>) {
  return function WithMemberPayStore(props: Props) {
    const { react_id } = usePageContext()
    const [store] = useState(() => storeOf(react_id))
    const id = useId()
    return (
      <Provider store={store}>
        <ContextMemberPay value={{ dispatch: store.dispatch, state: store.getState() }}>
          <Component {...props} modal_id={props.modal_id || id} />
        </ContextMemberPay>
      </Provider>
    )
  }
}

/** A part of the store's state. Only who reads what has changed is drawn again. */
export const useMemberPay = useSelector.withTypes<MemberPayState>()

export const useMemberPayDispatch = () => useDispatch() as MemberPayDispatch
