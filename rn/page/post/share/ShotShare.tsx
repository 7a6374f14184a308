import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { CaptureFrame, type CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import type { Channel } from '@/core/share/ShareConfig'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { ContentShareHelper } from '@/page/post/actions/contentShare'
import { PictureSharePanel } from '@/page/post/share/PictureSharePanel'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

export interface Shot {
  /** "card" for the post, "cmt" for a comment with its post. */
  type: 'card' | 'cmt'
  cmt?: Partial<CommentRecord>
  /** Where it goes. Otherwise the member chooses, and sees the picture before. */
  toChannel?: Channel
  fr?: string
}

export interface ShotShareHandle {
  show: (shot?: Shot) => void
}

interface AskedShot {
  react_id: string
  type: Shot['type']
  info?: Partial<CommentRecord>
  toChannel?: number
  fr?: string
}

interface Props {
  ref?: Ref<ShotShareHandle>
  /** The post. */
  content: { id?: number | string }
  /** 1 for a post, 2 for an anonymous one. */
  content_type: 1 | 2
  /** Where the code in the picture leads. Nothing when the post may not be shared, which the member has been told. */
  askLink: (shot: Shot) => Promise<string | undefined>
  /** The page asks for a picture by this event. */
  asked: { hear: (listener: (shot: AskedShot) => void) => () => void }
  /** The side of the code, which some make smaller where it leads to the post itself. */
  codeSize?: (link: string) => number
  /** What the picture shows. */
  draw: (shot: Shot) => ReactNode
}

/** Shares a post, or a comment under it, as a picture. */
export function ShotShare({ ref, content, content_type, askLink, asked, codeSize, draw }: Props) {
  const context = usePageContext()
  const { react_id } = context
  const [shot, setShot] = useState<Shot & { short_share_url: string }>()
  const [show_shot_screen, setShown] = useState(false)
  const isShown = useRef(false)
  isShown.current = show_shot_screen
  const ScreenShot = useRef<CaptureFrameHandle>(null)

  const show = async (wanted: Shot = { type: 'card' }) => {
    if (content.id === undefined) return
    const short_share_url = await loading('正在生成图片', askLink(wanted))
    if (short_share_url === undefined) return
    setShot({ ...wanted, short_share_url })
    setShown(true)
  }
  useImperativeHandle(ref, () => ({ show }))

  const showLatest = useEffectEvent(show)
  useEffect(
    () =>
      asked.hear(({ info, toChannel, ...shot }) => {
        if (isSameId(shot.react_id, react_id))
          showLatest({ type: shot.type, cmt: info, toChannel: toChannel as Channel | undefined, fr: shot.fr })
      }),
    [asked, react_id],
  )

  const onShareFinish = async ({ share_channel }: { share_channel: Channel }) => {
    const image = await loading('正在生成图片', ScreenShot.current?.capture())
    // Cancelled while the picture was taken, or shared by an earlier tap.
    if (!isShown.current) return
    if (!image) {
      toast('图片处理失败')
      return
    }
    setShown(false)
    ContentShareHelper.ContentShareImage({ context, image, share_channel, fr: shot?.fr })
  }
  const send = useEffectEvent(onShareFinish)
  useEffect(() => {
    if (show_shot_screen && shot?.toChannel) send({ share_channel: shot.toChannel })
  }, [show_shot_screen, shot])

  if (!shot) return null
  const { cmt, toChannel, short_share_url } = shot
  const frame = (
    <CaptureFrame
      ref={ScreenShot}
      share_url={short_share_url}
      qr_size={codeSize?.(short_share_url)}
      hidden={Boolean(toChannel)}
      style={corners}
    >
      {draw(shot)}
    </CaptureFrame>
  )
  if (toChannel) return show_shot_screen ? frame : null
  return (
    <PictureSharePanel
      visible={show_shot_screen}
      content={content}
      cmt={cmt}
      content_type={content_type}
      onClickShareItem={onShareFinish}
      onClose={() => setShown(false)}
    >
      {frame}
    </PictureSharePanel>
  )
}

const corners = { overflow: 'hidden', borderRadius: 12 } as const
