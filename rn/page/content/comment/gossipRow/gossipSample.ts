/*
 * Builds made-up comment records, each putting a row in a different state, such as with answers,
 * pictures, a score or an animation. One builder fills in a plain comment and lets the sample
 * override parts of it, so an entry lists only its differences. Everything is computed once on
 * import, and writers, pictures and answers are shared by reference between samples.
 */
import { people } from '@/components/sample/people'
import type { CommentRecord, CommentUser } from '@/page/record/comment/CommentRecord'
import { likeKindPictures } from '@/page/record/feed/likeKindPictures'

// Comments on an anonymous post, for samples of the rows.

const { elite, vip, nobody, longName } = people
const badge = '/api/pictures/like/5.svg'

/**
 * The first two have no encode_ktid, so openGossipCommentAuthor opens a nickname profile for them;
 * the other three have one. The spread comes first so that the ids given here win over those in
 * people.
 */
export const writers = {
  whale: { name: '爱喝美式的鲸鱼', avatar: nobody.avatar, compos: '某互联网公司员工', is_anony: 1, empid: 'm7' },
  clerk: { name: '工位养鱼人', avatar: nobody.avatar, is_anony: 1, empid: 'm8', judge: 1 },
  lin: { ...elite, id: 1001, encode_ktid: 'k1001', compos: '盐粒音画 · 产品经理' },
  he: { ...longName, id: 1004, encode_ktid: 'k1004', compos: '云栈科技 · 架构师 · 负责基础平台与稳定性建设', judge: 1 },
  titled: { ...vip, id: 1005, encode_ktid: 'k1005', custom_title: '十年招聘，只说真话' },
} satisfies Record<string, CommentUser>

const shown = { url: badge, turl: badge }
const said = '先把交接文档写完再谈离职，不然最后一个月会很难看。'
const long =
  '我在两家公司都遇到过这种事。第一次忍了半年，最后还是走了；第二次当周就约了上级，把时间、事情和想要的结果都写在一页纸上，反而谈得很顺。'

/**
 * Overrides are spread last, so even an explicit undefined wins: sample 2 loses its time and place
 * that way.
 */
export const written = (id: number, more: Partial<CommentRecord> = {}): CommentRecord => ({
  id,
  t: said,
  copy_text: said,
  u: writers.whale,
  time_str: '3小时前',
  ip_loc: '上海',
  likes: 12,
  ...more,
})

/**
 * The samples take slices of one or two of these; the largest pairs all three with n: 5.
 */
const answers = [
  written(11, { u: writers.lin, reply_to_name: '爱喝美式的鲸鱼', is_author_liked: 1, likes: 3 }),
  written(12, { u: writers.clerk, t: '同意，而且一定要留邮件。', pics: [shown], likes: 0 }),
  written(13, { u: writers.he, t: long, likes: 1, mylike: 1 }),
]

const egg = {
  name: '连连称赞',
  duration: 1600,
  width: 64,
  height: 64,
  frames: Object.values(likeKindPictures).map(uri =>
    // Pictures of the phone have whole addresses already.
    uri.startsWith('/') ? `${globalThis.location.origin}${uri}` : uri,
  ),
}

/** What a row has to bear. */
export const sampleComments = {
  平常: written(1, { is_first: 1 }),
  没有回复也没有时间: written(2, { u: writers.clerk, time_str: undefined, ip_loc: undefined, likes: 0 }),
  很长: written(3, { u: writers.he, t: long.repeat(4), is_author_liked: 1, mylike: 1, likes: 12_800 }),
  神评和图片: written(4, { u: writers.titled, god_comment_type: 1, pics: [shown, shown], ru: writers.lin }),
  一条回复: written(5, { n: 1, cmt: answers.slice(0, 1) }),
  两条回复: written(6, { n: 2, cmt: answers.slice(0, 2), vote_text: '投给了「每周到岗三天」' }),
  五条回复: written(7, { u: writers.lin, n: 5, cmt: answers }),
  打分: written(8, { u: writers.lin, score: 4 }),
  彩蛋: written(9, { easter_egg_config: egg }),
  有争议: written(10, { is_company_complaint: 1, t: '这家公司拖欠了三个月的提成。' }),
} satisfies Record<string, CommentRecord>
