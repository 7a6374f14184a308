/*
 * Builds a fixed list of chats from short messages and the sample people, and searches it by
 * message text or by the writer's name. An empty word finds every chat.
 */
import { avatarUrl } from '../../api/pictures/urls'
import { samplePeople } from '../../world/people'

/** What others have written to the member, the last first. */
const messages: [author: number, text: string][] = [
  [1005, '接口文档更新了，你看下第三节。'],
  [1008, '周五的评审改到下午三点。'],
  [1003, '看到你的简历了，方便聊十分钟吗？'],
  [1010, '新版的流程图发你了，先看丑的那一稿。'],
  [1024, '周末的分享会还有名额，要不要一起来？'],
  [1016, '访谈纪要整理好了，结论在最后一页。'],
]

/**
 * Numbered in list order, so the newest has mid 1.
 */
const chats = messages.map(([uid, text], index) => ({
  mid: index + 1,
  uid,
  name: samplePeople.find(({ id }) => id === uid)?.name ?? '',
  avatar: avatarUrl(uid),
  text,
}))

export const findMessages = (word: string) => chats.filter(({ text }) => text.includes(word))
export const findDialogs = (word: string) => chats.filter(({ name }) => name.includes(word))
