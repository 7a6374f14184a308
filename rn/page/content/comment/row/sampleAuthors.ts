/*
 * Sample comment authors, put together from the shared sample people: two with ids of their own,
 * and one hidden under a nickname.
 */
import { people } from '@/components/sample/people'
import type { CommentUser } from '@/page/record/comment/CommentRecord'

const { elite, vip, nobody, longName } = people

export const lin: CommentUser = {
  id: 1001,
  ktid: '1001',
  name: elite.name,
  avatar: elite.avatar,
  compos: '盐粒音画 · 产品经理',
}
export const he: CommentUser = {
  id: 1004,
  ktid: '1004',
  name: longName.name,
  avatar: vip.avatar,
  compos: '云栈科技 · 架构师',
  vip_member: 1,
  vip_level: 4,
  vip_status: 1,
}
/**
 * Without an id, `openCommentAuthor` takes its last branch for it.
 */
export const hidden: CommentUser = {
  name: '爱喝美式的鲸鱼',
  avatar: nobody.avatar,
  compos: '某互联网公司员工',
  is_anony: 1,
}
