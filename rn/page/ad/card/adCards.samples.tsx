/*
 * Lists the states in which the ad cards and their pieces can be looked at, from a plain ad to
 * long titles, missing pictures, coupons and apps. Most cards share one base ad, which `of`
 * overlays with the fields that a state is about. The cards for columns and for older posts take
 * data of another shape and have their own base. The list at the end joins components and states.
 */
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { AdCommentCard } from '@/page/ad/AdCommentCard'
import type { AdItem } from '@/page/ad/AdItem'
import { AiTrendAdCard } from '@/page/ad/AiTrendAdCard'
import { AiTrendVideoAdCard } from '@/page/ad/AiTrendVideoAdCard'
import { AdMedia } from '@/page/ad/card/AdMedia'
import AdTitleText from '@/page/ad/card/AdTitleText'
import { GossipAdCard } from '@/page/ad/card/GossipAdCard'
import { PostAdCard } from '@/page/ad/card/PostAdCard'
import PressableTitleText from '@/page/ad/card/PressableTitleText'
import { StyleAdCard } from '@/page/ad/card/StyleAdCard'
import { Style1AdCard } from '@/page/ad/Style1AdCard'
import { sampleVideos } from '@/page/post/video/sampleVideos'
import type { AdRecord } from '@/page/record/ad/AdRecord'

/**
 * Left out, width and height are undefined, which gives the states whose picture has no known
 * size.
 */
const picture = (post: number, width?: number, height?: number) => ({
  url: `/api/pictures/post/${post}/1.svg`,
  width,
  height,
})
const banner = picture(51603, 1280, 360)
const wide = picture(51602, 1200, 800)
const items = [
  { text: '对这个广告不感兴趣', type: 1 },
  { text: '看过太多次了', type: 2 },
]
/**
 * GossipAdCard shows its button only when both the address and the items are there.
 */
const unwill = { unwill_click_ping: 'https://ads.example.com/unwill', items }

/**
 * The base of nearly all states: picture, mark, advertiser and reasons are present, so a state has
 * to take away what it wants missing.
 */
const tea: AdRecord = {
  id: '90101',
  brand: '半日茶馆',
  icon: '/api/pictures/company/312.svg',
  title: '周三第二杯半价',
  landing_url: 'https://ads.example.com/90101',
  ad_mark: true,
  img_list: [wide],
  extra: { unwill },
}
const longTitle =
  '下午三点，会议室里没有人说话，只有空调在说话。给会议留一杯茶的时间：一壶六杯，送到楼下，十分钟。桂花乌龙、陈皮白茶、什么都不加的热水，都有。第二壶半价，第三壶我们劝你歇一歇。'
/**
 * Both `url` and `app_name` are needed: PostAdCard shows its download bar for the first,
 * GossipAdCard for the second.
 */
const app = {
  url: 'https://ads.example.com/tea.apk',
  app_name: '半日茶馆点单（原名：三点钟的下午茶）',
  privacy: 'https://ads.example.com/privacy',
  user_rights: 'https://ads.example.com/rights',
}
const coupon = { platform_name: '半日茶馆', amount: '¥ 10.00元' } as AdRecord['coupon']
/**
 * The worth is a phrase and not a sum, which tries the smaller letters in CouponBand; the long
 * names try its one-line limits.
 */
const wordyCoupon = {
  platform_name: '半日茶馆滨江三店',
  amount: '满100减20',
  title: '周三下午专用，一桌一张',
} as AdRecord['coupon']

/**
 * The merge is shallow and the later field wins, even when it is undefined: `img_list: undefined`
 * removes the picture of the base ad. `item` changes what lies around the ad, such as `zoom`.
 */
const of = (fields: AdRecord, item: AdItem = {}) => ({ data: { id: 1, ...item, newAdStyle: { ...tea, ...fields } } })

/**
 * 三张图 passes four pictures on purpose, of which AdMedia keeps three: 351 wide, each is floor((351
 * - 8) / 3) = 114 square. 只有标题 goes past `of`, as the base would bring back brand and picture.
 */
