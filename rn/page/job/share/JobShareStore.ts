import { makeObservable, observable, runInAction, when } from 'mobx'
import { createRef } from 'react'
import type { CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { openSchema } from '@/core/navigation/openSchema'
import { withoutCredentials } from '@/core/request/withoutCredentials'
import { decideChannle } from '@/core/share/getShareOptions'
import { type Channel, Channels, getShareChannelData, type ShareEntry } from '@/core/share/ShareConfig'
import { getPingSchema } from '@/core/tracking/pingUrls'
import { gte } from '@/core/version/gte'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { jobShareText } from '@/page/job/share/jobShareText'
import { ContentShareHelper } from '@/page/post/actions/contentShare'

/** A channel that was picked. */
export interface JobShareOption extends ShareEntry {
  share_channel: Channel
  /** It opens this in the place of sharing. */
  target?: string
  click_pings: readonly string[]
}

type Picked = Pick<JobShareOption, 'share_channel' | 'target'>

/** The job, and the page that shares it. */
interface JobShareInfo extends JobCardRecord {
  react_id: string
  fid?: number | string
  fr?: string
  isShowShare?: string
}

const quality = 0.8
const boardPing = (fields: object) => getPingSchema('share_board_selct', { category: 10, ...fields })

/** A job as a poster or as a link, and the ways out of the app for both. */
export class JobShareStore {
  readonly tabs = ['职位详情', '职位链接'] as const
  /** 0 the poster, 1 the link. */
  tab_index = 0
  /** The poster as a file. Empty until it has been taken, and when that failed. */
  capture_uri = ''
  /** It has been taken, or has failed. */
  isTaken = false
  /** The app is recent enough to post the poster, and to save it. */
  version = false
  readonly poster = createRef<CaptureFrameHandle>()

  constructor(version?: string) {
    makeObservable(this, {
      tab_index: observable,
      capture_uri: observable,
      isTaken: observable,
      version: observable,
    })
    this.setVersion(Boolean(gte(version, '6.0.72')))
  }

  get support_share() {
    return Boolean(KeltoNative.shareImageToChannel)
  }

  readonly setVersion = (version: boolean) => runInAction(() => (this.version = version))
  readonly setTab = (index: number) => runInAction(() => (this.tab_index = index))
  readonly setCaptureUri = (uri: string) => runInAction(() => (this.capture_uri = uri))
  readonly clean = () => this.setCaptureUri('')

  /** Takes the poster once its pictures are there. */
  readonly capture = async () => {
    this.clean()
    this.setCaptureUri((await this.poster.current?.capture(quality)) ?? '')
    runInAction(() => (this.isTaken = true))
  }

  /** The poster, for whoever cannot do without it: one that failed is taken again. */
  private async getImage() {
    await when(() => this.isTaken)
    if (!this.capture_uri) await loading('正在生成图片', this.capture())
    if (!this.capture_uri) toast('图片处理失败')
    return this.capture_uri
  }

  /** What the board offers below a form. Whether there is a post about the job makes no difference. */
  readonly share_data = (_hasPost = false, index = 0) => {
    const isPoster = index === 0
    const hasOwn = isPoster && this.version
    const channels = [
      Channels.WeiXinCircle,
      Channels.WeiXinFriend,
      Channels.AliDingDing,
      Channels.ZiJieLark,
      Channels.CompanyWeiXin,
      ...(hasOwn ? [Channels.KeltoFeed] : []),
      Channels.KeltoFriend,
      Channels.QQ,
      Channels.SinaWeiBo,
      ...(isPoster ? [] : [Channels.CopyLink]),
      ...(hasOwn ? [Channels.DownloadImg] : []),
    ]
    return {
      show_pings: [getPingSchema('share_board_open', { category: 10, type: 'click' })],
      cancel_pings: [boardPing({ share_channel: 0 })],
      share_options: channels.flatMap(share_channel => {
        const entry = getShareChannelData(share_channel) as JobShareOption
        return entry.id ? { ...entry, click_pings: [boardPing({ share_channel })] } : []
      }),
    }
  }

  /** Does what was picked below the form in view. `done` runs once the poster was saved. */
  readonly pick = (option: Picked, info: JobShareInfo, done: () => void) => {
    const { share_channel } = option
    if (share_channel === Channels.DownloadImg) return this.handleDownload(info, done)
    if (this.tab_index === 1)
      return share_channel === Channels.KeltoFeed ? this.shareByFeed(option, info) : this.shareByV5(option, info)
    if (share_channel === Channels.CopyLink) return this.shareByV5(option, info)
    return share_channel === Channels.KeltoFeed ? this.shareImgByFeed(option, info) : this.share(option, info)
  }

  readonly handleDownload = async (context: JobShareInfo, share_callback: () => void) => {
    if (!KeltoNative.save_image) return
    const image = await this.getImage()
    const share_channel = Channels.DownloadImg
    if (image) ContentShareHelper.ContentShareImage({ context, image, share_channel, share_callback })
  }

  /** The poster into a chat, or wherever the channel leads. */
  readonly share = async ({ share_channel, target }: Picked, { react_id }: JobShareInfo) => {
    if (target) return openSchema('', target)
    const word = decideChannle(share_channel)
    if (!word) return
    if (!this.support_share) return toast('请升级至最新版本！')
    const image = await this.getImage()
    if (image) KeltoNative.shareImageToChannel?.(react_id, image, word, '', () => {})
  }

  /** The poster as a post of the member's. */
  readonly shareImgByFeed = async ({ share_channel }: Picked, context: JobShareInfo) => {
    const image = await this.getImage()
    if (image) ContentShareHelper.ContentShareImage({ context, image, share_channel, fr: context.fr })
  }

  /** The link as a post of the member's. */
  readonly shareByFeed = ({ share_channel }: Picked, info: JobShareInfo) => {
    const { title, desc, url, card } = linkOf(info)
    const { newShareToChannel, shareToChannel } = KeltoNativeFeed
    if (newShareToChannel || shareToChannel) {
      const extra = toJson({ fid: info.fid })
      const kind = { share_type: 'feed', type: 'feed', result: 'ok', can_share: 1 }
      const share_data = { share_channel, ...card, card_desc: desc, ...kind, extra }
      return ContentShareHelper.ContentShareToChannel({ context: info, share_channel, share_data })
    }
    const native_object_data = { type: 'feed_v5', data: card }
    const link = { url, icon_url: info.clogo, title, desc, share_to_feed_callback: true, native_object_data }
    KeltoNative.newShare?.(info.react_id, 1, withoutCredentials(toJson(link)), () => {})
  }

  /** The link into any channel. */
  readonly shareByV5 = ({ share_channel }: Picked, info: JobShareInfo) => {
    const { title, desc, url, card } = linkOf(info)
    const link = {
      title,
      name: '职位',
      desc,
      url,
      icon_url: info.clogo,
      copy_info: { text: url, toast: '复制成功' },
      native_object_data: { type: 'feed_v5', data: card },
    }
    KeltoNative.native_share_v5?.(info.react_id, decideChannle(share_channel) ?? '', withoutCredentials(toJson(link)))
  }
}

function linkOf(job: JobCardRecord) {
  const text = jobShareText(job)
  return { ...text, card: { card_title: text.title, card_url: text.url, card_icon: job.clogo } }
}
