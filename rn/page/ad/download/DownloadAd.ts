import type { AdRecord } from '@/page/record/ad/AdRecord'

/** What an ad tells of the app that it offers. */
export interface DownloadAd extends Pick<AdRecord, 'id' | 'landing_url' | 'download'> {
  /** Tells the older ads apart, which have no id. */
  creative_id?: unknown
}
