import { hostGlobals } from '@/core/host/hostGlobals'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { trackEvent } from '@/core/tracking/trackEvent'

interface JobRecord {
  event?: string
  scene?: string
  key?: unknown
  value?: unknown
  req?: Partial<RouteRecord>
  [field: string]: unknown
}

/** How a list of jobs records: it adds what it knows of itself. */
export type JobPing = (event_name: string, fields?: JobRecord) => void

/** Of our own bundles the host names the digest. */
function bundleDigest() {
  const [name, digest = ''] = (hostGlobals.KeltoUserAgent ?? '').split('/')
  return name === 'KeltoScreens' ? digest : ''
}

/** One record of the job pages. */
export const ping: JobPing = (event_name, { event = 'show', scene = 'abtest', key = '', value = '', ...fields } = {}) =>
  trackEvent(event_name, {
    ...fields,
    event,
    scene,
    key,
    value,
    current_page: fields.req?.component ?? '',
    tech: 'rn',
    rn_md5: bundleDigest(),
  })
