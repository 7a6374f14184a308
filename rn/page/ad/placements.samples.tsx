/*
 * Draws the ad placements in their telling states, each put on a stage by `onStage` or, for the
 * slot block, by `samplesOf`. The ads are built once at module level and varied by spreading, so a
 * change to `offer` or `banner` shows in several samples. `AdView` and `CustomAdCard` are handed
 * no ad here, just the place or row they stand for.
 */
import type { ComponentProps } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { AdBannerSwiper } from '@/page/ad/AdBannerSwiper'
import { AdView } from '@/page/ad/AdView'
import { CustomAdCard } from '@/page/ad/CustomAdCard'
import { JobAdOffer } from '@/page/ad/JobAdOffer'
import { ResourceSlotBlock } from '@/page/ad/ResourceSlotBlock'
import { SearchHomeAdRow } from '@/page/ad/SearchHomeAdRow'

const landing_url = 'https://ads.example.com/90201'
/**
 * The paddings and the picture measures together set the height. On a screen 375 wide the sizes
 * checked in the tests follow (375 - 48 / 2) * 420 / 1280, here about 115.
 */
const banner = (post: string, title: string) => ({
  style_ad: {
    title,
    landing_url,
    img: { turl: `/api/pictures/post/${post}.svg`, tx: 1280, ty: 420 },
    img_padding_left: 24,
    img_padding_right: 24,
  },
})
const banners = [
  banner('51603/1', '周三第二杯半价'),
  banner('51303/1', '三天约到合适的人'),
  banner('51603/1', '给会议留一杯茶的时间'),
]

const tea = '/api/pictures/post/51603/1.svg'
const long = '一句长到一行怎么也放不下、两行也要挤一挤才勉强放得下的广告语，后面还有半句没有说完'
/**
 * `JobAdOffer` takes it whole. The samples override single fields after the spread, so the order
 * matters: `{ ...offer, title: long }` keeps the long title.
 */
const offer = {
  title: '让招聘方先看到你',
  text: '简历置顶七天',
  landing_url,
  img_list: [{ url: tea }],
}

const { Ground } = makeParts(tokens => ({ Ground: view({ padding: 16, backgroundColor: tokens['bg-page'] }) }))
/**
 * The parameter type is read from the row's own props, so a changed ad shape fails here at compile
 * time.
 */
const onGround = (ad: ComponentProps<typeof SearchHomeAdRow>['ad']) =>
  onStage(
    <Ground>
      <SearchHomeAdRow ad={ad} />
    </Ground>,
  )

/**
 * In the slot block the ad entry carries its content in `data`, with measures for its picture,
 * while the cards beside it use `bizData`. The last banner sample leaves out `tx` and `ty` to show
 * the fallback height.
 */
export default [
  {
    name: 'SearchHomeAdRow',
    states: {
      平常: onGround({ desc: '周三第二杯半价', icon: '/api/pictures/sign/cake.svg', landing_url }),
      没有图标: onGround({ desc: '三天约到合适的人', landing_url }),
      长文字: onGround({ desc: '一句长到搜索页一行怎么也放不下的广告语，后面还有半句没有说完', landing_url }),
    },
  },
  {
    name: 'AdView',
    states: {
      职位列表里: onStage(<AdView index={3} />),
      没有上边线: onStage(<AdView index={13} fr="sample" hideBorder />),
    },
  },
  {
    name: 'JobAdOffer',
    states: {
      平常: onStage(<JobAdOffer ad={offer} />),
      注明广告: onStage(<JobAdOffer ad={{ ...offer, ad_mark: true }} />),
      长文字: onStage(<JobAdOffer ad={{ ...offer, title: long, text: long }} />),
      没有图片: onStage(<JobAdOffer ad={{ ...offer, ad_mark: true, img_list: [] }} />),
      只有品牌: onStage(<JobAdOffer ad={{ brand: '云栈会员' }} />),
    },
  },
  samplesOf(ResourceSlotBlock, {
    动态下面: {
      resourceSlots: [
        { styleName: 'hot_posts', bizData: { target: landing_url } },
        { styleName: 'ad', data: { ...offer, template_id: 11, img_list: [{ url: tea, width: 1280, height: 360 }] } },
        { styleName: 'company_circle', bizData: { circle_name: '鹿栈数据同事圈', description: '216 位同事在这里' } },
      ],
    },
  }),
  {
    name: 'CustomAdCard',
    states: {
      搜索结果里: onStage(<CustomAdCard data={{ isCustom: 1, type: 'custom_adcard_zp', id: 1, fr: 'search' }} />),
    },
  },
  {
    name: 'AdBannerSwiper',
    states: {
      三条轮播: onStage(<AdBannerSwiper adData={banners} />),
      只有一条: onStage(<AdBannerSwiper adData={banners.slice(0, 1)} />),
      图片没有高度: onStage(
        <AdBannerSwiper adData={[{ style_ad: { img: { turl: '/api/pictures/post/51603/1.svg' } } }]} />,
      ),
    },
  },
]
