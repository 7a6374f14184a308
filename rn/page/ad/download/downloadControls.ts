import { uniqBy } from 'es-toolkit'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { forRun } from '@/core/storage/runMemory'
import { reportCaughtError } from '@/core/tracking/reportCaughtError'
import type { DownloadAd } from '@/page/ad/download/DownloadAd'
import { type DownloadChange, downloadChanged } from '@/page/ad/download/downloadChanged'
import { downloadFileByHost } from '@/page/ad/download/downloadFileByHost'
import { type DownloadAction, downLoadPings, type HandlePing, stepOfStatus } from '@/page/ad/download/downloadSteps'

/** How a control took a word of the host. */
interface Taken {
  ad: DownloadAd
  handlePing: HandlePing<never>
  before: DownloadAction
  after: DownloadAction
}

/** Takes the host's word, or answers nothing when it is about another app. */
type Control = (change: DownloadChange) => Taken | undefined

const drawn = forRun(() => ({ controls: new Set<Control>(), stop: () => {} }))

/** From now on the control hears of its app. Answers how to end that. */
export function joinDownloads(control: Control) {
  const all = drawn()
  if (all.controls.size === 0) all.stop = downloadChanged.hear(hearChange)
  all.controls.add(control)
  return () => {
    all.controls.delete(control)
    if (all.controls.size === 0) all.stop()
  }
}

/** What goes wrong in one card's records must not reach the host. */
function hearChange(change: DownloadChange) {
  try {
    tellControls(change)
  } catch (error) {
    reportCaughtError('ad_download', error, { fileStatus: change.fileStatus })
  }
}

/**
 * An ad may be drawn several times, on one page or on many. All of its controls follow the host; its server, the
 * installer and the member hear of it once.
 */
function tellControls(change: DownloadChange) {
  const taken = [...drawn().controls].flatMap(control => control(change) ?? [])
  const ads = uniqBy(taken, ({ ad }) => ad.id || ad.creative_id || ad.download?.url)
  const tell = (step = stepOfStatus(change.fileStatus)) => {
    if (step) for (const { handlePing } of ads) downLoadPings(step, handlePing)
  }
  tell()

  const [first] = taken
  if (!first) return
  if (change.fileStatus === 'DOWNLOAD_ERROR') toast(change.error || '网络错误')

  // Not after an installation that was cancelled: then the member asks for it.
  const isNew = change.fileStatus === 'DOWNLOAD_DONE' && taken.every(({ before }) => before !== 'install')
  const installed = isNew && KeltoNative.download_file && taken.find(({ after }) => after === 'install')
  if (!installed) return
  tell('install')
  downloadFileByHost(installed.ad, 'install')
}
