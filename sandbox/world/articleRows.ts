/*
 * Holds sample rows for article lists, each joining an article's number and its members to the
 * content to show. The table is built once at load and belongs to no single world, so a change in
 * place would reach all of them. Nine rows are written out. The last four are made from titles:
 * their index gives `fid` 54811 to 54814, authors 1030 to 1033, recommenders 1004 to 1007, ages of
 * two to five weeks and totals of 0, 4, 8 and 12.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { ArticleContent } from '@/page/content/article/list/HeadlineFeedItem'
import { sceneUrl } from '../api/pictures/urls'

/**
 * The rows 53901 to 53905 have their full text in `articleTexts` under the same number, so the two
 * must be kept in step.
 */
interface ArticleRow {
  /** An article of the world, or the number of something that lies elsewhere. */
  fid: number
  /** Members of the sample. */
  by: number
  recommendedBy?: number
  isFriend?: boolean
  /**
   * Rows differ in `type`, which is 33, 6 or 52 here, and in which optional fields they have.
   */
  feed: ArticleContent
}

/**
 * The outside link of the advertisement, the salary report and the four rows made from titles.
 */
const notes = 'https://web.kelto.example/web/notes'
const companyTags = [
  { name: '石墩子供应链', target: screenRoute('CompanyCircle', { webcid: 307 }) },
  { name: '远岫医疗', target: screenRoute('CompanyCircle', { webcid: 306 }) },
]
/**
 * `as const` keeps the scene names as literals, where a plain array would widen them to `string`.
 * One row shows all five pictures, another the first three.
 */
const five = (['charts', 'notes', 'desk', 'coffee', 'train'] as const).map((scene, index) => sceneUrl(scene, index))

/** How articles stand in lists, in each of their forms. */
export const articleRows: ArticleRow[] = [
  {
    fid: 53901,
    by: 1023,
    recommendedBy: 1024,
    feed: {
      type: 33,
      title: '把仓库搬进会议室：一次失败的数字化，和它教会我的七件事',
      summary: '系统上线第一天，我们发出了平时四成的货。后来我才明白，先要搬进会议室的不是屏幕，是地垫。',
      pics: [sceneUrl('warehouse', 7)],
      source: { name: '仓储笔记' },
      total_cnt: 59,
      time_str: '2小时前',
      company_tags: companyTags,
    },
  },
  {
    fid: 53902,
    by: 1026,
    feed: {
      type: 33,
      title: '好课是删出来的',
      source: { name: '麦垛课堂' },
      time_str: '昨天',
      rec_info: { abstract: '讲义从九十页删到十二页，学生第一次做完了作业。' },
    },
  },
  {
    fid: 53903,
    by: 1032,
    feed: { type: 6, title: '咨询顾问的第一百个周一', pics: [sceneUrl('notes', 4)], total_cnt: 3, time_str: '3天前' },
  },
  {
    fid: 53904,
    by: 1001,
    feed: {
      type: 6,
      title: '需求评审之前，我会先画一张很丑的图',
      pics: [sceneUrl('wireframe', 6), sceneUrl('desk', 2)],
      total_cnt: 1,
      time_str: '4天前',
    },
  },
  {
    fid: 53905,
    by: 1019,
    recommendedBy: 1018,
    isFriend: true,
    feed: {
      type: 33,
      title: '签合同前的十分钟：一份给非法务同事的检查单',
      pics: five,
      total_cnt: 2,
      time_str: '5天前',
    },
  },
  {
    fid: 54801,
    by: 1021,
    feed: {
      type: 33,
      title: '云栈招聘：三天约到合适的人',
      pics: [sceneUrl('meeting', 9)],
      source: { name: '推广', cont_type: 1 },
      ads_label: 1,
      promotion_type: 5,
      out_link: notes,
    },
  },
  { fid: 54802, by: 1021, feed: { type: 52, title: '一份仓储行业的薪酬报告', out_link: notes, time_str: '上周' } },
  {
    fid: 54803,
    by: 1021,
    feed: {
      type: 52,
      title: '大家都在聊：周五下午五点五十分的会',
      target: screenRoute('FeedDetailPage', { id: 51701 }),
      time_str: '上周',
    },
  },
  {
    fid: 54804,
    by: 1021,
    feed: {
      type: 33,
      title: '专题：第一次带团队',
      prefix_type: 3,
      data_id: 12,
      pics: five.slice(0, 3),
      time_str: '上周',
    },
  },
  ...['写给第一次做汇报的人', '我们为什么把日报改成了周报', '从客服到产品：我带走的三个本子', '别急着道歉'].map(
    (title, index): ArticleRow => ({
      fid: 54811 + index,
      by: 1030 + index,
      recommendedBy: 1004 + index,
      feed: { type: 52, title, out_link: notes, time_str: `${index + 2}周前`, total_cnt: index * 4 },
    }),
  ),
]
