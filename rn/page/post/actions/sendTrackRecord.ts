import type { PageContextValue } from '@/core/page/PageContext'
import { sendUrlPing } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'

interface TrackFields {
  context?: Partial<PageContextValue>
  /** Fired in the place of the record. */
  url?: string
  access_token?: unknown
  channel?: unknown
  [field: string]: unknown
}

/** For callers that hand over all they have: who sends it is known to the host. */
export function sendTrackRecord(event: string, fields: TrackFields = {}) {
  const { context, access_token: _token, channel: _channel, ...record } = fields
  if (record.url) sendUrlPing({ react_id: context?.react_id, url: record.url })
  else if (event) trackEvent(event, record)
}
