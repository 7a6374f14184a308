/*
 * Picks the ready-made remarks offered under a content from one of two pools, one for gossip and
 * one for other posts. The content's id seeds the choice, and the result is split into a group
 * above the comments and one between them.
 */
import { seeded, shuffled } from './seeded'

interface Pool {
  comments: string[]
  /** What one may ask the assistant. */
  questions: string[]
}

const underPosts: Pool = {
  comments: [
    '后来怎么样了？等一个续集',
    '能展开说说当时是怎么决定的吗？',
    '刚开始做的时候，最难的是哪一步？',
    '有没有踩过的坑，可以提前说说？',
    '换成十个人的小团队也行得通吗？',
    '花了多久才看到效果？',
    '我们试过类似的办法，卡在了第二步',
    '同意，先把交接写清楚再说别的',
    '想听听做过管理的人怎么看',
    '如果重来一次，会改哪里？',
    '新人想入门，可以从哪里学起？',
    '别的行业也是这样吗？',
    '这一条要转给同组的人看看',
    '第一次知道里面有这么多讲究',
  ],
  questions: ['帮我总结一下大家的看法', '把这篇的重点列成三条', '还有别的做法吗？', '有没有相关的数据？'],
}

const underGossip: Pool = {
  comments: [
    '我们公司也是这样，后来是怎么谈下来的？',
    '换作是你，会当面说还是写邮件？',
    '有没有类似的经历，最后怎么样了？',
    '先别急着回复，睡一觉再决定',
    '重要的事留下文字，别只是口头说',
    '同组的人也这么想吗？',
    '抱抱，这不是你的问题',
    '先看合同怎么写的，再谈别的',
    '如果不考虑钱，你更想选哪个？',
    '过来人劝一句：先找好下一家',
    '直属领导知道这件事吗？',
    '一年以后再看，大概就不算什么了',
  ],
  questions: ['这种情况劳动法怎么规定？', '帮我写一封得体的邮件', '帮我总结一下大家的看法', '谈薪资有什么技巧？'],
}

/** What a member may say under a content with one tap: above its comments, and between them. */
export function readyComments(id: number, isGossip: boolean) {
  const { comments, questions } = isGossip ? underGossip : underPosts
  const chance = seeded(id)
  const own = shuffled(chance, comments)
  const [first, second] = shuffled(chance, questions).map(question => `@AI小栖 ${question}`)
  // The slices 0 to 3 and 3 to 5 do not overlap, so both groups differ. A pool needs five comments
  // and two questions to fill them.
  return { above: [...own.slice(0, 3), first], between: [...own.slice(3, 5), second] }
}
