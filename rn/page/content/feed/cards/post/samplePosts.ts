/*
 * Provides ready-made posts, each as a pair of a block, the post itself, and an item, the feed
 * entry around it. The two are kept apart because cards look for the block under different keys,
 * such as style1 or style46, and whoever uses a sample puts it under the right one. headerOf makes
 * an author of a person, and post lays what a sample gives over a filled default, so a sample
 * names only what sets it apart. Parts such as lin and poll are shared objects: spread them to
 * vary them, and do not write to them.
 */
import { people } from '@/components/sample/people'
import { sampleVideos } from '@/page/post/video/sampleVideos'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { PostBlock, PostHeader } from '@/page/record/feed/PostBlock'

const { elite, vip, longName, nobody } = people
const sign = (name: string) => `/api/pictures/sign/${name}.svg`
const detail = (id: number) => `vornkelto://rct?component=FeedDetailPage&id=${id}`

/**
 * pictures takes files from the front, so pictures(1) is also the first of pictures(3), and a
 * count above nine still gives nine. Each is declared as 1200 by 800.
 */
const files = ['51004/1', '51014/1', '51014/2', '51004/2', '51014/3', '51001/1', '51004/3', '51014/4', '51006/1']
const pictures = (count: number) =>
  files.slice(0, count).map(file => ({ url: `/api/pictures/post/${file}.svg`, w: 1200, h: 800 }))

/**
 * name and avatar are taken out, and the rest of the person becomes mem_info. The name then fills
 * title and nickname, the avatar icon and avatar_card. more is spread last and can replace any of
 * these, but whole: a new avatar_card would have to bring its own author_uid.
 */
const headerOf = ({ name, avatar, ...mem_info }: typeof elite | typeof nobody, more?: PostHeader): PostHeader => ({
  title: name,
  nickname: name,
  icon: avatar,
  avatar_card: { avatar: { icon_url: avatar, author_uid: 1001 } },
  mem_info,
  target: 'vornkelto://rct?component=ContactDetail&uid=1001&dstu=1001',
  time_subtitle: '3小时前',
  ...more,
})

const lin = headerOf(elite, { desc: '盐粒音画 · 产品经理', scope: 'inner', relation: '同事' })
/**
 * A long name, a long line about the job and an active mark at once, for headers that run out of
 * room.
 */
const long = headerOf(longName, {
  desc: '苏州云锦医学影像与智能诊断技术研究院有限公司 · 海外市场与渠道合作高级经理',
  active_mark: { text: '活跃' },
  scope: 'public',
  relation: '好友',
})

/**
 * Contains what a text can bring besides letters: a mention as a dref tag, an emoji in brackets
 * and empty lines between paragraphs.
 */
const text =
  '剪完片子找不到导出，是我们被问得最多的问题。大家的第一反应是做引导：蒙层、气泡、小视频，讨论了两周。\n\n后来我去<dref t=1 v=1005 cs=#1641B9>@曹小溪</dref> 那边坐了一天，听了 26 通客服电话[捂脸]。有个做喜糖的阿姨说：“我一直以为那是个装饰。”\n\n我们把按钮挪了 40 像素。'

/** A post of somebody else, with what is given. */
const post = (block: PostBlock, more?: FeedItem) => ({
  block: { header: lin, text, copy_text: text, ...block },
  item: {
    id: 51_301,
    request_id: 'r1',
    ...more,
    config: { target: detail(51_301), can_collect: 1, show_comment: 1, show_action_bar: 1, ...more?.config },
    common: {
      action_bar: { like_cnt: 128, comment_cnt: 16, share_cnt: 3 },
      unwill_v2: {
        items: [
          { text: '不想看到这个人', type: 1 },
          { text: '内容太水', type: 2, toast: '谢谢，少推一点' },
        ],
      },
      hot_info: '3.2万热度',
      ...more?.common,
    },
  } satisfies FeedItem,
})

const poll = {
  id: 7,
  subject: '导出按钮放在哪里？',
  total: 236,
  options: ['右上角', '时间线下面', '长按片子', '都行，别再挪了'].map((option_content, index) => ({
    id: index + 1,
    option_content,
  })),
}
const job = { ejid: 'j1', judge: 1, position: '前端工程师', salary: '25k-40k/月', company: '鹿栈数据', city: '北京' }
/**
 * post merges config and common one level deeper than the rest, so an own post keeps its target
 * and its counts. The undefined has to be written out: leaving unwill_v2 away would keep the
 * default reasons. In the same way id: undefined takes the default id from the posts that are not
 * yet published, which carry a hash instead.
 */
const own = { config: { can_delete: 1 }, common: { unwill_v2: undefined } }
const title = '我们把“导出”按钮挪了 40 像素，客服少了三分之一的工单'

/** Posts in the states in which members meet them. */
export const samplePosts = {
  平常: post({ title, imgs: pictures(3) }),
  名字很长: post({ header: long, imgs: pictures(1) }),
  只有一句: post({ header: headerOf(nobody), text: '今天又是没有导出的一天。' }),
  九张图: post({
    title,
    imgs: pictures(9),
    tag: { id: 31, text: '年终总结大赛', slogan: '写就有奖', force_hide_focus: 0 },
  }),
  视频: post({ title, video: sampleVideos.wide, hot_posts_tag: { text: '热帖 · 按钮放哪里' } }),
  引用: post({
    text: '说得太对了，转给全组。',
    quote_card: {
      card: { title, sub_title: '林晚 · 盐粒音画 产品经理', icon: pictures(1)[0]?.url, target: detail(51_001) },
    },
  }),
  投票: post({ vote: poll, global_topics: [{ id: 15, name: '做减法' }] }),
  职位: post({ title: '来一起删代码', is_job_card: 1, job_card: { ...job, target: detail(1) } }),
  合作: post({
    is_cooperation_card: 1,
    cooperation_card: { title: '找人一起做晨读小组', desc: '线上 · 每周五天', icon: sign('people'), target: detail(2) },
  }),
  热议: post({
    note: { icon: sign('people'), text: '唐小满、杜若等 12 位同事赞过' },
    hot: { icon: sign('fire'), title: '热议', text: '按钮要不要再挪回去？3.2 万人在聊', target: detail(3) },
    circle_info: { id: 1, circle_source_text: '来自产品经理圈' },
  }),
  评分和回复: post({
    text: '面试官准时，问的都是真实的活。',
    tags: [{ content: '金牌回答', style: 'style1' }, { content: '面试' }],
    company_review_detail: { webcid: 'c1', company_name: '鹿栈数据', total: 45 },
    tag_card: { title: '大家眼中的林晚', tags: [{ text: '靠谱' }, { text: '数据驱动' }, { text: '会议杀手' }] },
    concern_reply: { avatar: vip.avatar, text: '我也去过，等候区的咖啡是热的。', like_cnt: 36, target: detail(4) },
  }),
  自己的: post({ header: headerOf(vip, { desc: '某广告公司 · 客户总监' }), imgs: pictures(2) }, own),
  正在发布: post(
    { text: '马上就好。', header: headerOf(vip) },
    { ...own, id: undefined, hash: 'p1', local_task_target: '1', local_task_status: 4, publish_progress: 60 },
  ),
  发布失败: post(
    { imgs: pictures(1), header: headerOf(vip) },
    {
      ...own,
      id: undefined,
      hash: 'p2',
      local_task_target: '1',
      local_task_status: 8,
      publish_error_msg: '网络不稳定，请稍后再试',
    },
  ),
}
