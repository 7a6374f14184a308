/*
 * Shows a picture in the share panel, with the rows of places it can go to. The rows depend on the
 * kind of content: a post gets them from the list of channels here, an anonymous one from
 * `getPicShareData`. A choice is only handed to `onClickShareItem`; the sharing itself is left to
 * the caller.
 */
import { type ReactNode, useState } from 'react'
import { Channels } from '@/core/share/ShareConfig'
import { ContentShareHelper } from '@/page/post/actions/contentShare'
import type { PanelEntry } from '@/page/post/actions/panelEntries'
import type { SharePanelRows } from '@/page/post/bar/share/ShareBoard'
import { SharePanel } from '@/page/post/bar/share/SharePanel'
import { getPicShareData } from '@/page/post/share/gossipPanelData'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import { generateFeedHash } from '@/page/record/feed/getItemKey'

interface Props {
  visible: boolean
  /** The post. */
  content: { id?: number | string }
  /** The comment that the picture shows. */
  cmt?: Partial<CommentRecord>
  /** 1 for a post, 2 for an anonymous one. */
  content_type: 1 | 2
  onClickShareItem: (entry: PanelEntry) => void
  onClose: () => void
  /** The picture. */
  children: ReactNode
}

/**
 * Applies to ordinary posts only; the rows of anonymous ones don't pass through it.
 */
const channels = [
  Channels.DownloadImg,
  Channels.WeiXinFriend,
  Channels.WeiXinCircle,
  Channels.KeltoFeed,
  Channels.KeltoFriend,
  Channels.CompanyWeiXin,
  Channels.AliDingDing,
  Channels.ZiJieLark,
  Channels.SinaWeiBo,
  Channels.QQ,
]

/** A picture of a post or a comment, and where it can go. */
export function PictureSharePanel({ content, cmt, content_type, onClickShareItem, ...panel }: Props) {
  const { id } = content
  // The function is passed, not called, so one id is made when the panel mounts and kept through
  // later renders. Calling it on each render would give the entries of one opening different ids.
  const [operation_id] = useState(generateFeedHash)
  // `cmt_id` is undefined when the post itself is shared.
  const pingParam = { operation_id, cmt_id: cmt?.id }
  // The anonymous post's id travels as `gid` inside the ping parameters, while an ordinary one is
  // passed as `id` beside them.
  const rows: SharePanelRows<PanelEntry> =
    content_type === 2
      ? (getPicShareData({ pingParam: { ...pingParam, gid: id } }) as SharePanelRows<PanelEntry>)
      : { share_options: ContentShareHelper.GetContentPanelData({ channels, id, operation_id, pingParam }) }
  // `panel` carries the visibility, the closing and the picture as children.
  return <SharePanel {...panel} data={rows} title="分享图片" onChoose={onClickShareItem} />
}
