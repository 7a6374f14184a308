/*
 * Serves the lists of questions about companies: those of one company, those the member asked,
 * those like a given question, and a channel filtered by company and tag. The handlers hand a
 * predicate to questionsOf, which filters and sorts, and three of them cut the result into pages
 * through feedPage. Nothing here changes the world. The ids of tags are places in a list computed
 * anew for each request, so the handlers that give them out and the one that reads them must go on
 * sharing tagNames.
 */
import { type Context, Hono } from 'hono'
import { companies } from '../../world/companies'
import { type CompanyQuestion, companyQuestions } from '../../world/company/companyQuestions'
import { adCards } from '../../world/posts/cards/adCards'
import type { ApiEnv } from '../ApiEnv'
import { questionItem } from '../company/questionItem'
import { pageOf } from '../pageOf'
import { companyUrl } from '../pictures/urls'
import { ok } from '../reply'

/** Questions about companies, in all lists that have nothing else. */
export const askingLists = new Hono<ApiEnv>().basePath('/open/cooperation')

/** The newest first. */
const questionsOf = ({ var: { world } }: Context<ApiEnv>, isWanted: (question: CompanyQuestion) => boolean) =>
  [...companyQuestions(world).values()].filter(isWanted).sort((one, other) => other.at - one.at)

/**
 * before_id is the id of the last question on this page, or 0 when the page is empty.
 */
function feedPage(c: Context<ApiEnv>, questions: CompanyQuestion[]) {
  const { items, ...rest } = pageOf(c, questions)
  return { feeds: items.map(question => questionItem(c, question)), before_id: items.at(-1)?.id ?? 0, ...rest }
}

askingLists.get('/get_company_qa', c => {
  // Params hold text, so the id of the company is turned into text as well. A request without
  // webcid matches no question.
  const questions = questionsOf(c, ({ company }) => String(company) === c.var.params.webcid)
  // Both counts are taken from all questions of the company, not from the page that is sent.
  return ok(c, {
    ...feedPage(c, questions),
    all_ask_count: questions.length,
    jd_ask_count: questions.filter(({ card }) => card?.style49?.jd).length,
  })
})

askingLists.get('/submitted_askings', c =>
  ok(
    c,
    feedPage(
      c,
      questionsOf(c, ({ by }) => by === c.var.member.id),
    ),
  ),
)

askingLists.get('/get_similar_askings', c => {
  const { world, params } = c.var
  const asked = companyQuestions(world).get(Number(params.asking_id))
  const isLike = ({ tag, company }: CompanyQuestion) => tag === asked?.tag || company === asked?.company
  // Leaves out the question itself by comparing objects, not ids, so companyQuestions has to hand
  // out the same objects on both calls.
  const similar = questionsOf(c, question => question !== asked && isLike(question))
  return ok(c, { data: similar.slice(0, 4).map(question => questionItem(c, question)) })
})

/**
 * The Set keeps first occurrences, so tags stand in the order of their newest question. Tags A, B,
 * A from new to old give A, B, which the handlers below number 1 and 2.
 */
const tagNames = (c: Context<ApiEnv>) => [...new Set(questionsOf(c, ({ tag }) => Boolean(tag)).map(({ tag }) => tag))]

function companyNames(c: Context<ApiEnv>) {
  const asked = new Set(questionsOf(c, () => true).map(({ company }) => company))
  return [...asked].sort().map(id => ({ id, name: companies(c.var.world).get(id)?.name }))
}

askingLists.get('/get_asking_filter_option', c =>
  ok(c, { company: companyNames(c), tag: tagNames(c).map((name, index) => ({ id: index + 1, name })) }),
)

askingLists.get('/get_explicit_filter_option', c => {
  const [first, second] = companyNames(c)
  const [tag, other] = tagNames(c).map((name, index) => ({ id: index + 1, name }))
  return ok(c, { tags: [{ company: first }, { company: first, tag }, { company: second }, { tag: other }] })
})

const entrance = {
  style45: {
    icon: companyUrl(301),
    title: '有什么想问的？',
    desc: '让在职的人告诉你',
    btn_text: '去提问',
    target: 'vornkelto://postpub?target=company_pub&fr=asking_channel',
  },
}

askingLists.get('/asking_channel', c => {
  const { cid, tag_id, page } = c.var.params
  // Undoes the index + 1 of the filter options: a tag_id of 2 reads index 1. Without tag_id the
  // index is NaN, and 0 or a number past the end finds nothing either. The tag is then undefined
  // and the filter lets questions of all tags through.
  const tag = tagNames(c)[Number(tag_id) - 1]
  const questions = questionsOf(
    c,
    question => (!cid || String(question.company) === cid) && (!tag || question.tag === tag),
  )
  const { feeds, ...rest } = feedPage(c, questions)
  const ads = adCards.filter(({ style_ad }) => style_ad)
  // A request without a page counts as the first, since NaN > 0 is false. The entrance and the ads
  // are put in front after paging, so they take no place from the questions and before_id still
  // comes from a question.
  return ok(c, { ...rest, feeds: Number(page) > 0 ? feeds : [entrance, { style_ads: ads }, ...feeds] })
})
