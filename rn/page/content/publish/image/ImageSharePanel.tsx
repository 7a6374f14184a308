/*
 * Draws a share panel over a picture and carries out the channel that is chosen. The address
 * becomes one decoded string, and the preview's load event gives the size. That size brings in a
 * hidden copy of the picture, from which a file is taken unless the address is already a file of
 * the phone. The file goes to the save helper or to the host's share, whose outcome decides
 * whether the panel closes. Closing has two steps: the panel is hidden first, and the caller hears
 * of it on dismissal.
 */
import { useRef, useState } from 'react'
import { CaptureFrame, type CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { FramedImage } from '@/components/image/FramedImage'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { Channels, ShareConfig, type ShareEntry } from '@/core/share/ShareConfig'
import { trackEvent } from '@/core/tracking/trackEvent'
import { type ImageAddress, imageAddressOf, viewAddressOf } from '@/page/content/publish/image/imageAddress'
import { previewSizeOf } from '@/page/content/publish/image/previewSizeOf'
import { shareLocalImage } from '@/page/content/publish/image/shareLocalImage'
import { useLocalImage } from '@/page/content/publish/image/useLocalImage'
import { ContentShareHelper } from '@/page/post/actions/contentShare'
import { SharePanel } from '@/page/post/bar/share/SharePanel'

interface Props extends ImageAddress {
  /** Names the panel's caller in the post that shows the picture. */
  fr?: string
  /** Goes into that post. */
  pub_extra?: unknown
  /** For the record of that post. */
  trackParams?: object
  /** The panel has gone. */
  onClose: () => void
}

const share_options = [
  ShareConfig.DownloadImg,
  ShareConfig.WeiXinFriend,
  ShareConfig.WeiXinCircle,
  ShareConfig.KeltoFeed,
  ShareConfig.KeltoFriend,
  ShareConfig.KeltoCompanyCircle,
  ShareConfig.CompanyWeiXin,
  ShareConfig.AliDingDing,
  ShareConfig.ZiJieLark,
  ShareConfig.SinaWeiBo,
  ShareConfig.QQ,
]
/**
 * Made once, so that the panel gets the same object at each drawing.
 */
const channels = { share_options }
/** Where the picture is taken, off the screen. */
const farBelow = 10_000
const maskStyle = { backgroundColor: 'rgba(0, 0, 0, 0.65)' }

const { Stage, Preview, Missing } = makeParts(() => ({
  // With the panel's own margin, 52 on either side.
  Stage: view({ marginHorizontal: 20 }),
  Preview: netImage({ width: '100%', borderRadius: 8 }),
  Missing: text({ paddingVertical: 120, fontSize: 15, textAlign: 'center', color: '#FFFFFF' }),
}))

/** A picture, such as a poster, above the channels into which it can be shared. It opens by being drawn. */
export function ImageSharePanel({ fr, pub_extra, trackParams, onClose, ...given }: Props) {
  const context = usePageContext()
  const address = imageAddressOf(given)
  const uri = viewAddressOf(address)
  const frame = useRef<CaptureFrameHandle>(null)
  const [isVisible, setVisible] = useState(true)
  // Kept beside the state because `share` goes on after an await with the values of an older
  // drawing, where `isVisible` would still be true.
  const isOpen = useRef(true)
  // Undefined until the preview has loaded, so it also serves as the sign that a picture can be
  // taken.
  const [size, setSize] = useState<ReturnType<typeof previewSizeOf>>()
  const [hasFailed, setFailed] = useState(false)
  const getLocalImage = useLocalImage({ address, frame, isLoaded: size !== undefined })

  const close = () => {
    isOpen.current = false
    setVisible(false)
  }
  const closeSoon = () => setTimeout(close, 200)

  async function share({ id: share_channel }: ShareEntry) {
    if (!address) {
      toast('图片地址为空')
      return closeSoon()
    }
    // An empty path means that the member has already been told why; the panel then stays for
    // another try.
    const image = await getLocalImage(true)
    // Cancelled while the picture was taken.
    if (!image || !isOpen.current) return
    if (share_channel === Channels.DownloadImg)
      return ContentShareHelper.ContentShareImage({ context, image, share_channel })

    // A channel without a word for the host asks the host nothing and counts as ended, which
    // closes the panel.
    const word = ContentShareHelper.getNativeChannel(share_channel)
    const outcome = word ? await shareLocalImage(image, word, { fr, pub_extra }) : 'ended'
    if (outcome === 'posted') trackEvent('activity_post_publish_success', trackParams)
    // Only "open" keeps the panel, so that another channel can be chosen.
    if (outcome !== 'open') closeSoon()
  }

  // Until the size is known the preview keeps the ratio 375 to 667, and no frame exists to take a
  // picture from. A picture of 1500 by 1000 then gives the ratio 1.5 and a hidden copy of 750 by
  // 500.
  return (
    <>
      <SharePanel
        visible={isVisible}
        data={channels}
        maskStyle={maskStyle}
        onChoose={share}
        onClose={close}
        onDismiss={onClose}
      >
        <Stage>
          {address && !hasFailed ? (
            <Preview
              source={{ uri }}
              accessibilityLabel="要分享的图片"
              onLoad={({ nativeEvent }) => setSize(previewSizeOf(nativeEvent.source))}
              onError={() => setFailed(true)}
              style={{ aspectRatio: size ? size.width / size.height : 375 / 667 }}
            />
          ) : (
            <Missing>{address ? '图片加载失败' : '暂无图片'}</Missing>
          )}
        </Stage>
      </SharePanel>
      {size ? (
        <CaptureFrame ref={frame} hidden style={{ top: farBelow, width: size.width }}>
          <FramedImage uri={uri} style={size} />
        </CaptureFrame>
      ) : null}
    </>
  )
}
