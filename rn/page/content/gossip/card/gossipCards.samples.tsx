/*
 * Lists example data for four components, each case under a short Chinese name. The cases that
 * show a post start from one base post and override what sets them apart, while small builders
 * supply pictures, polls and card props. The exported array holds one samplesOf result per
 * component.
 */
import { samplesOf } from '@/components/sample/Samples'
import { GossipCardView } from '@/page/content/gossip/card/GossipCardView'
import { GossipMaskHeader } from '@/page/content/gossip/card/GossipMaskHeader'
import { GossipVoteCard } from '@/page/content/gossip/card/GossipVoteCard'
import { ReferendumStatusLabel } from '@/page/content/gossip/card/ReferendumStatusLabel'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { GOSSIP_CLICK, GossipClickArea } from '@/page/record/gossip/gossipEvents'

/**
 * Shared by the cases below, which spread it into copies; a change to a field here shows in every
 * case that does not override it.
 */
const post: Gossip = {
  id: 51301,
  egid: 'e51301',
  author_info: { name: '睡不醒的水豚', avatar: '/api/pictures/mask/51301.svg' },
  empid: 'm51301',
  time: '3小时前',
  text: '裸辞第 47 天。\n\n前两周报复性睡觉，第三周开始整理房间，第四周发现自己会在上午十点心慌——那是以前开晨会的时间。\n\n昨天下楼买菜，阿姨说“今天不上班呀”，我说“今天休息”。说完突然觉得，这三个字真好听。\n\n存款还能撑五个月，简历投了 31 份，面了 4 家。不后悔，但也不劝人学我：先看余额，再看心情。',
  cmts: 612,
  likes: 2841,
  spreads: 96,
  shareable: 1,
  unwill_v2: {
    items: [
      { text: '不感兴趣', type: 1 },
      { text: '举报', type: -1 },
    ],
  },
}

/**
 * For example, pictures(1, 2) gives two entries whose addresses end in 1.svg and 2.svg, both 1600
 * by 1200.
 */
const pictures = (...numbers: number[]) =>
  numbers.map(number => ({ url: `/api/pictures/gossip/73004/${number}.svg`, w: 1600, h: 1200 }))

/**
 * The counts 2011, 3870 and 3428 add up to the 9309 of total_count, so keep them in step when
 * changing one. The voted flag marks the poll and its first option together, and the third option
 * is much longer than the others.
 */
const vote = (voted: boolean, upper_limit: number): Gossip['vote'] => ({
  id: 1,
  subject: '35 岁以后，你在准备什么？',
  upper_limit,
  voted,
  total_count: 9309,
  options: [
    { id: 11, option_content: '深耕技术，做不可替代的那个', voted, vote_count: 2011 },
    { id: 12, option_content: '副业，先试水', vote_count: 3870 },
    {
      id: 13,
      option_content: '存钱，其他的再说。每个月先转走一半，剩下的才是工资，这样连奶茶都会自动变成小杯',
      vote_count: 3428,
    },
  ],
})

/**
 * The merge is shallow: a field in more replaces the whole field of post. An explicit id:
 * undefined also wins over 51301, which is how the publishing and failed cases come to have no id.
 */
const card = (more: Partial<Gossip> = {}) => ({
  gossip: { ...post, ...more },
  clickEventName: GOSSIP_CLICK,
  GossipClickArea,
})
const short = '绩效面谈，领导说“你这个季度很辛苦，大家都看在眼里”。我等了三秒。没有“所以”，只有“但是”。'

/**
 * In the case with a quote, the quoted post spreads post too, so it keeps id 51301 and differs
 * only in author and text. The news item there has no target.
 */
export default [
  samplesOf(GossipCardView, {
    长文: card(),
    圈子里的帖子: card({
      text: short,
      circle_info: { title: '盐粒音画同事圈', tag_id: 3020 },
      is_excellent_gossip: 2,
      mylike: 1,
      delete_gossip_vote_status: 1,
    }),
    提问: card({
      title: '两个 offer 选哪个？',
      is_job_qa: true,
      text: 'A：钱多，面试官全程叹气。B：钱少，老板聊得我有点感动。',
      cmts: 0,
      likes: 0,
      spreads: 0,
    }),
    单图: card({ text: short, pics: pictures(1) }),
    九图: card({
      text: short,
      pics: pictures(1, 2, 3, 4, 5, 6, 7, 8, 9),
      topic_count: 2,
      global_topics: [{ id: 1, name: '绩效季' }],
      topics: [{ id: 2, name: '沟通' }],
    }),
    投票: card({ text: short, vote: vote(false, 1) }),
    多选: card({ text: short, vote: vote(false, -1) }),
    投过票: card({ text: '', vote: vote(true, 1) }),
    引用与文件: card({
      text: '转一个兄弟公司的故事，看完把发布时间改到了周二。',
      shared_gossip: {
        ...post,
        author_info: { name: '空指针先生' },
        text: '代码评审，留言“这里为什么要 sleep 3 秒？”',
      },
      news_gossip: { title: '劳动合同试用期约定：七个常见误区' },
      file: '通信协议手写笔记.pdf',
      create_source: '来自话题「秋招上岸」',
    }),
    愿望: card({ text: '转正答辩一次通过', wish_card_data: { injected_value: 8820 } }),
    有争议: card({ text: short, is_company_complaint: true, short_suspicious_text: '内容存在争议，请谨慎参考' }),
    正在发布: card({
      id: undefined,
      text: short,
      hash: 7,
      local_task_status: 4,
      publish_progress: 40,
      cmts: 0,
      likes: 0,
      spreads: 0,
    }),
    发布失败: card({ id: undefined, text: short, hash: 8, local_task_status: 8, publish_error_msg: '内容包含敏感词' }),
  }),
  samplesOf(GossipVoteCard, {
    平常: { gossip: { ...post, vote: vote(false, 1) } },
    投过票: { gossip: { ...post, vote: vote(true, -1) } },
  }),
  samplesOf(ReferendumStatusLabel, { 正在公投: { voteStatus: 1 }, 公投被否决: { voteStatus: 6 } }),
  samplesOf(GossipMaskHeader, { 平常: { gossip: post, tips: '认证后查看同事圈的讨论' } }),
]
