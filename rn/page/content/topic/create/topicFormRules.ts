import { CommentUserNameType } from '@/page/content/comment/userNames'
import type { TopicForm, WrittenTopic } from '@/page/content/topic/api/globalTopicApi'
import type { UserRole } from '@/page/content/topic/create/useAllUserRole'

/** Counted as they are typed, blanks included. */
export const mostOf = { name: 20, desc: 60 }

export const hasText = ({ topic_name, topic_desc }: TopicForm) => Boolean(topic_name.trim() || topic_desc.trim())

/** Why the form is not sent, in words for the member; nothing when it can go. `before` is the topic that is edited. */
export function refusalOf({ topic_name, topic_desc, username_type }: TopicForm, before?: WrittenTopic) {
  const isSame =
    before &&
    topic_name === before.topic_name &&
    topic_desc === (before.topic_desc ?? '') &&
    String(username_type) === String(before.username_type)
  if (isSame) return '请修改相关内容后，再重新提交~'
  if (username_type === undefined) return '请选择创建身份'
  if (topic_name.length > mostOf.name) return '话题名称超过20个字符咯~'
  return topic_desc.length > mostOf.desc ? '话题简介超过60个字符咯~' : undefined
}

/**
 * Under which name the form begins: that of the text, if there is one. In a circle and below an anonymous post, where
 * members are known by nicknames, a new topic begins with that. A name that is not offered is none: the member chooses.
 */
export function firstName(
  roles: readonly UserRole[],
  { username_type }: WrittenTopic,
  { isEdit, isAnonymous }: { isEdit: boolean; isAnonymous: boolean },
) {
  const usual = isAnonymous ? CommentUserNameType.nickname : roles[0]?.username_type
  const wanted = username_type ?? (isEdit ? undefined : usual)
  return roles.find(({ username_type }) => username_type === wanted)?.username_type
}
