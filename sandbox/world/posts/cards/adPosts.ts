/*
 * Feed items that carry an ad in the shape of a post: `config` holds the landing page and the
 * tracking, `common` the counts, and a style key the body. Three helpers fill the parts that
 * recur, and each entry adds a body of a different style.
 */
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostHeader } from '@/page/record/feed/PostBlock'
import { companyUrl, maskUrl, pictureUrl } from '../../../api/pictures/urls'
import { told, trackList } from '../../ads'
import { unwillReasons } from './adCards'

/**
 * Returned with its `action_bar` key so that it can be `common` itself or be spread beside other
 * keys, as the first ad does with `unwill_v2`.
 */
const bar = (like_cnt: number, comment_cnt: number) => ({
  action_bar: { liked: 0, like_cnt, comment_cnt, share_cnt: 0 },
})
/**
 * The name and the company's picture each appear twice, since the header and its avatar card have
 * their own fields for them.
 */
const advertiser = (title: string, company: number): PostHeader => ({
  title,
  nickname: title,
  desc: '广告',
  icon: companyUrl(company),
  avatar_card: { avatar: { icon_url: companyUrl(company) } },
})
/**
 * The ad's number leads both to its landing page and to its tracking, so it must match the number
 * written out in the same entry's body, such as 90201 in `ad_card`.
 */
const settings = (number: number, landing = `https://ads.example.com/${number}`) => ({
  target: landing,
  is_ad: 1,
  show_action_bar: 1,
  ad_track_list: trackList(number),
})

/** Ads that look like posts. They have no ids. */
export const adPosts: FeedItem[] = [
  {
    config: settings(90201),
    common: { ...bar(18, 3), unwill_v2: { items: unwillReasons } },
    style1: {
      header: advertiser('麦垛课堂', 308),
      text: '给上班的人上课：晚上八点以后，一节二十分钟，听不懂可以举手。第一节免费，第二节看心情。',
      imgs: [{ url: pictureUrl(52001, 1), w: 1200, h: 900 }],
      ad_card: {
        show_pings: [told('show', 90201)],
        close_pings: [told('close', 90201)],
        track_list: [{ event: 5, track_urls: [told('click', 90201)] }],
        creative_id: 'c90201',
        ad_type: 3,
        landing_url: 'https://ads.example.com/90201',
      },
    },
  },
  {
    config: settings(90202),
    common: bar(5, 0),
    style34: {
      header: advertiser('灶边生鲜', 312),
      card: {
        title: '晚上八点，全场五折',
        text: '卖不完的菜，我们不想让它过夜。',
        imgs: [{ url: pictureUrl(51602, 1), w: 1200, h: 900 }],
        target: 'https://ads.example.com/90202',
      },
    },
  },
  {
    config: settings(90203),
    common: bar(42, 11),
    style44: {
      author_info: { name: '一位不想透露姓名的键盘', avatar: maskUrl(90203), username_type: 1 },
      text: '敲了我三年，他终于学会了保存。现在换新键盘，旧键盘可以抵五十块。我抵五十块。',
      cmts: 11,
      likes: 42,
    },
  },
]
