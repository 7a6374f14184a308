/*
 * Holds anonymous posts that people of three companies wrote among themselves, as plain drafts
 * grouped by circle. The list of circles finds a group by its company number and stops at the
 * first match, so the order of the groups does not matter to it, but a second group for the same
 * company would not be looked at there. The first ids lie a hundred apart: counted one by one, the
 * group at 71001 has room up to 71100 before it meets the next at 71101.
 */
import type { GossipCircle, GossipGroup } from './GossipDraft'

/**
 * The circle's own id is ten times the company number, so 302 gives 3020, yet webcidOf still
 * answers 302 because it prefers the company. The list of circles repeats this id and title for
 * companies that have no group here, so both places must change together, or circles with and
 * without posts would follow different rules.
 */
export const colleaguesOf = (company: number, name: string): GossipCircle => ({
  id: company * 10,
  company,
  title: `${name}同事圈`,
})

/** Colleagues among themselves. */
export const colleagues: GossipGroup[] = [
  {
    firstId: 71001,
    circle: colleaguesOf(302, '盐粒音画'),
    posts: [
      {
        name: '三楼靠窗',
        text: '三楼的咖啡机又只出热水了。已经连续三天，它坚称这是“美式，淡一点的”。',
        pictures: ['coffee'],
        likes: 86,
        comments: 31,
        state: { is_excellent_gossip: 2, can_share_to_circles: true },
      },
      {
        name: '爱喝美式的鲸鱼',
        by: 1001,
        title: '周五的分享会，大家想听什么？',
        text: '轮到我们组讲，题目还没定。候选放在下面，投票到周三中午，票数最高的我来讲，第二名我推给隔壁组。',
        likes: 42,
        comments: 18,
        vote: {
          subject: '周五下午想听',
          limit: 1,
          options: [
            ['一个需求的一生', 21],
            ['我们砍掉的十个功能', 38],
            ['怎么写别人会看的文档', 17],
            ['提前下班', 64],
          ],
        },
      },
      {
        name: '剪辑师的右手',
        text: '新版时间轴上线以后，内部反馈群里第一条是“卡”，第二条是“好卡”，第三条是“好看”。建议产品同学只截第三条。',
        pictures: ['wireframe', 'code'],
        likes: 133,
        comments: 40,
      },
      {
        name: '匿名同事',
        text: '某位主管在走廊里说的话，整层楼都听见了。名字我就不写了，希望他自己知道。',
        likes: 210,
        comments: 96,
        state: {
          delete_gossip_vote_status: 1,
          short_suspicious_text: '该帖正在公投，结果公布前请理性讨论',
        },
      },
      {
        name: '前同事小鹿',
        text: '离职半年，梦见打卡机对我说“欢迎回来”。醒来摸了摸枕头，还好，是枕头。大家都好吗？',
        likes: 178,
        comments: 52,
        state: { company_circle_can_nickname_chat: true },
      },
    ],
  },
  {
    firstId: 71101,
    circle: colleaguesOf(301, '鹿栈数据'),
    posts: [
      {
        name: '值班表上的我',
        text: '凌晨两点被电话叫醒，告警说磁盘满了。清完日志发现，占地方最多的文件叫“临时-勿删-最终版”。',
        pictures: ['code'],
        likes: 64,
        comments: 22,
        state: { unjudged_circle_tip: { target: 'vornkelto://rct?component=CompanyCircle&webcid=301' } },
      },
      {
        name: '二组的灯',
        text: '有没有人和我一样，只敢在同事圈里说：新来的总监，挺好的。',
        likes: 121,
        comments: 47,
        state: { auth_operation_set: ['LIKE', 'COMMENT', 'SHARE', 'VOTE'] },
      },
      {
        name: '报表准时上班',
        text: '组织架构又调整了。我的汇报线画出来像一条贪吃蛇。',
        pictures: ['charts'],
        likes: 98,
        comments: 35,
        state: { goto_judge: 1, work_exp_id: 30117 },
      },
    ],
  },
  {
    firstId: 71201,
    circle: colleaguesOf(303, '檐下三杯'),
    posts: [
      {
        name: '早班第一个',
        text: '开门前二十分钟，店里只有制冰机的声音。这是一天里最好喝的时候。',
        pictures: ['tea', 'plants', 'rain', 'coffee'],
        likes: 240,
        comments: 28,
      },
      {
        name: '檐下三杯 · 官方',
        text: '关于“门店夏季排班”的说明：高温日下午增加一次二十分钟的轮休，排班表已更新，门店请以新版为准。感谢在这里提醒我们的同事。',
        likes: 315,
        comments: 44,
        state: { is_company_clar: true, realname: true, shareable: 0 },
      },
      {
        name: '二十杯研究员',
        text: '新品内部代号叫“下班”，因为喝完就想走。市场部说不能用，我们都觉得可惜。',
        likes: 402,
        comments: 73,
      },
    ],
  },
]
