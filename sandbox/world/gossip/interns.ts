import type { GossipGroup } from './GossipDraft'

/** Interns of all companies. */
export const interns: GossipGroup = {
  firstId: 73001,
  circle: { id: 10000, title: '实习圈', combined: 'intern' },
  posts: [
    {
      name: '实习第一天',
      text: '带我的姐姐说“有问题随时问”。我攒了一天，下班前问了第一个：“洗手间在哪里？”',
      likes: 5230,
      comments: 410,
      topics: ['实习日记'],
    },
    {
      name: '大三在读',
      text: '暑期实习二面过了！！！面试官问我最大的缺点，我说容易激动，他说看出来了。\n\n求大家给我一点好运，周四终面。',
      pictures: ['sea'],
      likes: 1311,
      comments: 290,
      state: { wish_card_data: { injected_value: 1288 } },
    },
    {
      name: '求内推的小鱼',
      by: 1002,
      text: '应届，汉语言文学，实习过两段内容运营。写得快，改得更快，不怕第四十七稿。南京、上海、杭州都可以，求师兄师姐看一眼。',
      likes: 63,
      comments: 12,
      state: {
        special_post_info: {
          has_attach_resume: true,
          attach_resume: { file_name: '简历.pdf', file_size: 218_440 },
          target_circle_cid: 302,
          target_circle_name: '盐粒音画',
        },
      },
    },
    {
      name: '转正答辩倒计时',
      text: '答辩 PPT 写到第 30 页，导师说“你讲讲你做了什么”。我翻回第 1 页，重新开始想。',
      pictures: ['charts', 'notes', 'desk', 'coffee', 'dusk', 'code', 'meeting', 'books', 'plants'],
      likes: 744,
      comments: 58,
    },
    {
      name: '茶水间常驻',
      title: '给食堂打分',
      text: '实习过的公司，食堂哪家强？点进来一家一家打，不许给自己公司刷分。',
      likes: 903,
      comments: 377,
      isTheme: true,
    },
    {
      name: '刚学会抢会议室',
      text: '投简历之前我以为要会十种工具，来了以后发现最重要的是会问“这个什么时候要”。',
      likes: 2018,
      comments: 131,
    },
    {
      name: '合肥的冬天',
      text: '粟光微电子的实习怎么样？收到 offer 了，住宿有补贴吗，坐班车要多久？',
      likes: 19,
      comments: 0,
    },
    {
      name: '第二次秋招',
      text: '去年秋招 0 offer，在家待了三个月，学会了做饭。今年 3 个 offer，妈妈说：那以后谁做饭。',
      pictures: ['tea'],
      likes: 11950,
      comments: 840,
      state: { circle_source_text: '来自实习圈', create_source: '来自话题「秋招上岸」' },
    },
  ],
}
