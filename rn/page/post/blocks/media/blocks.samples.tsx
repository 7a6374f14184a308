/*
 * Sets up the media blocks with made-up data, one entry per component and one named state per case
 * worth looking at. The helpers at the top build pictures, comments and refusal choices, which the
 * states share and spread with small changes. Taps on comments and refusal items end in a toast,
 * so nothing is sent.
 */
import { View } from 'react-native'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { CardUnwill } from '@/page/post/blocks/media/CardUnwill'
import { CooperationPostCard } from '@/page/post/blocks/media/CooperationPostCard'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { HotBlock } from '@/page/post/blocks/media/HotBlock'
import { PostMedia } from '@/page/post/blocks/media/PostMedia'
import { QuickCommentRow } from '@/page/post/blocks/media/QuickCommentRow'
import { TopicList } from '@/page/post/blocks/media/TopicList'
import { sampleVideos } from '@/page/post/video/sampleVideos'

/**
 * Nine names, so `pictures` can be asked for nine at most; a tenth would have `undefined` in its
 * address.
 */
const files = ['51004/1', '51014/1', '51014/2', '51004/2', '51014/3', '51001/1', '51004/3', '51014/4', '51006/1']
const shapes = [
  { w: 1200, h: 800 },
  { w: 900, h: 1200 },
  { w: 1000, h: 1000 },
] as const
/**
 * The shapes come round every three: index 4 has 4 % 3 = 1 and is 900 by 1200. So `pictures(1)` is
 * a wide picture and `picture(1)` a tall one.
 */
const picture = (index: number) => ({ url: `/api/pictures/post/${files[index]}.svg`, ...shapes[index % 3] })
const pictures = (count: number) => Array.from({ length: count }, (_, index) => picture(index))

const target = 'vornkelto://rct?component=KitPage&folder=page/post/blocks/media'
const quick = {
  avatar: '/api/pictures/avatar/1001.svg',
  option: ['恭喜恭喜！', '沾沾喜气', '求带[赞]', '一起加油，年底见'],
}
const onSend = (text: string) => toast(`发送：${text}`)

const unwills = {
  unwill_v2: {
    items: [
      { text: '不想看到此内容', type: 1 },
      { text: '内容重复', type: 2 },
    ],
  },
}
/**
 * The control is put in a box of fixed height, which is why CardUnwill has a hand-written entry
 * below instead of going through `samplesOf` with bare props.
 */
const corner = (control: 'panel' | 'button' | 'corner') => (
  <View style={{ height: 44 }}>
    <CardUnwill data={unwills} control={control} hasDesc onClickUnwillItem={({ text }) => toast(text ?? '')} />
  </View>
)

/**
 * The single pictures reach different branches of `shapeOf`: 1200 / 800 = 1.5 takes 0.72 of the
 * width, 900 / 1200 = 0.75 takes half, and 900 / 6000 = 0.15 is held at 0.7. Without `isHidden:
 * false` the grid stops at three pictures.
 */
const samples: Samples[] = [
  samplesOf(FeedImageGrid, {
    一张横图: { images: pictures(1) },
    一张竖图: { images: [picture(1)] },
    一张长图: { images: [{ ...picture(1), h: 6000 }] },
    一张切方: { images: pictures(1), single_mode: 'square' },
    两张: { images: pictures(2) },
    三张: { images: pictures(3) },
    列表里九张: { images: pictures(9) },
    四张: { images: pictures(4), isHidden: false },
    五张: { images: pictures(5), isHidden: false },
    九张: { images: pictures(9), isHidden: false },
    打不开: { images: [{ url: '/videos/none.webp' }, picture(1)] },
  }),
  samplesOf(PostMedia, {
    视频: { feed: {}, post: { video: sampleVideos.wide, imgs: pictures(2) }, list_width: 320 },
    图片: { feed: {}, post: { imgs: pictures(4) }, list_width: 320 },
  }),
  samplesOf(QuickCommentRow, {
    动态: { data: quick, onSend },
    心情: { look: 'plainMood', data: quick, onSend },
    没有头像: { look: 'friendShell', data: { ...quick, avatar: undefined }, onSend },
    通知: { look: 'notice', data: quick, onSend },
  }),
  samplesOf(HotBlock, {
    平常: { data: { title: '热议', text: '年终奖要不要提前发？3.2 万人在聊', target } },
    只有文字: { data: { text: '这条动态正在被很多人讨论，快来看看大家都怎么说的吧' } },
  }),
  samplesOf(TopicList, {
    平常: {
      topics: [
        { id: 1, name: '远程办公一周年', target },
        { id: 2, name: '晒晒我的工位' },
      ],
    },
  }),
  samplesOf(CooperationPostCard, {
    平常: {
      feed: {
        style1: {
          cooperation_card: {
            title: '寻找华东区渠道伙伴',
            desc: '企业软件 · 上海',
            target,
            button: { text: '洽谈中' },
          },
        },
      },
    },
    只有标题: { dark: true, feed: { style46: { cooperation_card: { title: '求购二手会议桌椅二十套', target } } } },
  }),
  { name: 'CardUnwill', states: { 旧: corner('panel'), 新: corner('button'), 通知: corner('corner') } },
]
export default samples
