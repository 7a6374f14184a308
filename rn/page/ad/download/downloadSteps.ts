import type { DownloadAd } from '@/page/ad/download/DownloadAd'
import { AdTrackEvent } from '@/page/ad/handleAdPing'

/** What the next press does. */
export type DownloadAction = '' | 'download' | 'pause' | 'install' | 'open' | 'over'

/** What a control of an advertised app shows. */
export interface DownloadState {
  downLoadAction: DownloadAction
  downLoadText: string
  /** From 0 to 100; -1 draws no fill. */
  progress: number
  textColor: string
  fillColor: string
  progressColor: string
}

const plain = { progress: -1, textColor: '#15161F', fillColor: '#F4F5FA', progressColor: '#0052FF' }
/** The text stands on the fill, and has to be read on both. */
const running = { ...plain, progressColor: '#B3CBFF' }
const ready = { ...plain, textColor: '#FFFFFF', fillColor: '#0052FF' }

export const notStarted: DownloadState = { ...plain, downLoadAction: '', downLoadText: '立即下载' }

const install = { ...ready, downLoadAction: 'install', downLoadText: '安装' } as const
const open = { ...ready, downLoadAction: 'open', downLoadText: '打开' } as const
const over = { ...plain, downLoadAction: 'over', downLoadText: '完成' } as const

export type Step = DownloadAction | 'download_done' | 'install_done'

interface Change {
  /** What the ad's server is told of it. */
  step?: Step
  next: (ad: DownloadAd, state: DownloadState, progress?: number) => Partial<DownloadState>
}

/** What the host's word on an app leads to. */
const changes = new Map<string, Change>([
  [
    'DOWNLOADING',
    {
      next: (_ad, state, progress = state.progress) => ({
        ...running,
        progress: Math.min(progress, 100),
        downLoadAction: 'download',
      }),
    },
  ],
  [
    'DOWNLOAD_ERROR',
    {
      next: (_ad, { progress }) => ({ ...running, progress, downLoadAction: 'pause', downLoadText: '网络异常' }),
    },
  ],
  ['DOWNLOAD_DONE', { step: 'download_done', next: ad => (ad.download?.download_type === 2 ? open : install) }],
  ['INSTALL_CANCEL', { next: () => install }],
  ['INSTALL_ERROR', { next: () => install }],
  ['INSTALL_DONE', { step: 'install_done', next: ad => (ad.landing_url === 'no_target' ? over : open) }],
])

export interface DownloadStatus {
  fileStatus: string
  progress?: number
}

/** The control after a word of the host. */
export function setDownloadStatus(
  state: DownloadState,
  { fileStatus, progress }: DownloadStatus,
  ad: DownloadAd,
): DownloadState {
  const change = changes.get(fileStatus)
  return change ? { ...state, ...change.next(ad, state, progress) } : state
}

export const stepOfStatus = (fileStatus: string) => changes.get(fileStatus)?.step

const { click, downloadStart, downloadEnd, installStart, installEnd, open: opened } = AdTrackEvent

/** What the ad's server is told of each step, in this order. */
const eventsOfStep: Partial<Record<Step, number[]>> = {
  '': [downloadStart, click],
  download_done: [downloadEnd],
  install: [installStart],
  install_done: [installEnd],
  open: [opened, click],
}

/** Tells an ad's server. A click comes with the press that it was. */
export type HandlePing<Press> = (event: number, press?: Press) => void

export function downLoadPings<Press>(step: Step, handlePing: HandlePing<Press>, press?: Press) {
  for (const event of eventsOfStep[step] ?? []) handlePing(event, event === click ? press : undefined)
}
