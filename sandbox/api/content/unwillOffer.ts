import type { UnwillOffer } from '@/page/record/feed/UnwillEntry'

/** Why a member may not want to see a post of this author. */
export const unwillOffer = (author: string): UnwillOffer => ({
  items: [
    {
      text: '内容质量差',
      type: 10,
      desc: '标题党、广告软文、低俗等',
      toast: '感谢反馈，将减少推荐此类内容',
      sub_items: [
        { text: '标题党', type: 11 },
        { text: '广告软文', type: 12 },
        { text: '低俗或引人不适', type: 13 },
        { text: '内容过时', type: 14 },
      ],
    },
    {
      text: '不想看这个话题',
      type: 20,
      toast: '好的，少给你看这个话题',
      sub_items: [
        { text: '职场鸡汤', type: 21 },
        { text: '求职焦虑', type: 22 },
        { text: '行业八卦', type: 23 },
      ],
    },
    { text: `不看${author}的动态`, type: 30, extra: author },
    { text: '看过类似的', type: 40 },
    { text: '和我的工作无关', type: 41 },
    { text: '太长了，看不完', type: 42 },
    { text: '就是不感兴趣', type: 50 },
    { text: '举报', type: -1 },
  ],
})
