/*
 * Builds ad records and wraps them as feed items, mostly under `newAdStyle`, once under
 * `style_ad`. Most go through `shopAd`, which lays the fields of one ad over defaults, so an entry
 * states only what sets it apart. The lists are built when the module loads, so the constants that
 * `shopAd` reads must stand above its first use in `noodles`.
 */
import type { AdRecord } from '@/page/record/ad/AdRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { bannerUrl, companyUrl, pictureUrl } from '../../../api/pictures/urls'
import { ad } from '../../ads'

/**
 * Also offered by the ads in `adPosts`, so a change here shows in both kinds.
 */
export const unwillReasons = [
  { text: '对这个广告不感兴趣', type: 1 },
  { text: '看过太多次了', type: 2 },
  { text: '内容不实', type: 3 },
]

/**
 * Without a size both keys are still there, but undefined, as in the three pictures of ad 90307.
 */
const picture = (url: string, width?: number, height?: number) => ({ url, width, height })
/**
 * The first picture of the given post, at 1200 by 800.
 */
const wide = (id: number) => picture(pictureUrl(id, 1), 1200, 800)

/** The server sends some numbers as texts. */
type Sent = Omit<AdRecord, 'template_id' | 'expire_time'> & { template_id: number | string; expire_time?: number }

/** Of a shop that is one of the sample companies. */
function shopAd(id: number, company: number, { img_list = [], ...fields }: Sent): AdRecord {
  // The empty defaults serve only the call of `ad` below. `fields` itself stays as it was given,
  // so a missing title is not written over the result.
  const { brand = '', title = '' } = fields
  const made = ad(id, '', brand, title, '')
  // Carries the ad's own number, so that a refusal can be counted for the right ad.
  const unwill = { unwill_click_ping: `https://ads.example.com/track?ad=${id}&event=unwill`, items: unwillReasons }
  // Order matters: what stands later wins. An `extra` in `fields` replaces the default whole, and
  // an explicit `track_list: undefined` removes the one `ad` may have set. `img_list` was taken
  // out of `fields` above, so it is an empty list when none is given. The cast is needed because
  // `template_id` may be a text here.
  return { ...made, icon: companyUrl(company), extra: { unwill }, img_list, ...fields } as AdRecord
}

/**
 * Repeats the `unwill` part because `shopAd` does not merge `extra`: without it, an ad with a
 * click area would lose its reasons for refusal.
 */
const shakeable = (id: number, title?: string) => ({
  unwill: { unwill_click_ping: `https://ads.example.com/track?ad=${id}&event=unwill`, items: unwillReasons },
  click_area: { title },
})

/**
 * Encoded because it stands without quotes inside a `dref` tag: each colon becomes %3A and each
 * slash %2F.
 */
const answers = encodeURIComponent('https://ads.example.com/90307')

/**
 * Kept apart because the list uses it twice: once as it is, and once as a shallow copy with
 * template 39, which shares its pictures and its `extra`.
 */
const noodles = shopAd(90301, 312, {
  template_id: 2,
  brand: '灶边生鲜',
  title: '加班到九点，回家还能吃上一碗热汤面。面、汤、青菜都配好了，水开下锅，七分钟。',
  img_list: [wide(51602)],
})

/** Ads with cards of their own, as feeds bring them: by each template, and with whatever their records may lack. */
export const adCards: FeedItem[] = [
  { id: 'ad_90301', newAdStyle: noodles },
  {
    id: 'ad_90302',
    newAdStyle: shopAd(90302, 308, {
      template_id: '33',
      brand: '麦垛课堂',
      title: '摇一摇，抽一节免费的表格课',
      img_list: [wide(52001)],
      extra: shakeable(90302, '摇一摇，抽一节课'),
    }),
  },
  {
    id: 'ad_90303',
    newAdStyle: shopAd(90303, 301, {
      template_id: 11,
      brand: '云栈招聘',
      img_list: [picture(bannerUrl('desk', '三天约到合适的人', '筛选交给我们，聊天留给你'), 1280, 360)],
    }),
  },
  {
    id: 'ad_90304',
    newAdStyle: shopAd(90304, 312, {
      template_id: 34,
      brand: '灶边生鲜',
      title: '凌晨三点的菜市场，替你去看过了',
      video: { url: '/videos/market.webm', cover_url: '/videos/market.webp', w: 360, h: 360 },
    }),
  },
  {
    // Of an app.
    newAdStyle: shopAd(90305, 309, {
      template_id: '40',
      brand: '半页日历',
      title: '一天只写半页：三件要做的事，一件不想做的事。',
      img_list: [wide(51603)],
      download: {
        url: 'https://ads.example.com/half-page.apk',
        app_name: '半页日历',
        app_size: 18_200_000,
        privacy: 'https://ads.example.com/privacy',
        user_rights: 'https://ads.example.com/rights',
      },
    }),
  },
  {
    id: 'ad_90306',
    newAdStyle: shopAd(90306, 312, {
      template_id: 38,
      brand: '灶边生鲜',
      title: '第一单减十块，够买两把青菜',
      img_list: [wide(51602)],
      coupon: { type: '1', shop_name: '灶边生鲜', face_value: '¥ 10.00元' } as AdRecord['coupon'],
    }),
  },
  {
    id: 'ad_90307',
    newAdStyle: shopAd(90307, 308, {
      template_id: '26',
      brand: '麦垛课堂',
      title: `问得最多的三个问题，答案都在<dref t=11 url=${answers} cs=#1641B9>这里</dref>`,
      img_list: [51603, 52001, 52108].map(id => picture(pictureUrl(id, 1))),
      ad_mark: false,
    }),
  },
  {
    // It has ended, and tells nobody of its show.
    id: 'ad_90308',
    newAdStyle: shopAd(90308, 301, {
      template_id: 16,
      brand: '云栈招聘',
      title: '上周的名额已经约满，这周的还有三个。',
      expire_time: 1_700_000_000,
      track_list: undefined,
    }),
  },
  // There is no card for this one.
  { id: 'ad_90309', newAdStyle: shopAd(90309, 301, { template_id: 41, brand: '云栈招聘' }) },
  // The first one again.
  { newAdStyle: { ...noodles, template_id: 39 } },
  {
    id: 'ad_90310',
    style_ad: {
      ...ad(90310, '', '云栈招聘', '三天约到合适的人', '把筛选交给我们，把聊天留给你。'),
      img: { turl: pictureUrl(52108, 1), tx: 1280, ty: 420 },
    },
  },
]

/** Of each page of comments that others follow, one. The first has the number of a post. */
export const commentAds: FeedItem[] = [
  {
    id: 51301,
    newAdStyle: shopAd(90501, 312, {
      template_id: 36,
      brand: '灶边生鲜',
      title: '看评论看饿了？楼下的菜还新鲜。',
      img_list: [wide(51602)],
    }),
  },
  {
    newAdStyle: shopAd(90502, 301, {
      template_id: '11',
      brand: '云栈招聘',
      img_list: [picture(pictureUrl(52108, 1), 1280, 360)],
    }),
  },
]
