/*
 * Turns a question to a company's employees into a feed item with its link, its header and the
 * marks that depend on who looks.
 */
import type { Context } from 'hono'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { companies } from '../../world/companies'
import { type CompanyQuestion, countAnswers } from '../../world/company/companyQuestions'
import { questionMarks } from '../../world/posts/questionMarks'
import type { ApiEnv } from '../ApiEnv'
import { companyUrl } from '../pictures/urls'

/** A question as lists get it. */
export function questionItem({ var: { world, member } }: Context<ApiEnv>, question: CompanyQuestion): FeedItem {
  const { id, company, text, card, imgs } = question
  const { name } = companies(world).get(company) ?? {}
  // A question made as a card brings its own `style49` fields, and its text and pictures are not
  // used. The number of answers and the follow mark are set after them, so the current values win
  // over any that the card has.
  return {
    id,
    config: { target: screenRoute('AskingDetailPage', { id }), can_delete: question.by === member.id ? 1 : 0 },
    style49: {
      header: { icon: companyUrl(company), title: `问${name}员工` },
      ...(card ? card.style49 : { title: text, imgs }),
      answer_cnt: countAnswers(question),
      is_my_concern: questionMarks(world, id).followers.has(member.id) ? 1 : 0,
    },
  }
}
