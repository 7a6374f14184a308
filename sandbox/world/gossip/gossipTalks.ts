/*
 * Holds written conversations for particular anonymous posts, keyed by post id. When a thread is
 * first wanted, gossipThread fills it with stock remarks up to the post's comment count and puts
 * the talks after them, so these get the highest ids and latest times. Post 72203 counts 3002
 * comments and has two talks here, so 3000 remarks precede them. If the talks exceed the count, no
 * remarks are added.
 */
import type { CommentDraft } from '../posts/Draft'

/**
 * The first use of a name under a post settles its writer, so a different `by` later under that
 * name has no effect; 匿名用户 is exempt. Without `by` a sample person other than 1001 is picked.
 */
interface Said extends Omit<CommentDraft, 'by' | 'answers'> {
  /** The name that is shown; without one it is that of the member who wrote it. */
  name?: string
  /** Not set: one of the sample people. */
  by?: number
}

/**
 * Answers cannot have answers: makeComments flattens a single level.
 */
export interface Talk extends Said {
  /**
   * `to` is the zero-based place of another answer in this array, not an id. Under a comment with
   * id n the answers get n + 1, n + 2 and so on, so `to: 1` becomes n + 2. Inserting an answer
   * shifts the places after it.
   */
  answers?: (Said & { to?: number })[]
}

/** What was said under certain anonymous posts, by their ids. The last is seen first. */
export const gossipTalks: Record<number, Talk[]> = {
  51301: [
    {
      name: '存款还剩三位数',
      text: '第 47 天还能去菜市场，说明心态不错。我第 20 天就开始跟外卖员聊人生了。',
      likes: 12,
      answers: [
        { name: '外卖骑手阿杰', text: '聊可以，别聊太久，下一单要超时了。', likes: 18 },
        { name: '存款还剩三位数', text: '是你吗？上次那碗粉谢谢你多拿了一双筷子。', to: 0 },
        { name: '外卖骑手阿杰', text: '是我。两双筷子，是怕你不好意思一个人吃。', to: 1, likes: 21 },
        { name: '匿名用户', text: '我在地铁上哭了，你们负责。', to: 2 },
      ],
    },
    {
      text: '在招人，成都，不打卡。简历可以直接发我，先聊聊也行，不急着定。',
      by: 1011,
      likes: 9,
      answers: [{ name: '睡不醒的水豚', text: '谢谢！周一发您，周末让我再休息一下。' }],
    },
    {
      name: '过来人一枚',
      text: `裸辞半年后上岸的，说几条实在的：

1. 社保先找地方续上，断了影响买房和落户；
2. 每天固定一个时间出门，哪怕只是去图书馆坐着；
3. 投简历不要一天投完，每天五份，认真改；
4. 面试里问空窗期，就照实说，遮遮掩掩反而减分；
5. 跟家里人提前讲清楚，不然每通电话都是面试；
6. 别拿存款去学那种“三个月包就业”的课；
7. 心慌的时候看看余额，再看看日历，问题都没有那么大；
8. 实在撑不住，先找一份过渡的，也不丢人。

祝顺利，春天招人的地方会多起来的。`,
      likes: 23,
      authorLikes: true,
    },
    { name: '上午十点', text: '十点心慌这个太真实了，我连闹钟都没删。', likes: 6, hasEgg: true },
  ],
  51302: [
    {
      name: '叹气的面试官',
      text: '我就是会叹气的那种。不是针对你，是当天第九个了。',
      likes: 19,
      vote: '已投：A，钱不会叹气',
    },
    {
      name: '创业公司第 38 号',
      text: '老板聊一个半小时，入职之后会发现他跟每个人都聊一个半小时。',
      likes: 22,
      vote: '已投：B，核心岗位才长本事',
      answers: [
        { name: '匿名用户', text: '那他什么时候干活？', likes: 11 },
        { name: '创业公司第 38 号', text: '我们干。', to: 0, likes: 24 },
      ],
    },
  ],
  51307: [
    {
      name: '按钮是蓝色的',
      text: '最后定了什么颜色？',
      likes: 7,
      answers: [{ name: '爱喝美式的鲸鱼', by: 1001, text: '灰色，因为功能砍了。' }],
    },
    { name: '不加糖', text: '我们上周讨论的是圆角，四个像素还是六个像素，两派至今没有说话。', likes: 14 },
  ],
  71001: [
    { name: '二楼借咖啡的', text: '二楼的好着呢，但我不会告诉你们在哪。', likes: 5 },
    {
      name: '行政小可爱',
      text: '已报修，师傅说零件周四到。这两天大家可以凭工牌去楼下店里领一杯，记公司账上。',
      pictures: 1,
      likes: 20,
      answers: [
        { name: '三楼靠窗', text: '行政永远的神！' },
        { text: '那我替全组谢谢了，一共十四杯。', by: 1010, to: 0, likes: 3 },
      ],
    },
  ],
  71002: [
    { name: '隔壁组的椅子', text: '“砍掉的十个功能”里有我的三个，我必须到场。', likes: 8 },
    {
      name: '爱喝美式的鲸鱼',
      by: 1001,
      text: '截止到明天中午哦，选“提前下班”的同学也请到场。',
      answers: [{ name: '隔壁组的椅子', text: '到场之后可以提前下班吗？', likes: 4 }],
    },
  ],
  72203: [
    { text: '做了十年人力，名单上的每个人我都记得。你不是一个人。', by: 1003, likes: 21 },
    { text: '希望他看到这条，也希望他已经有了新的表格。', by: 1007, likes: 15 },
  ],
  75001: [{ name: '靠窗第二排', text: '建议加一栏：下午会不会困。', likes: 9 }],
  75002: [
    { name: '汤都喝完', by: 1008, text: '给出了5分的评分', score: 5, likes: 2 },
    {
      name: '算法组的胃',
      by: 1009,
      text: '面是好面，队也是真的长。十二点零五分到，十二点四十才坐下，吃完正好迟到。扣一分给时间，不扣老板。',
      score: 4,
      likes: 14,
      answers: [{ name: '汤都喝完', by: 1008, text: '十一点四十下楼，谁都不认识谁。', likes: 6 }],
    },
    { text: '辣油自己加，第一次去别学我。', by: 1010, score: 3, pictures: 1, likes: 4 },
  ],
  75003: [
    { name: '不挑食的人', by: 1009, text: '给出了3分的评分', score: 3 },
    { name: '减脂第一天', by: 1008, text: '青菜永远是同一种青菜，但它从来没有迟到过。', score: 4, likes: 11 },
    { name: '带饭派', by: 1010, text: '微波炉五分，其他不评价。', likes: 8 },
  ],
}
