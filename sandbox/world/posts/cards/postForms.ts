/*
 * Drafts of ordinary posts whose `card` function puts the post's own block under another style
 * key. Most pass the block on unchanged; the others spread it first and then add or replace
 * fields, so that the additions win.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import { pictureUrl, signUrl } from '../../../api/pictures/urls'
import type { Topic } from '../Draft'

/** Posts that the server sends under the other keys of a post. */
export const postForms: Topic = {
  firstId: 53201,
  remarks: ['学到了。', '蹲一个后续。', '已经转给老板了（匿名）。', '说出了我的心声。', '这条有用。'],
  posts: [
    {
      by: 1008,
      title: '把首页的动画关掉以后',
      text: '关掉三个动画，首页快了 0.8 秒。\n\n没有人发现动画没了，有 41 个人来说“最近好像顺了”。',
      pictures: ['code', 'charts'],
      likes: 97,
      comments: [[1009, '我是第 42 个。']],
      quick: ['顺了', '求数据', '动画设计师在哭'],
      // `light_count` is a text and repeats the draft's 97 likes, so the two must be changed
      // together. The avatar list must hold a string even when the header or its icon is missing,
      // hence the fallback.
      card: own => ({
        style46: {
          ...own,
          like_list: { avatar_list: [own.header?.icon ?? ''], light_count: '97' },
          concern_reply: { text: '我是那个以为自己换了手机的人。', like_cnt: 36 },
        },
      }),
    },
    {
      by: 1003,
      text: '数据平台在招人，组里有一只会按时下班的猫。',
      likes: 41,
      // `like_list` is set to undefined after the spread, so one in the own block would not come
      // through. The job's number 61010 stands in `id`, `ejid` and the link, which have to agree.
      card: own => ({
        style46: {
          ...own,
          like_list: undefined,
          is_job_card: 1,
          job_card: {
            id: 61010,
            ejid: 'job-61010',
            judge: 1,
            position: '解决方案架构师',
            salary: '35k-55k/月',
            company: '鹿栈数据',
            city: '北京',
            target: screenRoute('JobDetailMain', { ejid: 'job-61010' }),
          },
        },
      }),
    },
    {
      by: 1016,
      text: '这段写得真好，尤其是最后一句。',
      likes: 33,
      // Quotes post 51107: icon and link both come from that number, while the title is written by
      // hand.
      card: own => ({
        style46: {
          ...own,
          like_list: undefined,
          quote_card: {
            card: {
              title: '新手引导删了又删，最后只剩一只猫',
              icon: pictureUrl(51107, 1),
              target: screenRoute('FeedDetailPage', { id: 51107 }),
            },
          },
        },
      }),
    },
    {
      by: 1031,
      text: '玩家投诉“主角走路太慢”。查了一下，他一直按着“欣赏风景”。',
      likes: 512,
      // Everything of the block stays, and the company's review data is added beside it.
      card: own => ({
        style60: { ...own, company_review_detail: { webcid: '61010', company_name: '鹿栈数据', total: 45 } },
      }),
    },
    {
      by: 1013,
      text: '桂花味的新品定了名字，叫“迟到”。因为桂花今年迟到了，研发也是。',
      pictures: ['tea'],
      likes: 64,
      // The very block that was passed in, not a copy, so whoever changes the card changes the
      // block too. The other bare forms do the same.
      card: own => ({ style62: own }),
    },
    {
      by: 1034,
      title: '一个只在星期二出现的错误',
      text: '查了三个星期二，原因是星期二保洁阿姨拖地，踢到了示波器的地线。\n\n给阿姨看了波形，她说：“那我星期三拖。”',
      likes: 1320,
      comments: [[1035, '星期三的错误是我这边的了。']],
      card: own => ({ style75: own }),
    },
    {
      by: 1038,
      text: '报销单上的“其他”一共 47 项。我现在认识全公司的“其他”。',
      likes: 86,
      card: own => ({ style8: own }),
    },
    {
      by: 1015,
      text: '今天把停车点往阴凉处挪了六米，骑车的人多了一成。地图上看不见树。',
      pictures: ['bikes', 'plants'],
      likes: 73,
      card: own => ({ style81: own }),
    },
    { by: 1019, text: '合同里最贵的两个字是“等等”。', likes: 209, card: own => ({ style70: own }) },
    {
      by: 1020,
      text: '机器学会了一件事：先说“看不清，请再拍一张”，而不是猜。教它这个用了四个月。',
      pictures: ['charts'],
      likes: 155,
      card: own => ({ style71: own }),
    },
    {
      by: 1028,
      text: '群公告改成“有事说事，没事也可以说”，当天多了两百条消息，一半是早安。',
      likes: 29,
      // Spread into a new object, so the note does not end up in the block that was passed in.
      card: own => ({ style72: { ...own, note: { icon: signUrl('people'), text: '苏念、郑百川赞过' } } }),
    },
    {
      by: 1029,
      text: '策划案第一页只写了一句话：玩家关掉游戏以后，会想起谁？',
      likes: 340,
      card: own => ({ style79: own }),
    },
  ],
}
