/*
 * Builds what the share panel of a company needs: the rows of channels with the event to record
 * when it shows, and the card that others receive. The card's link carries webcid and a mark that
 * the visit came from sharing.
 */
import { deployment } from '@/core/config/deployment'
import { Channels } from '@/core/share/ShareConfig'
import { getPingSchema } from '@/core/tracking/pingUrls'
import { appendParams } from '@/core/util/urls'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { GetBaseChannelData } from '@/page/post/actions/panelEntries'

/**
 * The order here is the order in the panel. A channel for which GetBaseChannelData has nothing is
 * left out of its row.
 */
const rows = {
  share_options: [
    Channels.WeiXinFriend,
    Channels.WeiXinCircle,
    Channels.CompanyWeiXin,
    Channels.AliDingDing,
    Channels.ZiJieLark,
    Channels.QQ,
  ],
  function_options: [Channels.CopyLink],
}

/** The rows of the share panel. */
export const companyShareRows = (webcid?: string) => ({
  share_options: rows.share_options.flatMap(channel => GetBaseChannelData(channel) ?? []),
  function_options: rows.function_options.flatMap(channel => GetBaseChannelData(channel) ?? []),
  show_pings: [getPingSchema('company_index_show', { webcid })],
})

/** What others get. */
export const companyShareCard = ({ name, clogo }: CompanyCardRecord, webcid?: string) => ({
  card_title: name,
  card_desc: '求职跳槽新宝典，最靠谱公司信息全知道！',
  card_url: appendParams(`${deployment.public_web}bizjobs/company`, { webcid, fr: 'share' }),
  card_icon: clogo,
})
