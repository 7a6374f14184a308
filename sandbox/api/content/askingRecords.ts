/*
 * Turns stored questions, answers and replies into the records the app reads, as the member of the
 * request may see them. authorOf decides how much of a writer shows, writtenRecord adds what
 * answers and replies have in common, and replyRecord and answerRecord put their own fields on
 * top. An answer carries some of its replies, made by the same replyRecord that serves them alone.
 * Nothing here changes the world.
 */
import type { Context } from 'hono'
import type { AskingAnswer, AskingAuthor, AskingHeader } from '@/page/content/asking/AskingAnswer'
import { companies } from '../../world/companies'
import type { CompanyAnswer, CompanyQuestion, CompanyReply } from '../../world/company/companyQuestions'
import { countAnswers, shownAnswers } from '../../world/company/companyQuestions'
import { people } from '../../world/people'
import { questionMarks } from '../../world/posts/questionMarks'
import type { ApiEnv } from '../ApiEnv'
import { followsCompany } from '../company/companyRecord'
import { contactCard } from '../contactCard'
import { companyUrl } from '../pictures/urls'
import { timeAgo } from '../timeAgo'
import { realName } from './commentRecord'
import { maskOf } from './maskOf'

type Written = CompanyAnswer | CompanyReply

/** Nobody learns from a record who hides behind another name, save the member themselves. */
function authorOf({ var: { world, member } }: Context<ApiEnv>, written: Written): AskingAuthor {
  // A mask stored with the text wins. Only where there is none does maskOf derive one from the
  // writer and the kind of name.
  const { by, username_type, mask = maskOf(by, username_type) } = written
  // Replies have no webcid, hence the check with 'in'. The result is falsy both without that key
  // and for an unknown company, and either way the text is treated as that of a person.
  const company = 'webcid' in written && companies(world).get(written.webcid ?? 0)
  if (company) {
    const { id, name } = company
    return { name, avatar: companyUrl(id), webcid: String(id), is_company: 1, compos: '官方回答' }
  }
  const person = people(world).get(by)
  // A writer who is not found among the people takes this path too, even without a mask, so no
  // card is made for them.
  if (mask || !person) return { ...mask, id: by === member.id ? by : undefined, is_anony: 1, username_type }
  const card = contactCard(person, world, member.id)
  return { ...card, dstu: card.ktid, encode_ktid: card.ktid, username_type: realName }
}

const writtenRecord = (c: Context<ApiEnv>, written: Written): AskingAnswer => {
  const { id, text, at, likers, likes } = written
  const { member } = c.var
  // likes is a stored base to which the members in likers are added: a base of 12 with 2 likers
  // shows 14.
  return {
    ...{ id, t: text, u: authorOf(c, written), time_str: timeAgo(at) },
    likes: likes + likers.size,
    mylike: likers.has(member.id) ? 1 : 0,
  }
}

export function replyRecord(c: Context<ApiEnv>, { replies }: CompanyAnswer, reply: CompanyReply, asker: number) {
  // Only replies are searched. When the reply is to the answer itself nothing is found, and ru
  // stays undefined.
  const answered = replies.find(({ id }) => id === reply.to)
  // The mark of the asker needs the real name as well: on a masked reply it would give away who
  // wrote it.
  return {
    ...writtenRecord(c, reply),
    ru: answered && authorOf(c, answered),
    is_feed_author: reply.by === asker && reply.username_type === realName ? 1 : 0,
  }
}

/** An answer with the latest of its replies. */
export function answerRecord(c: Context<ApiEnv>, answer: CompanyAnswer, { by }: CompanyQuestion): AskingAnswer {
  const { webcid, replies, options } = answer
  // Whoever asked decides what helps.
  const folding = by === c.var.member.id ? [{ text: '复制' }, { text: '举报' }, { text: '折叠评论' }] : undefined
  // n counts all replies while cmt holds at most three, so 7 replies give n 7 and three records.
  // The member's own answer keeps its stored options even if they also asked the question; the
  // menu for folding is for answers of others.
  return {
    ...writtenRecord(c, answer),
    concern_status: webcid === undefined ? undefined : followsCompany(c, webcid),
    n: replies.length,
    cmt: replies.slice(0, 3).map(reply => replyRecord(c, answer, reply, by)),
    options: answer.by === c.var.member.id ? options : (folding ?? options),
  }
}

export function askingRecord({ var: { world, member } }: Context<ApiEnv>, question: CompanyQuestion): AskingHeader {
  const { id, company, text: title, imgs, at, card, by } = question
  const { followers } = questionMarks(world, id)
  const { name } = companies(world).get(company) ?? {}
  // cmts is the full count less the answers that show: 9 with 6 shown gives 3. follow_count adds a
  // fixed head start taken from the asker's id, so asker 1001 adds 2 and three followers show as
  // 5. Pictures of the question itself go before those of its card.
  return {
    ...{ id, topicid: id, webcid: String(company), company: name, clogo: companyUrl(company) },
    ...{ title, text: card?.style49?.desc, time_str: timeAgo(at) },
    imgs: (imgs ?? card?.style49?.imgs)?.map(({ url = '', w, h }) => ({ url, turl: url, w, h })),
    feeds_count: countAnswers(question),
    cmts: countAnswers(question) - shownAnswers(question).length,
    is_my_concern: followers.has(member.id) ? 1 : 0,
    follow_count: followers.size + (by % 9),
  }
}
