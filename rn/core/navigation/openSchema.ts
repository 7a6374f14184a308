import { readJson, toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { linkPathFrom } from '@/core/page/PageTrack'
import { fitFor } from '@/core/request/requestUrl'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { forRun } from '@/core/storage/runMemory'
import { isWebAddress } from '@/core/util/urls'

/** The page that opens another: its context, or its `react_id` alone. Both may be empty. */
export type Opener = { react_id: string } | string | number | null | undefined

/** What the opened page is handed: a record, or its JSON text. */
type PageData = object | string | null

const nothing = () => {}

/** Opens an app route or a web address above the page. `done` runs once the host has handled it. */
export function openSchema(opener: Opener, target?: string, data?: PageData, done = nothing) {
  if (!canOpen(target)) return
  if (isWebAddress(target)) {
    openWeb(target, '', asText(data))
    // The host does not tell when it has opened a web page.
    setTimeout(done)
    return
  }

  const react_id = idOf(opener)
  const isOurs = ourScreen.test(target)
  // Our own screens may need a login that is under way. What the host does with the fields of its own is its business.
  const [route, handed] = isOurs ? [target, withLinkPath(react_id, data)] : withoutCredentials([target, data] as const)
  const dataText = asText(handed)
  if (dataText && KeltoNative.open_schema_v2) KeltoNative.open_schema_v2(react_id, route, dataText, done)
  else KeltoNative.open_schema?.(react_id, route, done)
}

/** Most targets come from the server, and some from members: they may be missing, or anything at all. */
const canOpen = (target: unknown): target is string =>
  typeof target === 'string' && (target.startsWith('vornkelto://') || isWebAddress(target))

/** The routes behind which a registered screen lies. */
const ourScreen = /^vornkelto:\/\/(rct|feeddetail)\b/

/** How long further taps on a button or a card open nothing. */
const throttleTime = 500
const last = forRun(() => ({ openedAt: 0 }))

/** The same for buttons and cards: a double tap opens one page. */
export function openSchemaThrottle(opener: Opener, target?: string, data?: PageData) {
  const now = Date.now()
  if (!canOpen(target) || Math.abs(now - last().openedAt) < throttleTime) return
  last().openedAt = now
  openSchema(opener, target, data)
}

/** Opens a registered screen. The parameters lie on its route record as they are, not as texts. */
export function openRNPage(opener: Opener, component: string, params: object = {}, data?: PageData) {
  const handed = data ?? (params as { data?: PageData }).data
  KeltoNative.open_rn_page?.(toJson({ ...params, data: withLinkPath(idOf(opener), handed), component }))
}

/** What the flag and empty data ask of the host is the caller's to know. */
export function openWebPage(address: string, title = '', flag = true, data: '' | null = null) {
  if (isWebAddress(address)) KeltoNative.open_web?.(fitFor(address, address), title, flag, data)
}

function openWeb(address: string, title: string, data: string | null) {
  // A page of somebody else gets no credentials, just as a request does not.
  const [url, options] = fitFor(address, [address, data])
  if (options && KeltoNative.open_web_with_data) KeltoNative.open_web_with_data(url, title, true, '', options)
  else KeltoNative.open_web?.(url, title, true, options)
}

const idOf = (opener: Opener) => String((typeof opener === 'object' ? opener?.react_id : opener) ?? '')

const asText = (data?: PageData) => (typeof data === 'object' && data ? toJson(data) : data || null)

/** One of our own screens also learns by which pages the member came. Its data stays a text if it was one. */
function withLinkPath(react_id: string, data?: PageData): PageData | undefined {
  const linkPath = linkPathFrom(react_id)
  if (!linkPath) return data ?? undefined
  if (data && typeof data === 'string') {
    const record = readJson<unknown>(data, undefined)
    return isRecord(record) ? toJson({ ...record, linkPath }) : data
  }
  return !data || isRecord(data) ? { ...(data as object | null | undefined), linkPath } : data
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
