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

export const notStarted: DownloadState = {
  downLoadAction: '',
  downLoadText: '立即下载',
  progress: -1,
  textColor: '#15161F',
  fillColor: '#F4F5FA',
  progressColor: '#0052FF',
}
