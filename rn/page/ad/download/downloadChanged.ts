import { hostEventOf } from '@/core/events/hostEventOf'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number, text } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import type { DownloadAd } from '@/page/ad/download/DownloadAd'

const change = record({ id: text, fileUrl: text, fileStatus: text, error: text, progress: number }, 'fileStatus')

export interface DownloadChange extends Shaped<typeof change> {}

/** The host tells how far the app of an ad is. */
export const downloadChanged = hostEventOf('action.update.download_file.status', change)

/** Whether it is about this ad's app. */
export function isAbout({ id, fileUrl }: DownloadChange, ad: DownloadAd, matchesAddressOnly = false) {
  if (id && !matchesAddressOnly) return isSameId(id, ad.id)
  return Boolean(fileUrl) && fileUrl === ad.download?.url
}