const states = {
  平常: of({}),
  长标题: of({ title: longTitle, brand: '半日茶馆和它的十一家分店，以及正在装修的第十二家' }),
  没有图片: of({ img_list: undefined }),
  图片没有尺寸: of({ img_list: [picture(51602)] }),
  竖图: of({ img_list: [picture(51602, 600, 900)] }),
  竖图放大: of({ img_list: [picture(51602, 600, 900)] }, { zoom: true }),
  三张图: of({ img_list: [wide, picture(52001), picture(52108), banner] }),
  视频: of({ video: sampleVideos.wide }),
  优惠券: of({ coupon }),
  字多的优惠券: of({ coupon: wordyCoupon }),
  应用: of({ download: app }),
  只有标题: { data: { newAdStyle: { title: tea.title, extra: { unwill } } } },
}

/**
 * Width and height are given outright, because ColumnAdView takes its measures from outside.
 */
const column = {
  contentWidth: 171,
  imageHeight: 260,
  position: 0,
  feedData: { ad_brand: tea.brand, ad_icon: tea.icon, ad_desc: longTitle, ad_mark: true, pics: [{ url: wide.url }] },
}

/**
 * Older ads come as a post: texts and pictures lie under `style1`, and sizes are called `w` and
 * `h`. The empty `ad_card` is filled by the state with an app.
 */
const post = {
  id: 1,
  common: { unwill_v2: { items } },
  style1: {
    header: { title: '半日茶馆', desc: '广告', icon: tea.icon },
    text: longTitle,
    imgs: [{ url: wide.url, w: 1200, h: 800 }],
    ad_card: {},
  },
}

/**
 * Passes the states through allOnStage and keeps the rest of what samplesOf returns. The type
 * parameter ties the props of the states to the card, so a state with a wrong field does not
 * compile.
 */
const allOf = <Props extends object>(Card: Parameters<typeof samplesOf<Props>>[0], props: Record<string, Props>) => {
  const samples = samplesOf(Card, props)
  return { ...samples, states: allOnStage(samples.states) }
}

/**
 * The cards that take a whole ad or post go through `allOf`; column cards, media and titles are
 * listed directly. GossipAdCard and PostAdCard share the same states, so the two can be compared
 * one by one.
 */
export default [
  allOf(GossipAdCard, states),
  allOf(PostAdCard, states),
  allOf(StyleAdCard, {
    平常: of({ img_list: [banner], ad_mark: false }),
    注明广告: of({ img_list: [banner] }),
    图片没有尺寸: of({ img_list: [picture(51603)] }),
  }),
  allOf(Style1AdCard, {
    平常: { data: post },
    新样式: { data: post, isV6: true },
    应用: { data: { ...post, style1: { ...post.style1, ad_card: { download: app } } } },
    自己的: { data: { ...post, config: { can_delete: 1 } } },
  }),
  allOf(AdCommentCard, {
    平常: of({ template_id: 33 }),
    横幅: of({ template_id: 11, img_list: [banner] }),
    可以摇动的横幅: of({ template_id: 11, img_list: [picture(51603)], extra: { click_area: {} } }),
  }),
  samplesOf(AiTrendAdCard, {
    平常: column,
    没有图片: { ...column, feedData: { ad_desc: '周三第二杯半价' } },
  }),
  samplesOf(AiTrendVideoAdCard, {
    平常: { ...column, feedData: { ...column.feedData, video: sampleVideos.tall } },
  }),
  samplesOf(AdMedia, {
    正在听摇动: { width: 343, imgList: [wide], relation: true, isStartShake: true, gotoDetail() {} },
    自己的提示: {
      width: 343,
      imgList: [wide],
      isStartShake: true,
      extra: { click_area: { title: '摇一摇，看看今天喝什么，再摇一摇，看看明天喝什么' } },
      // AdMedia requires a handler, though a sample has nothing to open.
      gotoDetail() {},
    },
  }),
  samplesOf(AdTitleText, { 平常: of({}), 五行: of({ title: longTitle.repeat(2) }) }),
  samplesOf(PressableTitleText, { 平常: { title: tea.title }, 两行: { title: longTitle, numberOfLines: 2 } }),
]
