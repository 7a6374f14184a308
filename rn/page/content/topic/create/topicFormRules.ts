import type { TopicForm, WrittenTopic } from '@/page/content/topic/api/globalTopicApi'

/** Counted as they are typed, blanks included. */
export const mostOf = { name: 20, desc: 60 }

/** Why the form is not sent, in words for the member; nothing when it can go. `before` is the topic that is edited. */
export function refusalOf({ topic_name, topic_desc, username_type }: TopicForm, before?: WrittenTopic) {
  const isSame =
    before &&
    topic_name === before.topic_name &&
    topic_desc === (before.topic_desc ?? '') &&
    String(username_type) === String(before.username_type)
  if (isSame) return '请修改相关内容后，再重新提交~'
  if (topic_name.length > mostOf.name) return '话题名称超过20个字符咯~'
  return topic_desc.length > mostOf.desc ? '话题简介超过60个字符咯~' : undefined
}
