/*
 * Supplies the cards and ads that stand beneath certain posts, as a map from post id to an ordered
 * list of slots. Ordinary cards carry bizData, looked up by card name in slotFields; ads carry
 * data, put together from a record of ad() and a template number. The map comes from worldPart,
 * but slotFields is a single module-level object that the slots point into, so changing a record
 * in place would show in every slot using that card.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { ResourceSlot, SlotFields } from '@/page/ad/ResourceSlot'
import { bannerUrl, companyUrl, pictureUrl, signUrl } from '../api/pictures/urls'
import { ad } from './ads'
import { unwillReasons } from './posts/cards/adCards'
import { worldPart } from './worldPart'

const post = (id: number) => screenRoute('FeedDetailPage', { id })
/**
 * The id travels as text with a prefix: job(61014) opens ejid "job-61014", while post() passes the
 * bare number.
 */
const job = (id: number) => screenRoute('JobDetailMain', { ejid: `job-${id}` })

/** Each kind of offer, by the name of its card. */
export const slotFields: Record<string, SlotFields> = {
  hot_posts: { target: screenRoute('HotPostsListV7') },
  company_circle: {
    icon: companyUrl(301),
    circle_name: '鹿栈数据同事圈',
    description: '同事们都在这里，昨天聊了食堂的新菜',
    bg_color: '#EAF4F1',
    target: post(51401),
  },
  general_circle: {
    icon: signUrl('busy'),
    circle_name: '客服人互助圈',
    description: '今天有 38 个人说了“您请讲”',
    target: post(51306),
  },
  job_recruit: {
    icon: companyUrl(302),
    title: '视频剪辑产品经理',
    salary: '25-40K·15薪',
    location: '杭州',
    degree: '本科',
    welfare: '弹性工作，每周三没有会议，加班管饭也管打车',
    target: job(61401),
  },
  member_sideline: {
    icon: signUrl('hopeful'),
    line1: '周末两小时，帮别人看一份简历',
    line2: '上周有 412 位会员接到了第一单，平均一单收入 86 元，做完当天到账',
    line2_number_lines: 2,
    target: post(51310),
  },
  job_detail: {
    position: '后端工程师',
    salary_info: '25-40K',
    salary_share: '14',
    clogo: companyUrl(301),
    company: '鹿栈数据',
    province: '北京',
    worktime: '3-5年',
    degree: '本科',
    top_right_tag: '作者正在招',
    target: job(61014),
  },
  promote_mgmt: {
    icon: signUrl('proud'),
    line1: '让更多同行看到这条动态',
    line2: '推广中，已多带来 1,280 次浏览',
    target: post(51404),
  },
  company_card: {
    icon: companyUrl(303),
    line1: '这条动态提到的公司',
    line2: '员工说得最多的，是门口那条长凳',
    target: post(51303),
  },
  company_link_card: {
    icon: companyUrl(304),
    line1: '去公司主页看看',
    line2: '看看在招的职位和员工点评',
    target: post(51403),
  },
  job_card: {
    icon: companyUrl(301),
    title: '前端工程师（报表方向）',
    salary: '20-32K',
    location: '北京',
    degree: '本科',
    target: job(61011),
  },
  gold_account_position_card: {
    icon: companyUrl(301),
    title: '解决方案架构师',
    salary: '35-55',
    salary_unit: 'K',
    tags: ['5-10年', '本科', '可远程'],
    desc: '和客户一起把问题说清楚，再决定要不要写代码',
    btn_text: '立即沟通',
    target: job(61010),
  },
}

/** The three forms of an ad. */
const adSlot = (id: number, template_id: 2 | 11 | 33): ResourceSlot => {
  const record = ad(id, pictureUrl(51603, 1), '半日茶馆', '周三第二杯半价', '给会议留一杯茶的时间。')
  const extra = { unwill: { unwill_click_ping: `https://ads.example.com/unwill?ad=${id}`, items: unwillReasons } }
  const wide = {
    img_list: [{ url: bannerUrl('tea', '周三第二杯半价', '给会议留一杯茶的时间'), width: 1280, height: 360 }],
  }
  // The order of the spreads decides: template_id, extra and icon replace whatever the record
  // holds under those names. The wide banner is added for template 11 alone; for 2 and 33 the
  // condition is false, and spreading false adds no key.
  return {
    styleName: 'ad',
    data: { ...record, template_id, extra, icon: companyUrl(303), ...(template_id === 11 && wide) },
  }
}

/**
 * A name that slotFields lacks gives an undefined bizData and no error, which is what
 * slot('coming_soon') relies on. It must keep taking one parameter, because map(slot) also passes
 * the index.
 */
const slot = (styleName: string): ResourceSlot => ({ styleName, bizData: slotFields[styleName] })
/**
 * All cards in the list share the one object passed in. The names come from slotFields, so a card
 * added there also turns up under posts 51405, 51406 and 51407.
 */
const each = (fields: SlotFields | undefined) =>
  Object.keys(slotFields).map(styleName => ({ styleName, bizData: fields }))

/** What stands under a post, by the post's id. Most have nothing. */
export const resourceSlots = worldPart(
  () =>
    new Map<number, ResourceSlot[]>([
      [51302, [slot('hot_posts')]],
      [51304, [adSlot(90401, 11)]],
      [51401, [slot('job_detail'), slot('company_circle')]],
      // Everything at once, and something that this version of the app does not know.
      [51405, [...Object.keys(slotFields).map(slot), adSlot(90402, 11), slot('coming_soon')]],
      [51403, [adSlot(90403, 2), adSlot(90404, 33)]],
      // Records without a word in them, and none at all.
      [51406, each({})],
      [51407, each(undefined)],
    ]),
)
