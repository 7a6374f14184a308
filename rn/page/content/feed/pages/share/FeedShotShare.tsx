/*
 * Turns a post or one of its comments into a picture and shares it. A request comes through the
 * reference or the feedShotAsked event, and both end in show, which asks the server for permission
 * and a short link before anything is drawn. With a channel given, the picture is drawn hidden,
 * captured and sent at once. Without one, a panel previews it until the member chooses a channel.
 * Both ways finish in onShareFinish, which needs the frame to be mounted.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { CaptureFrame, type CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { type Channel, Channels } from '@/core/share/ShareConfig'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import { ContentShareHelper } from '@/page/content/feed/actions/contentShare'
import { feedShotAsked } from '@/page/content/feed/actions/scriptEvents'
import { getShareData } from '@/page/content/feed/actions/shareFeed'
import { cannotShare } from '@/page/content/feed/actions/shareInfo'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { CommentSnapshot } from '@/page/content/feed/pages/share/CommentSnapshot'
import { PictureSharePanel } from '@/page/content/feed/pages/share/PictureSharePanel'
import { PostSnapshot } from '@/page/content/feed/pages/share/PostSnapshot'
import { quotedOf } from '@/page/content/feed/pages/share/quotedOf'

interface Shot {
  /** "card" for the post, "cmt" for a comment with its post. */
  type: 'card' | 'cmt'
  /**
   * Wanted when the type is 'cmt', and drawn together with the text and pictures of the post.
   */
  cmt?: Partial<CommentRecord>
  /** Where it goes. Otherwise the member chooses, and sees the picture before. */
  toChannel?: Channel
  fr?: string
}

export interface FeedShotShareHandle {
  show: (shot?: Shot) => void
}

interface Props {
  ref?: Ref<FeedShotShareHandle>
  feed: FeedItem
}

/** Shares a post, or a comment under it, as a picture. It opens by its reference, or when its page asks for it. */
export function FeedShotShare({ ref, feed }: Props) {
  const context = usePageContext()
  const { react_id } = context
  const { id, style1 = {}, common } = feed
  // Stays set after closing, while show_shot_screen alone goes back to false, so the panel can be
  // told to hide and still has its content.
  const [shot, setShot] = useState<Shot & { short_share_url: string }>()
  const [show_shot_screen, setShown] = useState(false)
  const ScreenShot = useRef<CaptureFrameHandle>(null)

  const show = async (asked: Shot = { type: 'card' }) => {
    // The server is asked by id, so a post without one cannot be shared as a picture.
    if (id === undefined) return
    const info = await loading('正在生成图片', getShareData({ channel: Channels.ShareImg, fid: id, fr: asked.fr }))
    if (!info) return
    // Only an exact 1 allows it. The server's own tip is shown if there is one, and a general text
    // otherwise.
    if (info.can_share !== 1) {
      toast(info.tip || cannotShare)
      return
    }
    // A new object for every request, so the effect below runs again even if the same channel is
    // asked for twice.
    setShot({ ...asked, short_share_url: info.card_url ?? '' })
    setShown(true)
  }
  useImperativeHandle(ref, () => ({ show }))

  const showLatest = useEffectEvent(show)
  useEffect(
    () =>
      feedShotAsked.hear(({ info, toChannel, ...asked }) => {
        // The event reaches every mounted sharer that listens, and only the one on the page named
        // in it may answer. The listener stays the same between renders, so it calls showLatest to
        // work with the current feed.
        if (isSameId(asked.react_id, react_id))
          showLatest({ type: asked.type, cmt: info, toChannel: toChannel as Channel | undefined, fr: asked.fr })
      }),
    [react_id],
  )

  const onShareFinish = async ({ share_channel }: { share_channel: Channel }) => {
    // Capturing needs the mounted frame. Without a frame or a picture the member gets a toast, and
    // the shot stays as it is.
    const image = await loading('正在生成图片', ScreenShot.current?.capture())
    if (!image) {
      toast('图片处理失败')
      return
    }
    // Closed after the capture and not before, as the hidden frame is unmounted by this.
    setShown(false)
    ContentShareHelper.ContentShareImage({ context, image, share_channel, fr: shot?.fr })
  }
  const send = useEffectEvent(onShareFinish)
  // Effects run after the render is in place, so the frame and its reference exist when a shot
  // with a channel is sent. Closing runs this again, with show_shot_screen false, and sends
  // nothing.
  useEffect(() => {
    if (show_shot_screen && shot?.toChannel) send({ share_channel: shot.toChannel })
  }, [show_shot_screen, shot])

  if (!shot) return null
  const { type, cmt, toChannel, short_share_url } = shot
  const frame = (
    <CaptureFrame ref={ScreenShot} share_url={short_share_url} hidden={Boolean(toChannel)} style={corners}>
      {type === 'card' ? (
        <PostSnapshot card={style1} cmtCnt={common?.action_bar?.comment_cnt} likeCnt={common?.action_bar?.like_cnt} />
      ) : null}
      {type === 'cmt' ? (
        <CommentSnapshot
          text={style1.is_job_qa ? style1.title : style1.text}
          circle_info={style1.circle_info}
          pic={style1.imgs}
          video={style1.video}
          quote_card={quotedOf(style1)}
          cmt={cmt}
        />
      ) : null}
    </CaptureFrame>
  )
  // With a channel there is no panel, and the hidden frame is mounted just as long as the capture
  // needs it.
  if (toChannel) return show_shot_screen ? frame : null
  return (
    <PictureSharePanel
      visible={show_shot_screen}
      content={feed}
      cmt={cmt}
      content_type={1}
      onClickShareItem={onShareFinish}
      onClose={() => setShown(false)}
    >
      {frame}
    </PictureSharePanel>
  )
}

/**
 * Read when the component renders, which is after the module has loaded, so it may stand below its
 * use.
 */
const corners = { overflow: 'hidden', borderRadius: 12 } as const
