/*
 * Keeps, by post id, what a post shows beyond its draft: badges, linked cards, topics, settings
 * and the theme it belongs to. The small helpers build the parts that carry a route, so that an id
 * and the route made from it agree. Other code looks up a post's id here: themeEntries picks posts
 * by their theme, and shownOnProfile asks for the job card. The sets and the record at the end
 * mark posts by id in the same way.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { FeedCommon, FeedConfig } from '@/page/record/feed/FeedItem'
import type { PostBlock, PostHeader } from '@/page/record/feed/PostBlock'
import { companyUrl, pictureUrl, signUrl } from '../../api/pictures/urls'

/**
 * Each part is optional and most posts have no entry at all, so readers go through it with
 * optional chaining, as in `postExtras[id]?.theme`.
 */
interface PostExtra {
  /**
   * Its is_job_card also decides what a profile shows: for a member limited to jobs,
   * shownOnProfile keeps only posts that have it set, such as 54001 to 54003.
   */
  post?: PostBlock
  header?: PostHeader
  config?: FeedConfig
  common?: FeedCommon
  /** The theme under which it was written. */
  theme?: number
}

/**
 * The route to another post's own page, for cards that quote or point to it.
 */
const detail = (id: number) => screenRoute('FeedDetailPage', { id })
/**
 * The id serves twice, as the topic's own and in the route to its page.
 */
const topic = (id: number, name: string) => ({ id, name, target: screenRoute('GlobalTopicDetailPage', { id }) })
/**
 * The ejid is made from the id and must be the same in the card and in its route: 61014 gives
 * `job-61014` in both. Salary is finished text with its unit, since some are paid by the month and
 * some by the day. Two posts may offer the same job, as 51404 and 51405 do with 61201.
 */
const job = (id: number, position: string, salary: string, company: string, city: string) => ({
  id,
  ejid: `job-${id}`,
  judge: 1,
  position,
  salary,
  company,
  city,
  target: screenRoute('JobDetailMain', { ejid: `job-${id}` }),
})

/**
 * Gives a post a target of its own, the page of an article, with the id both plain and prefixed:
 * 53901 becomes fid 53901 and efid `e53901`. These entries are spread in last, so they would
 * replace an earlier entry with the same id.
 */
const article = (fid: number): PostExtra => ({
  config: { target: screenRoute('HeadLineDetail', { fid, efid: `e${fid}`, fr: 'feed' }) },
})

/** What the server adds to posts, by their ids. */
export const postExtras: Record<number, PostExtra | undefined> = {
  51001: { theme: 31 },
  51601: { header: { excellent_icon: signUrl('choice') }, theme: 34 },
  51901: {
    post: {
      hot: { icon: signUrl('fire'), title: '热议', text: '一句口号要改多少稿？3.2 万人在聊', target: detail(51901) },
    },
  },
  51701: {
    post: {
      hot_posts_tag: { icon: signUrl('fire'), text: '热帖 · 最后两个点', target: screenRoute('HotPostsListV7') },
      global_topics: [topic(15, '做减法')],
    },
  },
  51401: { post: { is_job_card: 1, job_card: job(61014, '后端工程师', '25k-40k/月', '鹿栈数据', '北京') } },
  51801: { header: { top_icon: signUrl('top'), label: { icon: { turl: signUrl('choice') } } } },
  51201: {
    post: {
      note: { icon: signUrl('people'), text: '唐小满、林晚等 12 位同事赞过' },
      tags: [{ content: '金牌回答', style: 'style1' }, { content: '职场' }],
    },
  },
  51501: { header: { scope: 'inner' } },
  52001: { header: { medal_info: { medal_id: 1, medal_name: '创作之星' } } },
  52201: { header: { active_mark: { text: '活跃' } } },
  51302: { theme: 32 },
  52102: { header: { scope: 'inner' }, theme: 34 },
  51102: {
    post: {
      quote_card: {
        card: {
          title: '做报表的最高境界：客户看完，合上电脑，去仓库了',
          icon: pictureUrl(51115, 1),
          target: detail(51115),
        },
      },
    },
  },
  51402: { post: { suspicious_text: '文中数据为作者个人统计，请谨慎参考' }, theme: 35 },
  51802: { common: { unwill_v2: { items: [] } } },
  51502: { header: { company_unjudge_risk: 1 } },
  52002: { post: { quote_card: { card: { title: '怎么把一件事教会别人：我备课时的三张纸', target: detail(52007) } } } },
  51303: {
    post: {
      quote_card: {
        card: {
          title: '给没有通过面试的人写信',
          sub_title: '沈嘉禾 · 鹿栈数据 招聘负责人',
          icon: pictureUrl(51403, 1),
          target: detail(51403),
        },
      },
    },
    theme: 35,
  },
  51103: {
    header: { circle_subtitle: '纪南星发布 · 2.3万成员' },
    post: {
      circle_info: {
        id: 9001,
        title: '产品经理圈',
        icon: companyUrl(304),
        url: screenRoute('GossipCircle', { general_circle_id: 9001 }),
        circle_source_text: '来自产品经理圈',
      },
    },
  },
  51304: { post: { is_job_qa: 1, global_topics: [topic(21, '三十五岁'), topic(22, '转行')] } },
  51404: {
    post: { is_job_card: 1, is_share: 1, job_card: job(61201, '关卡策划', '15k-25k/月', '橘核游戏', '广州') },
  },
  51204: { header: { excellent_icon: signUrl('choice') }, theme: 33 },
  51405: { post: { is_job_card: 1, job_card: job(61201, '关卡策划', '15k-25k/月', '橘核游戏', '广州') } },
  54001: { post: { is_job_card: 1, job_card: job(61103, '晚班伙伴（玉林店）', '4.5k-6k/月', '檐下三杯', '成都') } },
  54002: { post: { is_job_card: 1, job_card: job(61102, '储备店长', '7k-9k/月', '檐下三杯', '成都') } },
  54003: { post: { is_job_card: 1, job_card: job(61101, '周末兼职', '150/天', '檐下三杯', '成都') } },
  52004: {
    post: {
      goto_im: 1,
      is_cooperation_card: 1,
      cooperation_card: {
        title: '找人一起做晨读小组',
        desc: '线上 · 每周五天 · 不收费',
        icon: signUrl('people'),
        target: detail(52015),
        button: { text: '聊一聊' },
      },
    },
  },
  52106: { config: { can_collect: 0 } },
  51003: { config: { comment_support_type: 1 } },
  51604: { post: { is_company_complaint: true } },
  ...Object.fromEntries([53901, 53902, 53903, 53904, 53905].map(fid => [fid, article(fid)])),
}

/** Why a post may not be shared. */
export const unshared: Record<number, string | undefined> = { 51801: '作者暂时不希望这条动态被分享' }

/** Posts that lists still show although their authors have taken them back. */
export const takenBack = new Set([51503])

/** Posts of which only lists know what they look like. */
export const withoutBlock = new Set([51404])

/** Posts of circles at which the member may only look. */
export const glanced = new Set([51013])
