/*
 * Lists samples of the download button and the bar around it. The states of the plain button are
 * not written out: `after` feeds host words to setDownloadStatus, so they change along with
 * downloadSteps.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { AdDownloadBar } from '@/page/ad/download/AdDownloadBar'
import { AdDownloadButton } from '@/page/ad/download/AdDownloadButton'
import { DownloadButtonView } from '@/page/ad/download/DownloadButtonView'
import { notStarted, setDownloadStatus } from '@/page/ad/download/downloadSteps'
import type { AdRecord } from '@/page/record/ad/AdRecord'

const files = 'https://files.ads.example.com'
const running: AdRecord = {
  id: '90201',
  landing_url: 'https://ads.example.com/90201',
  download: {
    download_type: 1,
    url: `${files}/running.apk`,
    app_name: '晨跑记',
    app_size: 48_200_000,
    privacy: 'https://ads.example.com/90201/privacy',
    user_rights: 'https://ads.example.com/90201/rights',
  },
}
/**
 * 'no_target' is what turns INSTALL_DONE into 完成 instead of 打开. The long name has to be shortened
 * in the middle, and the links are taken over from `running`.
 */
const ledger: AdRecord = {
  id: '90202',
  landing_url: 'no_target',
  download: { ...running.download, url: `${files}/broken.apk`, app_name: '小账本：给自由职业者的记账、报税与合同管理' },
}
const nothing = () => {}

/** The button after what the host has said, one word after the other. */
function after(ad: AdRecord, ...words: [fileStatus: string, progress?: number][]) {
  // Each word builds on the state before it. DOWNLOADING 60, DOWNLOAD_ERROR, DOWNLOADING 70 ends
  // at progress 70 but still reads 网络异常, because DOWNLOADING sets no text.
  const state = words.reduce(
    (before, [fileStatus, progress]) => setDownloadStatus(before, { fileStatus, progress }, ad),
    notStarted,
  )
  return { download: { ...state, downloadFile: nothing } }
}

/**
 * DOWNLOADING with 0 differs from not having started: 0 draws an empty fill, while the -1 of
 * notStarted draws none. Both read 立即下载.
 */
const samples: Samples[] = [
  samplesOf(
    DownloadButtonView,
    {
      没有开始: after(running),
      刚刚开始: after(running, ['DOWNLOADING', 0]),
      正在下载: after(running, ['DOWNLOADING', 60]),
      断了: after(running, ['DOWNLOADING', 60], ['DOWNLOAD_ERROR']),
      断了又继续: after(running, ['DOWNLOADING', 60], ['DOWNLOAD_ERROR'], ['DOWNLOADING', 70]),
      等待安装: after(running, ['DOWNLOAD_DONE']),
      可以打开: after(running, ['INSTALL_DONE']),
      没有可打开的: after(ledger, ['INSTALL_DONE']),
    },
    { inline: true },
  ),
  samplesOf(AdDownloadButton, { 平常: { newAdStyle: running, handlePing: nothing } }, { inline: true }),
  samplesOf(AdDownloadBar, {
    平常: { newAdStyle: running, handlePing: nothing, onPressCard: nothing },
    名字很长: { newAdStyle: ledger, handlePing: nothing, onPressCard: nothing },
    窄: { newAdStyle: ledger, handlePing: nothing, onPressCard: nothing, style: { width: 252 } },
    只有名字: {
      newAdStyle: { id: '90203', download: { url: `${files}/walks.apk`, app_name: '慢走' } },
      handlePing: nothing,
      onPressCard: nothing,
    },
  }),
]
export default samples
