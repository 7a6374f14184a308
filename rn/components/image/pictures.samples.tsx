/*
 * Lists samples of the picture components, each a name with its states, and exports them as one
 * array. Components that need only props go through `samplesOf`; those that need a frame, a row or
 * neighbours are written out as elements. The addresses and sizes at the top are shared, so that a
 * picture that loads and one that fails can be compared in the same box. `Preview` is the one
 * sample with behaviour of its own: a tap measures the picture and hands the result to the host.
 */
import { type ComponentRef, useRef } from 'react'
import { Image } from 'react-native'
import { CaptionedIllustration } from '@/components/image/CaptionedIllustration'
import { ChosenPicture } from '@/components/image/ChosenPicture'
import { EmojiImage } from '@/components/image/EmojiImage'
import { FallbackImage } from '@/components/image/FallbackImage'
import { IndexedImageMap, LikeIconImage, UploadStatusIcons } from '@/components/image/inlinePictures'
import { PlaceholderImage } from '@/components/image/PlaceholderImage'
import { fetchImageLayoutInfo, nativeOpenImages } from '@/components/image/previewPicture'
import { SmallIconImage } from '@/components/image/SmallIconImage'
import { SpacedImage } from '@/components/image/SpacedImage'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { usePageContext } from '@/core/page/PageContext'
import { getResourceUri } from '@/core/share/getResourceUri'
import corner from '@/resource/kit/badge/follow.png'
import ground from '@/resource/kit/people/ground.png'

/**
 * `Frame` has the same 160 by 100 as `style` below, so a picture with that style fills it exactly.
 */
const { Row, Frame, Plain } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }),
  Frame: view({ width: 160, height: 100 }),
  Plain: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

const picture = '/api/pictures/post/51301/1.svg'
const avatar = '/api/pictures/avatar/1001.svg'
/**
 * Feeds the states named 打不开, in which a component has to show what it does when loading fails.
 */
const broken = '/api/pictures/none.svg'
const style = { width: 160, height: 100, borderRadius: 8 }
const small = { width: 24, height: 24 }

/**
 * A tap runs two steps in order: measure where the picture stands, then open the preview from
 * there.
 */
function Preview() {
  const { react_id } = usePageContext()
  const view = useRef<ComponentRef<typeof Image>>(null)
  const open = async () => {
    // The sizes are in pixels and are halved on the way: 1080 by 1080 reaches the host as 540 by
    // 540.
    const found = await fetchImageLayoutInfo({ ref: view.current, selectImageX: 1080, selectImageY: 1080 })
    // `found` brings the `layout`. It is undefined when the host has no preview or the picture is
    // no longer mounted, and then the tap does nothing.
    if (found) nativeOpenImages({ react_id, offset: 0, images: [{ url: picture }], feed: {}, ...found })
  }
  return (
    <KTTouchableOpacity accessibilityLabel="看大图" onPress={open}>
      <Image ref={view} source={{ uri: picture }} style={style} />
    </KTTouchableOpacity>
  )
}

/**
 * `alsoCalled` names further exports that an entry shows under its own name. In 数字, `flat` turns
 * the eight pairs into sixteen addresses, plain before lit for each number. The addresses serve as
 * React keys there and among the icons, so two equal ones in a row would clash.
 */
const samples: Samples[] = [
  samplesOf(FallbackImage, {
    图片: { source: { uri: picture }, style },
    打不开: { source: { uri: broken }, style },
    没有地址: { source: { uri: '' }, style },
  }),
  {
    name: 'PlaceholderImage',
    states: Object.fromEntries(
      Object.entries({ 图片: picture, 打不开: broken }).map(([state, uri]) => [
        state,
        <Frame key={state}>
          <PlaceholderImage source={{ uri }} defaultSource={ground} style={style} />
        </Frame>,
      ]),
    ),
  },
  {
    name: 'SpacedImage',
    states: {
      '方的、长的': (
        <Row style={{ gap: 0 }}>
          <Plain>林晚</Plain>
          <SpacedImage uri={avatar} size={20} leftSpace={4} />
          <SpacedImage uri={getResourceUri({ url: corner })} size={[30, 16]} leftSpace={8} rightSpace={8} />
          <Plain>昨天</Plain>
        </Row>
      ),
    },
  },
  samplesOf(ChosenPicture, { 平常: { uri: picture, onRemove: () => {} } }),
  samplesOf(CaptionedIllustration, { 平常: { text: '这里还没有内容' } }),
  {
    name: 'previewPicture',
    alsoCalled: ['fetchImageLayoutInfo', 'nativeOpenImages'],
    inline: true,
    states: { 点一下看大图: <Preview /> },
  },
  {
    name: 'inlinePictures',
    alsoCalled: [
      'UploadStatusIcons',
      'LikeIconImage',
      'IndexedImageMap',
      'SmallIconImage',
      'EmojiImage',
      'EmojiImageTable',
      'DrefImage',
    ],
    states: {
      '上传、赞、表情': (
        <Row>
          {[...Object.values(UploadStatusIcons), LikeIconImage.image].map(uri => (
            <Image key={uri} source={{ uri }} resizeMode="contain" style={small} />
          ))}
          <SmallIconImage />
          <EmojiImage code="[微笑]" />
        </Row>
      ),
      数字: (
        <Row>
          {Object.values(IndexedImageMap)
            .flat()
            .map(uri => (
              <Image key={uri} source={{ uri }} style={small} />
            ))}
        </Row>
      ),
    },
  },
]
export default samples
