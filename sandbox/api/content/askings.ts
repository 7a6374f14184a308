/*
 * Handles what members do with a question about a company: follow it, read and write answers and
 * replies, like, delete, fold and invite others to answer. Handlers find their target through
 * findQuestion, by asking_id, or findWritten, by cid. Both throw when nothing matches, so the
 * steps after them can count on a result. Changes go straight into the objects the world holds,
 * where later requests read them, and askingRecords shapes what is sent back.
 */
import { type Context, Hono } from 'hono'
import { type CompanyAnswer, companyQuestions, shownAnswers } from '../../world/company/companyQuestions'
import { people } from '../../world/people'
import { questionMarks } from '../../world/posts/questionMarks'
import { worldPart } from '../../world/worldPart'
import type { ApiEnv } from '../ApiEnv'
import { personCard } from '../network/personCard'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'
import { answerRecord, askingRecord, replyRecord } from './askingRecords'
import { mark } from './mark'
import { maskOf } from './maskOf'

/** Questions that members follow. */
export const askingFollowing = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2/follow_asking')

askingFollowing.post('/', c => {
  const { world, member, params } = c.var
  const { followers } = questionMarks(world, params.topic_id)
  // A value of '1' ends the following, and any other, even a missing one, begins it. Repeating a
  // request changes nothing further.
  if (params.is_sub === '1') followers.delete(member.id)
  else followers.add(member.id)
  return ok(c)
})

/** A question with its answers, and the replies to these. */
export const askingPages = new Hono<ApiEnv>().basePath('/open/cooperation')

/** Who was asked to answer, by question and member. */
const invited = worldPart(() => new Set<string>())

function findQuestion({ var: { world, params } }: Context<ApiEnv>) {
  const question = companyQuestions(world).get(Number(params.asking_id))
  if (!question) throw new ApiError(30404, '这个问题已被删除')
  return question
}

/** By its id, or by that of one of its replies. */
function findWritten({ var: { world, params } }: Context<ApiEnv>, cid = Number(params.cid)) {
  // Walks through all questions, as answers and replies are reached only through these. The first
  // match wins, so ids must not repeat between answers and replies.
  for (const question of companyQuestions(world).values()) {
    for (const answer of question.answers) {
      const reply = answer.replies.find(({ id }) => id === cid)
      // reply is undefined when the id is that of the answer itself. Callers tell the two cases
      // apart by this.
      if (reply || answer.id === cid) return { question, answer, reply }
    }
  }
  throw new ApiError(30405, '这条内容已被删除')
}

askingPages.get('/asking_detail', c => {
  const { world, member } = c.var
  const question = findQuestion(c)
  const colleagues = [...people(world).values()].filter(
    ({ id, company }) => company === question.company && id !== member.id,
  )
  // The key in invited must have the same form as the one invite_to_answer writes, or
  // invite_status stays 0. It names the question and the person asked but not who asked them, so
  // the status is the same for everyone who looks.
  return ok(c, {
    header: askingRecord(c, question),
    recommend: {
      list: colleagues.slice(0, 12).map(person => ({
        ...personCard(c, person),
        invite_status: Number(invited(world).has(`${question.id} ${person.id}`)),
      })),
    },
  })
})

askingPages.get('/asking_answers', c => {
  const question = findQuestion(c)
  const { items, remain, page } = pageOf(c, shownAnswers(question))
  return ok(c, { lst: items.map(answer => answerRecord(c, answer, question)), page, more: remain > 0 ? 1 : 0 })
})

askingPages.get('/asking_replies', c => {
  // The id may also be that of a reply. The page then shows all replies to the answer above it.
  const { question, answer } = findWritten(c)
  const { items, remain, page } = pageOf(c, answer.replies)
  return ok(c, {
    comments: {
      lst: items.map(reply => replyRecord(c, answer, reply, question.by)),
      ...{ page, more: remain > 0 ? 1 : 0, n: answer.replies.length },
      src_comment: answerRecord(c, answer, question),
    },
  })
})

/**
 * Ids of children start right after a hundred times the id of the parent: parent 12 without
 * children gives 1201, and with 1201 and 1207 it gives 1208. Taking the highest id rather than the
 * number of children keeps a new id apart from those that remain after a deletion.
 */
const nextId = ({ id, answers }: { id: number; answers: { id: number }[] }) =>
  Math.max(id * 100, ...answers.map(({ id }) => id)) + 1

askingPages.post('/add_asking_comment', c => {
  const { member, params } = c.var
  const { text = '', name, avatar, lv1_cid } = params
  // Text of nothing but spaces is refused, but what is kept is the text as it was sent, not
  // trimmed.
  if (!text.trim()) throw new ApiError(30410, '说点什么吧')
  const username_type = Number(params.username_type) as CompanyAnswer['username_type']
  // A missing or unreadable number becomes NaN, which is refused here just like 0, before anything
  // is looked up or written.
  if (!username_type) throw new ApiError(30412, '请选择一个身份')
  const known = maskOf(member.id, username_type)
  // The mask is stored with the text, so later records show the name chosen now. A name that was
  // sent replaces that of the mask, together with the avatar; where maskOf gives no mask, it is
  // ignored.
  const written = {
    ...{ by: member.id, username_type, text, at: Date.now(), likers: new Set<number>(), likes: 0 },
    mask: known && { ...known, ...(name && { name, avatar }) },
  }
  // Without lv1_cid the text is an answer to the question; with it, a reply under that answer.
  if (!lv1_cid) {
    const question = findQuestion(c)
    const id = nextId(question)
    const answer = { ...written, id, replies: [] }
    // New answers go to the front, and so do new replies below. answerRecord takes the first three
    // replies as the latest and relies on this.
    question.answers.unshift(answer)
    return ok(c, { comment: answerRecord(c, answer, question) })
  }
  const { question, answer } = findWritten(c, Number(lv1_cid))
  // lv1_cid picks the answer that holds the reply, while cid is the text replied to and may be
  // another reply under the same answer.
  const reply = { ...written, id: nextId({ id: answer.id, answers: answer.replies }), to: Number(params.cid) }
  answer.replies.unshift(reply)
  return ok(c, { comment: replyRecord(c, answer, reply, question.by) })
})

askingPages.get('/like_asking_comment', c => {
  // The default steps in when the id is that of an answer, so from here on reply is whichever of
  // the two was meant.
  const { answer, reply = answer } = findWritten(c)
  mark(reply.likers, c.var.member.id, c.var.params.like === '1')
  return ok(c)
})

askingPages.post('/delete_asking_comment', c => {
  const { question, answer, reply } = findWritten(c)
  if ((reply ?? answer).by !== c.var.member.id) throw new ApiError(30403, '只能删除自己写的')
  // Replies live inside their answer, so deleting an answer takes them along. The lists are
  // replaced by filtered copies, not changed in place.
  if (reply) answer.replies = answer.replies.filter(other => other !== reply)
  else question.answers = question.answers.filter(other => other !== answer)
  return ok(c)
})

askingPages.post('/fold_asking_comment', c => {
  const { question, answer } = findWritten(c)
  // The right to fold belongs to whoever asked, not to the writer of the answer. With the id of a
  // reply, the whole answer above it is folded.
  if (question.by !== c.var.member.id) throw new ApiError(30403, '只有提问者可以折叠回答')
  answer.isFolded = c.var.params.status === '1'
  return ok(c)
})

askingPages.post('/invite_to_answer', c => {
  invited(c.var.world).add(`${findQuestion(c).id} ${c.var.params.uid}`)
  return ok(c)
})
