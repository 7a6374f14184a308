import type { GossipGroup } from './GossipDraft'

/** For everybody. Real-name posts have these numbers too. */
export const workplace: GossipGroup = {
  firstId: 51301,
  posts: [
    {
      name: '睡不醒的水豚',
      text: `裸辞第 47 天。

前两周报复性睡觉，第三周开始整理房间，第四周发现自己会在上午十点心慌——那是以前开晨会的时间。

昨天下楼买菜，阿姨说“今天不上班呀”，我说“今天休息”。说完突然觉得，这三个字真好听。

存款还能撑五个月，简历投了 31 份，面了 4 家。不后悔，但也不劝人学我：先看余额，再看心情。`,
      pictures: ['market', 'plants'],
      likes: 2841,
      comments: 612,
      topics: ['裸辞之后'],
      state: { ip_loc: '成都', highlight_text: '先看余额，再看心情' },
    },
    {
      name: '匿名用户',
      title: '两个 offer 选哪个？',
      text: `A：大厂边缘业务，总包高 30%，面试官全程叹气。
B：两百人的公司，核心岗位，老板亲自聊了一个半小时，聊得我有点感动。

坐标杭州，27 岁，无房贷。求理性分析，感性的我自己来。`,
      likes: 436,
      comments: 873,
      vote: {
        subject: '你会选哪个？',
        limit: 1,
        options: [
          ['A，钱不会叹气', 1204],
          ['B，核心岗位才长本事', 967],
          ['都不去，接着面', 318],
        ],
      },
      topics: ['offer 选择', '跳槽'],
    },
    {
      name: '冷萃不加冰',
      text: `绩效面谈，领导说“你这个季度很辛苦，大家都看在眼里”。

我等了三秒。没有“所以”，只有“但是”。`,
      likes: 15302,
      comments: 1420,
      topics: ['绩效季'],
    },
    {
      name: '路过的产品狗',
      title: '做了六年产品，第一次带人，下属比我大八岁，怎么开口提意见？',
      text: `他经验比我多，活也不差，就是周报从来不写进度，只写“正常推进”。上周项目延期，我才知道“正常”停在三周以前。

想过写邮件，怕太正式；想过一起吃饭，怕太刻意。带过前辈的朋友，你们第一句话是怎么说的？`,
      likes: 268,
      comments: 0,
      state: { is_job_qa: true, job_qa_ats: [{ name: '管理新手村' }] },
    },
    {
      name: '石墩子供应链员工',
      text: `仓库大促第三天。传送带的声音已经会出现在梦里，梦里它还是比我快。

昨晚十二点，主管推着一车烤红薯进来，一人一个，说“公司买的”。后来才知道是他自己买的。`,
      pictures: ['warehouse'],
      likes: 6210,
      comments: 388,
    },
    {
      name: '芦灯科技前员工',
      text: '听说今年的年终奖改成分两次发，第二次在六月。有人知道中途离职还发不发吗？HR 的原话是“原则上”。',
      likes: 742,
      comments: 265,
      state: {
        is_company_complaint: true,
        suspicious_text: '该内容存在争议，企业已提交说明，请谨慎参考',
        short_suspicious_text: '内容存在争议，请谨慎参考',
        shareable: 0,
      },
    },
    {
      name: '爱喝美式的鲸鱼',
      by: 1001,
      text: '需求评审会上，有人问“这个功能用户真的需要吗”。全场沉默了五秒，然后大家开始讨论按钮的颜色。',
      pictures: ['meeting'],
      likes: 1187,
      comments: 94,
      topics: ['产品日常'],
    },
    {
      name: '半糖主义',
      text: `租的房子和公司隔着一条河。地铁要绕 50 分钟，走桥 35 分钟。

这个月开始走桥。春天的河面有鸭子，它们也是一早就开始忙，但看起来没有 KPI。`,
      pictures: ['sea', 'dusk', 'bikes'],
      likes: 932,
      comments: 57,
      state: { ip_loc: '武汉' },
    },
    {
      name: '匿名用户',
      text: `面试官：“你怎么看待加班？”
我：“用眼睛看，看完就走。”
没过。但那天心情很好。`,
      likes: 28764,
      comments: 2130,
      state: { push_tip: '你关注的话题有新热帖' },
    },
    {
      name: '三十五了还没想明白',
      text: `35 岁，技术岗，今年第一次投简历没有回音。不是拒绝，是没有回音。

和同龄的朋友聊了聊，大家的做法不太一样。想看看更多人怎么选。`,
      likes: 3350,
      comments: 1288,
      vote: {
        subject: '35 岁以后，你在准备什么？（可多选）',
        limit: -1,
        options: [
          ['深耕技术，做不可替代的那个', 2011],
          ['转管理', 874],
          ['副业，先试水', 1633],
          ['回老家', 921],
          ['存钱，其他的再说', 3870],
        ],
      },
      topics: ['35 岁', '职业规划'],
    },
    {
      name: '法务小透明',
      text: `提醒一下刚毕业的同学：

1. offer 邮件要留底，口头承诺请对方写进去；
2. 试用期也要交社保；
3. 离职证明和最后一个月工资没有先后关系，不能互相扣着；
4. 让你“自愿放弃”什么的纸，签之前先拍照，再回家睡一觉。

不是法律意见，是过来人的意见。`,
      pictures: ['notes'],
      likes: 9023,
      comments: 401,
      topics: ['应届生避坑'],
    },
    {
      name: '限时营业',
      text: `明天提离职。先在这里练习一下语气：

“领导，占用您五分钟。”

……我再练练。`,
      likes: 77,
      comments: 23,
      state: { is_burn_after_read: 1, burn_after_read_info: { status: 2, trace_id: 'b51312' } },
    },
  ],
}
