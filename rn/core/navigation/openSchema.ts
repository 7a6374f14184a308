import { readJson, toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { linkPathFrom } from '@/core/page/PageTrack'

interface PageLike {
  react_id: string
}

const nothing = () => {}

/** Opens an app route or a web address above the page. */
export function openSchema(page: string | PageLike, target: string, data?: object | string | null, done = nothing) {
  const react_id = typeof page === 'object' ? page.react_id : String(page ?? '')
  const dataText = pageData(react_id, target, data)

  if (/^https?:\/\//i.test(target)) {
    KeltoNative.open_web?.(target, '', true, dataText)
    done()
  } else if (dataText && KeltoNative.open_schema_v2) {
    KeltoNative.open_schema_v2(react_id, target, dataText, done)
  } else {
    KeltoNative.open_schema?.(react_id, target, done)
  }
}

/** What the opened page gets. One of our own screens also learns by which pages the member came. */
function pageData(react_id: string, target: string, data?: object | string | null) {
  const linkPath = target.startsWith('vornkelto://rct?') ? linkPathFrom(react_id) : undefined
  if (!linkPath) return typeof data === 'object' && data ? toJson(data) : data || null
  return toJson({ ...(typeof data === 'string' ? readJson<object>(data, {}) : data), linkPath })
}

/** How long further taps on a button or a card open nothing. */
const throttleTime = 800
let lastOpened = 0

/** The same for buttons and cards: a double tap opens one page. */
export function openSchemaThrottle(page: string | PageLike, target: string, data?: object | string | null) {
  const now = Date.now()
  if (Math.abs(now - lastOpened) < throttleTime) return
  lastOpened = now
  openSchema(page, target, data)
}
