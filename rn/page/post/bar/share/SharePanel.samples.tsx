/*
 * Shows the share panel with both rows and with either one alone, each opened by a button. The
 * entries come from the same channel table as real panels, so the samples follow its texts and
 * icons.
 */
import { ByButton } from '@/components/sample/ByButton'
import type { Samples } from '@/components/sample/Samples'
import { Channels } from '@/core/share/ShareConfig'
import { GetBaseChannelData, type PanelChannel } from '@/page/post/actions/panelEntries'
import type { SharePanelRows } from '@/page/post/bar/share/ShareBoard'
import { SharePanel } from '@/page/post/bar/share/SharePanel'

const { WeiXinFriend, WeiXinCircle, CompanyWeiXin, AliDingDing, ZiJieLark, SinaWeiBo, QQ, KeltoFriend } = Channels
/**
 * A channel without an entry is dropped instead of leaving a hole in the row.
 */
const row = (...channels: PanelChannel[]) => channels.flatMap(channel => GetBaseChannelData(channel) ?? [])
const outside = row(WeiXinFriend, WeiXinCircle, CompanyWeiXin, AliDingDing, ZiJieLark, SinaWeiBo, QQ, KeltoFriend)
const functions = row(Channels.CopyLink, Channels.Complain, { type: Channels.Collection, anti: true })

/**
 * Choosing and cancelling both just hide the panel; nothing is shared from here.
 */
const panel = (data: SharePanelRows<(typeof outside)[number]>) => (
  <ByButton>{(visible, hide) => <SharePanel visible={visible} data={data} onChoose={hide} onClose={hide} />}</ByButton>
)

export default {
  name: 'SharePanel',
  alsoCalled: ['ContentSharePanel'],
  inline: true,
  states: {
    两行: panel({ share_options: outside, function_options: functions }),
    只有渠道: panel({ share_options: outside }),
    只有功能: panel({ function_options: functions }),
  },
} satisfies Samples
