/*
 * Continues the circle of product managers with short posts numbered from 79001 in array order.
 * The circle is looked up in peers when the module loads, so both groups share one object; if none
 * there had id 9001, it would be undefined and the posts would have no circle.
 */
import type { GossipDraft, GossipGroup } from './GossipDraft'
import { peers } from './peers'

/**
 * `rest` is spread last, so it adds optional fields such as pictures and would also override the
 * four positional ones.
 */
const said = (name: string, text: string, likes: number, comments: number, rest: Partial<GossipDraft> = {}) => ({
  name,
  text,
  likes,
  comments,
  ...rest,
})

/** More of what product managers tell one another: their circle goes on for pages. */
export const productTalk: GossipGroup = {
  firstId: 79001,
  circle: peers.find(({ circle }) => circle?.id === 9001)?.circle,
  posts: [
    said('原型画到天亮', '评审会上，老板说“再简单一点”。我删掉了一个按钮，他说“对，就是这种感觉”。', 864, 92),
    said('优先级 P0', '这个月有十一个 P0。请问 P0 和 P0 之间怎么排？', 1320, 207),
    said('用户访谈第九位', '访谈了九位用户，八位说想要搜索，第九位说“你们不是有搜索吗？”。', 2150, 143, {
      pictures: ['meeting'],
    }),
    said('埋点不见了', '上线一周，数据特别稳定，一直是零。求问各位一般怎么跟老板开口？', 742, 168),
    said('一页纸', '我把四十页的需求文档改成了一页纸。研发看完问：剩下三十九页呢？', 983, 76, { pictures: ['notes'] }),
    said('刚转岗的', '请教：第一次带需求评审，怎样不被问倒？我准备了三天，还是很慌。', 215, 134),
    said('竞品也在看我', '发现竞品抄了我们的引导页，连错别字都一样。那一刻有点感动。', 3406, 251),
    said('灰度百分之一', '灰度百分之一，投诉百分之百。后来发现那百分之一里有老板。', 2788, 199, {
      pictures: ['charts'],
    }),
    said('会议纪要员', '一天七个会。晚上八点，终于可以开始上班了。', 1904, 118),
    said('想做硬件', '有没有做智能硬件的同行？求推荐入门的书，机械和供应链都可以。', 96, 41, {
      pictures: ['books', 'chip'],
    }),
    said('文案改了六稿', '“确定”和“好的”，我们讨论了四十分钟。最后用了“知道了”。', 1577, 88),
    said('离职交接中', '交接文档写到最后一行，不知道该写“祝好”还是“祝你们好运”。', 4120, 302, { pictures: ['dusk'] }),
  ],
}
