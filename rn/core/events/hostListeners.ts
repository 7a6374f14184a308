import { listenKeltoNativeEmitter } from '@/core/events/listenKeltoNativeEmitter'
import { isSameId } from '@/core/util/isSameId'
import { fromQuery } from '@/core/util/query'

interface TopTabListener {
  react_id: string
  onClickTopTab: () => void
}

/** Hears taps on the host's top tab that holds the page. */
export const addTopTabListener = ({ react_id, onClickTopTab }: TopTabListener) =>
  listenKeltoNativeEmitter<{ react_id?: unknown }>('top.tab.click', page => {
    if (isSameId(page.react_id, react_id)) onClickTopTab()
  })

export interface PushRedirect {
  /** The route without its query. */
  schema: string
  params: Record<string, string>
}

/** Hears of a push that opens an app route while the app runs. */
export const addPushRedirectListener = (handler: (redirect: PushRedirect) => void) =>
  listenKeltoNativeEmitter<{ schema?: unknown }>('push.redirect', ({ schema: route }) => {
    if (typeof route !== 'string') return
    const [schema = ''] = route.split('?', 1)
    handler({ schema, params: fromQuery(route.slice(schema.length + 1)) })
  })
