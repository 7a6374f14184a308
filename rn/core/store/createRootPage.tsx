import { type ComponentType, useState } from 'react'
import { Provider } from 'react-redux'
import { combineReducers, legacy_createStore, type ReducersMapObject } from 'redux'
import { app, createRootDialog } from '@/core/message/createRootDialog'
import { PageContext, usePageContext } from '@/core/page/PageContext'
import { createAction } from '@/core/store/createReducer'

/** A page with a reducer store and a root dialog of its own, made anew each time it opens. */
export function createRootPage<Props extends object>(Page: ComponentType<Props>, reducers: ReducersMapObject) {
  return function RootPage(props: Props) {
    const context = usePageContext()
    const [{ store, page, dialog }] = useState(() => {
      const store = legacy_createStore(combineReducers({ app, ...reducers }))
      return { store, page: { ...context, store }, dialog: createRootDialog({ store, createAction }) }
    })

    return (
      <Provider store={store}>
        <PageContext value={page}>
          <Page {...props} />
          {dialog}
        </PageContext>
      </Provider>
    )
  }
}

/** Pages take it off the module. */
export default { createRootPage }
