import { type Json, readJson, toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { linkPathFrom } from '@/core/page/PageTrack'
import { destinationOf } from '@/core/request/requestUrl'
import { isWebAddress } from '@/core/util/urls'

/** The page that opens another: its context, or its `react_id` alone. Both may be empty. */
export type Opener = { react_id: string } | string | number | null | undefined

/** What the opened page is handed: a record, or its JSON text. */
type PageData = object | string | null

const nothing = () => {}

/** Opens an app route or a web address above the page. `done` runs once the host has handled it. */
export function openSchema(opener: Opener, target?: string, data?: PageData, done = nothing) {
  // Most targets come from the server, which may leave them out.
  if (!target) return
  const react_id = idOf(opener)
  const isScreen = target.startsWith('vornkelto://rct?')
  const dataText = asText(isScreen ? withLinkPath(react_id, data) : data)

  if (isWebAddress(target)) {
    openWeb(target, '', dataText)
    // The host does not tell when it has opened a web page.
    setTimeout(done)
  } else if (dataText && KeltoNative.open_schema_v2) {
    KeltoNative.open_schema_v2(react_id, target, dataText, done)
  } else {
    KeltoNative.open_schema?.(react_id, target, done)
  }
}

/** How long further taps on a button or a card open nothing. */
const throttleTime = 500
let lastOpened = 0

/** The same for buttons and cards: a double tap opens one page. */
export function openSchemaThrottle(opener: Opener, target?: string, data?: PageData) {
  const now = Date.now()
  if (!target || Math.abs(now - lastOpened) < throttleTime) return
  lastOpened = now
  openSchema(opener, target, data)
}

/** Opens a registered screen. The parameters lie on its route record as they are, not as texts. */
export const openRNPage = (opener: Opener, component: string, params: object = {}, data?: PageData) =>
  KeltoNative.open_rn_page?.(toJson({ data: withLinkPath(idOf(opener), data), ...params, component }))

export const openWebPage = (address: string, title = '') => openWeb(address, title, null)

function openWeb(address: string, title: string, data: Json<object> | null) {
  // A page of somebody else gets no credentials, just as a request does not.
  const { url } = destinationOf(address)
  if (data && KeltoNative.open_web_with_data) KeltoNative.open_web_with_data(url, title, true, '', data)
  else KeltoNative.open_web?.(url, title, true, data)
}

const idOf = (opener: Opener) => String((typeof opener === 'object' ? opener?.react_id : opener) ?? '')

const asText = (data?: PageData) => (typeof data === 'object' && data ? toJson(data) : data || null)

/** One of our own screens also learns by which pages the member came. */
function withLinkPath(react_id: string, data?: PageData) {
  const linkPath = linkPathFrom(react_id)
  const record = typeof data === 'string' ? readJson<object | undefined>(data, undefined) : data
  return linkPath ? { ...record, linkPath } : (record ?? undefined)
}
