/*
 * Drafts of birthday posts, each with a function that makes its card only when called, so people
 * are not looked up at load.
 */
import { signUrl } from '../../../api/pictures/urls'
import type { Draft, Topic } from '../Draft'
import { personFields } from './personFields'

const birthday = (by: number, day: string, quick?: string[]): Draft => ({
  by,
  text: '生日快乐',
  likes: 6,
  quick,
  // The post's own block is ignored: the card shows the person and the day, not the text.
  card: () => ({ style63: { avatar_field: { fuid: by, ...personFields(by), name_sub_str: day } } }),
})

/** Posts that stand among the birthdays alone. */
export const birthdays: Topic = {
  firstId: 54101,
  remarks: ['又长大了一岁。', '生日快乐！'],
  posts: [
    birthday(1005, '今天生日', ['生日快乐！', '新的一岁，顺顺利利', '记得吃蛋糕']),
    birthday(1016, '今天生日', ['生日快乐！', '新的一岁，顺顺利利', '少加班，多吃饭']),
    birthday(1039, '明天生日'),
    {
      ...birthday(1010, '明天生日', ['生日快乐！', '礼物在路上了']),
      // Standing after the spread, this replaces the first card but keeps author, text, likes and
      // quick comments.
      card: () => ({ style56: { icon: signUrl('cake'), ...personFields(1010), sub_text: '明天生日' } }),
    },
  ],
}
