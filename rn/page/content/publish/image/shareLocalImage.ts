import { isIOS } from '@/core/device/isIOS'
import { readRecord } from '@/core/events/formatData'
import { askHost } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { Channels } from '@/core/share/ShareConfig'
import { hostTooOld } from '@/page/post/actions/contentShare'

interface ImagePost {
  /** The source word of the post that shows the picture. */
  fr?: string
  pub_extra?: unknown
}

/** What became of a share: the member's post is online, some other share has ended, or it came to nothing. */
type ShareOutcome = 'posted' | 'ended' | 'open'

/** Hands a picture of this phone to the host's share of a channel. */
export async function shareLocalImage(path: string, word: string, { fr, pub_extra }: ImagePost): Promise<ShareOutcome> {
  if (!KeltoNative.shareImageToChannel) {
    toast(hostTooOld)
    return 'open'
  }
  const extra_infomation = toJson({ link_card_src: 'share', pub_extra: '' })
  const post = { fr, need_toast: 1, imgs: [path], content_text: '', pub_extra, extra_infomation }
  return outcomeOf(await askHost(KeltoNative.shareImageToChannel, '', path, word, toJson(post)))
}

/** What says that the post is online differs from platform to platform. */
const postedStates = () => (isIOS() ? [1] : [0, 3])

export function outcomeOf(shared: unknown): ShareOutcome {
  const { channel, state } = readRecord(shared)
  if (channel !== Channels.KeltoFeed && channel !== 'kelto_feed_v5') return 'ended'
  if (postedStates().includes(state as number)) return 'posted'
  return [0, 1, 2, 3].includes(state as number) ? 'ended' : 'open'
}
