/*
 * Sample states of the carousel components, gathered in one exported list by component name and
 * state label. The constants above the list supply slides, pictures, people and slot geometry, and
 * several states share them, so a change to one can alter samples of other components. Most states
 * are plain elements or go through `onStage`; `ByHand` is a component because it needs a ref.
 */
import { type ComponentProps, useRef } from 'react'
import { Alert, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { AvatarSlotsView } from '@/components/carousel/AvatarSlotsView'
import { BannerCarousel } from '@/components/carousel/BannerCarousel'
import { Carousel } from '@/components/carousel/Carousel'
import { SlideDownTip } from '@/components/carousel/SlideDownTip'
import { SnapCarousel } from '@/components/carousel/SnapCarousel'
import { SwiperParts } from '@/components/carousel/SwiperParts'
import { type RollingHandle, VerticalRollingView } from '@/components/carousel/VerticalRollingView'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import { faces } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import tip from '@/resource/kit/badge/tip.png'

/**
 * `Words` also serves the rolling view's own line and the snapping cards. The two dots differ only
 * in opacity and take the same room: 4 wide plus 2 on either side, 8 in all.
 */
const { Slide, Words, Dot, ActiveDot } = makeParts(tokens => ({
  Slide: view({
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tokens['tag-selected-bg'],
  }),
  Words: text({ fontSize: 17, color: tokens['common-blue'] }),
  Dot: view({ width: 4, height: 4, marginHorizontal: 2, borderRadius: 2, opacity: 0.4, backgroundColor: 'white' }),
  ActiveDot: view({ width: 4, height: 4, marginHorizontal: 2, borderRadius: 2, backgroundColor: 'white' }),
}))

/**
 * Gives at most four slides, however large `count` is. The names double as keys, so they have to
 * differ.
 */
const slides = (count: number) =>
  ['第一张', '第二张', '第三张', '第四张'].slice(0, count).map(name => (
    <Slide key={name}>
      <Words>{name}</Words>
    </Slide>
  ))
const carousel = (props: ComponentProps<typeof Carousel>) => onStage(<Carousel {...props} />)

/**
 * `BannerCarousel` takes these whole, while the sample with its own dots uses just the addresses,
 * which are its keys too. The single swiper item shows the second entry, so the list needs at
 * least two.
 */
const pictures = ['51301/1', '51301/2', '51303/1'].map(id => ({
  image: `/api/pictures/post/${id}.svg`,
  title: `横幅 ${id}`,
}))

/**
 * Six names against the four slots below leave two people waiting for a place; the sample with too
 * few takes only the first two.
 */
const names = ['林晚', '贺知遥', '沈嘉禾', '顾明朗', '周一诺', '叶知秋']
/**
 * The fallback keeps `icon` a string should there be fewer faces than names; `RollingItem` then
 * draws no picture for the empty one.
 */
const people = names.map((name, index) => ({ name, icon: faces[index] ?? '' }))
const news = people.slice(0, 3).map(({ name, icon }) => ({
  uri: icon,
  content: `${name} 刚刚开通了会员，正在看你的主页和最近的动态`,
}))

/**
 * Nothing rolls at first, since `startNow` is not given; the button starts it through the handle.
 * Further presses change nothing, because the view merely sets a flag that is already true. Two
 * items are the fewest that roll. The empty `onClick` replaces the default, which would open an
 * alert.
 */
function ByHand() {
  const view = useRef<RollingHandle>(null)
  return (
    <View style={{ gap: 8 }}>
      <VerticalRollingView ref={view} data={news.slice(0, 2)} stayTime={1500} viewHeight={32} onClick={() => {}} />
      <Button type="button_s_exact_gray_round" onClick={() => view.current?.startTimer()}>
        开始
      </Button>
    </View>
  )
}

/**
 * Describes a slot and the way from it to `next`. `top` centres it in a height of 56: a width of
 * 44 gives 6. The path is measured between centres, relative to the slot's own: from left 64,
 * width 44 to left 0, width 56 it is 28 - 86 = -58. As all centres lie at the same height, `y`
 * stays 0. `input_range` needs one entry for each path point.
 */
const slot = (left: number, width: number, next: { left: number; width: number }) => ({
  left,
  top: (56 - width) / 2,
  width,
  height: width,
  input_range: [0, 1],
  path_points: [
    { x: 0, y: 0, width },
    { x: next.left + next.width / 2 - left - width / 2, y: 0, width: next.width },
  ],
})
/**
 * Each slot after the first leads to the `left` and `width` of the one before it, so whoever moves
 * a slot must also change the target in the next line. The first leads out to the left: its centre
 * goes from 28 to -8, which makes `x` -36, while it shrinks from 56 to 40.
 */
const slots = [
  slot(0, 56, { left: -28, width: 40 }),
  slot(64, 44, { left: 0, width: 56 }),
  slot(116, 36, { left: 64, width: 44 }),
  slot(160, 28, { left: 116, width: 36 }),
]

const { SwiperWrap, SwiperItem, ImageItem } = SwiperParts

/**
 * `satisfies` checks the list against `Samples` without widening its type. The centred rolling
 * sample has a single item and no `onClick`, so it stands still and a press opens the default
 * alert. The tip without a text draws nothing at all.
 */
export default [
  {
    name: 'Carousel',
    states: {
      自动: carousel({ autoplay: true, children: slides(4) }),
      两张: carousel({ autoplay: true, autoplayTimeout: 2, children: slides(2) }),
      不循环: carousel({ loop: false, showsButtons: true, children: slides(3) }),
      只有一张: carousel({ autoplay: true, showsPagination: false, children: slides(1) }),
      自己的点: onStage(
        <View style={{ marginHorizontal: 12, borderRadius: 7, overflow: 'hidden' }}>
          <Carousel dot={<Dot />} activeDot={<ActiveDot />} paginationStyle={{ bottom: 4 }}>
            {pictures.map(({ image }) => (
              <ImageItem key={image} source={{ uri: image }} />
            ))}
          </Carousel>
        </View>,
      ),
    },
  },
  {
    name: 'BannerCarousel',
    states: {
      三张: onStage(<BannerCarousel banners={pictures} onPress={({ title }) => Alert.alert(title)} />),
      一张: onStage(<BannerCarousel banners={pictures.slice(0, 1)} />),
    },
  },
  {
    name: 'SwiperParts',
    states: {
      一张: onStage(
        <SwiperWrap>
          <SwiperItem style={{ width: 335 }}>
            <ImageItem source={{ uri: pictures[1]?.image }} />
          </SwiperItem>
        </SwiperWrap>,
      ),
    },
  },
  {
    name: 'VerticalRollingView',
    states: {
      三条: <VerticalRollingView startNow data={news} stayTime={2000} viewHeight={40} onClick={() => {}} />,
      两条: <ByHand />,
      居中: <VerticalRollingView data={[{ content: '没有点击处理' }]} viewHeight={32} contentPosition />,
      自己的行: (
        <VerticalRollingView
          startNow
          data={news}
          stayTime={2000}
          viewHeight={24}
          renderLine={({ content }) => <Words numberOfLines={1}>{content}</Words>}
        />
      ),
    },
  },
  {
    name: 'SlideDownTip',
    states: {
      带图标: onStage(
        // Where it comes from is covered.
        <View style={{ top: -28 }}>
          <SlideDownTip
            icon={getResourceUri({ url: tip })}
            text={'今日可免费打招呼 <dref f=13 cs="#AD6500">3</dref> 次'}
          />
        </View>,
        40,
      ),
      没有文字: <SlideDownTip />,
    },
  },
  {
    name: 'AvatarSlotsView',
    states: {
      六人四位: (
        <AvatarSlotsView
          items={people}
          position_configs={slots}
          base_size={56}
          onPress={({ name }) => Alert.alert(name)}
        />
      ),
      人数不够: <AvatarSlotsView items={people.slice(0, 2)} position_configs={slots} base_size={56} />,
    },
  },
  {
    name: 'SnapCarousel',
    states: {
      五张: (
        <SnapCarousel
          data={['甲', '乙', '丙', '丁', '戊']}
          itemWidth={280}
          keyExtractor={name => name}
          renderItem={name => (
            <View style={{ height: 96, padding: 16, borderRadius: 8, backgroundColor: '#EDCD9F' }}>
              <Words>{name}</Words>
            </View>
          )}
        />
      ),
    },
  },
] satisfies Samples[]
