import { trackHttpUrl, trackSchemaUrl } from '@/core/tracking/pingUrls'
import { trackBeginEvent, trackEndEvent } from '@/core/tracking/timedEvents'
import { trackEvent } from '@/core/tracking/trackEvent'

export const KTTrack = { trackEvent, trackHttpUrl, trackSchemaUrl, trackBeginEvent, trackEndEvent }
