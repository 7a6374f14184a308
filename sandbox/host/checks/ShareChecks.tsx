/*
 * Tries the picture viewer, the share panel and sharing straight to one channel. Every call passes
 * this page's `react_id` along with its content.
 */
import { toast } from '@/core/message/toast'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { nativeShare } from '@/core/share/nativeShare'
import { previewImages } from '@/core/share/previewImages'
import { Channels } from '@/core/share/ShareConfig'
import { shareToChannel } from '@/core/share/shareToChannel'
import { avatarUrl } from '../../api/pictures/urls'
import { CheckCard } from './CheckCard'

/**
 * Both share buttons use this. The one that names a channel also passes the same address as
 * `card_url`.
 */
const share = { title: '核心服务', desc: '每个服务一个按钮', url: 'https://web.kelto.example/' }

/** What the host's viewer needs for its buttons below the pictures. */
const post = {
  type: 1,
  id: 51301,
  praise_count: 4147,
  comment_count: 166,
  praise_api_url: 'feed/v5/like?fid=51301&like=_LIKE_',
  spread_schema: screenRoute('ContentSharePanelPage'),
  comment_schema: screenRoute('FeedDetailPage', { id: 51301 }),
}

export function ShareChecks() {
  const { react_id } = usePageContext()
  // Makes a press handler for a number of pictures, so nothing opens while the card is drawn. The
  // pictures are avatars counted up from 1001: `preview(4)` shows 1001 to 1004.
  const preview = (count: number) => () =>
    previewImages({
      react_id,
      idx: 1,
      images: Array.from({ length: count }, (_, index) => ({ url: avatarUrl(1001 + index), x: 800, y: 800 })),
      pageX: 16,
      pageY: 200,
      img_width: 110,
      img_height: 110,
      actionBarData: post,
    })

  return (
    <CheckCard
      title="图片和分享"
      buttons={{
        预览四张: preview(4),
        预览六张: preview(6),
        分享面板: () => nativeShare({ react_id, ...share }),
        // The callback learns whether the share went through, and a toast tells either outcome.
        分享到动态: () =>
          shareToChannel(react_id, { card_url: share.url, ...share }, Channels.KeltoFeed, shared =>
            toast(shared ? '分享成功' : '暂无法分享'),
          ),
      }}
    />
  )
}
