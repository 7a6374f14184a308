import { toJson } from '@/core/host/Json'
import type { DownloadRequest } from '@/core/host/methods/AdMethods'
import type { Emit } from './broadcast'
import type { Overlays } from './Overlays'
import { showOutcomes } from './showOutcomes'

const installed = { success: 'INSTALL_DONE', failure: 'INSTALL_ERROR', cancel: 'INSTALL_CANCEL' }

interface Download {
  /** How much of it is here, from 0 to 100. */
  progress: number
  running?: ReturnType<typeof setInterval>
}

/** The apps that ads offer. A download takes a while, and only a real phone could install what it brings. */
export class Downloads {
  private readonly downloads = new Map<string, Download>()

  constructor(
    private readonly overlays: Overlays,
    private readonly emit: Emit,
  ) {}

  handle({ id = '', fileUrl = '', title, action }: Partial<DownloadRequest>) {
    const name = title || '应用'
    const report = (fileStatus: string, fields: { progress?: number; error?: string } = {}) =>
      this.emit('action.update.download_file.status', { data: toJson({ id, fileUrl, fileStatus, ...fields }) })

    const download = this.downloads.get(fileUrl) ?? { progress: 0 }
    this.downloads.set(fileUrl, download)
    clearInterval(download.running)

    const advance = () => {
      download.progress += 10
      const isBroken = download.progress === 50 && fileUrl.includes('broken')
      if (download.progress < 100 && !isBroken) return report('DOWNLOADING', { progress: download.progress })
      clearInterval(download.running)
      if (isBroken) return report('DOWNLOAD_ERROR', { error: '网络断了，点一下继续下载' })
      this.downloads.delete(fileUrl)
      report('DOWNLOAD_DONE')
    }
    if (action === 'download') {
      report('DOWNLOADING', { progress: download.progress })
      download.running = setInterval(advance, 300)
    }
    // There is no other word for a download that stands still.
    if (action === 'pause') report('DOWNLOAD_ERROR', { error: '已暂停下载' })
    if (action === 'install') showOutcomes(this.overlays, `安装${name}`, fileUrl, outcome => report(installed[outcome]))
    if (action === 'open') showOutcomes(this.overlays, `打开${name}`, fileUrl)
  }
}
