import { toJson } from '@/core/host/Json'
import type { DownloadRequest } from '@/core/host/methods/AdMethods'
import type { Emit } from './broadcast'
import type { Overlays } from './Overlays'
import { showOutcomes } from './showOutcomes'

const installed = { success: 'INSTALL_DONE', failure: 'INSTALL_ERROR', cancel: 'INSTALL_CANCEL' }

/** The apps that ads offer. A download takes a while, and only a real phone could install what it brings. */
export class Downloads {
  private readonly running = new Map<string, ReturnType<typeof setTimeout>>()

  constructor(
    private readonly overlays: Overlays,
    private readonly emit: Emit,
  ) {}

  handle({ id = '', fileUrl = '', title = '应用', action }: Partial<DownloadRequest>) {
    const report = (fileStatus: string, error = '') =>
      this.emit('action.update.download_file.status', { data: toJson({ id, fileUrl, fileStatus, error }) })
    clearTimeout(this.running.get(fileUrl))

    if (action === 'download') {
      report('DOWNLOADING')
      this.running.set(
        fileUrl,
        setTimeout(() => report('DOWNLOAD_DONE'), 3000),
      )
    }
    // There is no other word for a download that stands still.
    if (action === 'pause') report('DOWNLOAD_ERROR', '已暂停下载')
    if (action === 'install')
      showOutcomes(this.overlays, `安装${title}`, fileUrl, outcome => report(installed[outcome]))
    if (action === 'open') showOutcomes(this.overlays, `打开${title}`, fileUrl)
  }
}
