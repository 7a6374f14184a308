import type { AdRecord } from '@/page/ad/AdRecord'

/** What an ad tells of the app that it offers. */
export type DownloadAd = Pick<AdRecord, 'id' | 'landing_url' | 'download'>
