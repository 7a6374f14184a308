/*
 * Decides what a query matches. wordsOf cuts the query into words, finder turns them into a test,
 * and searchIndex offers a getter for each kind of result that runs a test over the world. One
 * test takes words literally, the other also accepts words of like meaning. Nothing is filtered
 * until a getter is read, and each read filters anew.
 */
import type { Context } from 'hono'
import { companies } from '../../world/companies'
import { companyJobs } from '../../world/company/companyJobs'
import { companyQuestions } from '../../world/company/companyQuestions'
import { gossips } from '../../world/gossip/gossips'
import { jobMarket } from '../../world/jobMarket'
import { people } from '../../world/people'
import { articlePosts, posts } from '../../world/posts/posts'
import { themes } from '../../world/posts/themes'
import { isOpenTo, topics } from '../../world/topics'
import { employerOf } from '../../world/workplace'
import type { ApiEnv } from '../ApiEnv'

type Texts = (string | undefined)[]

/** What is about the same, though it says so in other words. */
const alike: Partial<Record<string, string[]>> = { 产品: ['用户', '需求', '上线', '工作', '工具'] }

/**
 * ' 产品  Manager ' gives 产品 and manager. The filter drops the empty strings that split leaves at
 * blank ends; they would be contained in every text.
 */
export const wordsOf = (query = '') => query.toLowerCase().split(/\s+/).filter(Boolean)

/** Whether a text has every word that was searched for, or one like it. No word finds nothing. */
function finder(query?: string, others = alike) {
  // Each word becomes the list of forms that count for it: 产品 has six, itself included, and a word
  // without an entry has one. Forms must be in lower case, like the text they are compared with.
  const words = wordsOf(query).map(word => [word, ...(others[word] ?? [])])
  return (...texts: Texts) => {
    // The line break keeps a word from matching across two fields, as words hold no white space. A
    // missing field joins as empty.
    const text = texts.join('\n').toLowerCase()
    // Different words may be met by different fields. The check of the length is needed because
    // every is true for an empty list.
    return words.length > 0 && words.every(forms => forms.some(word => text.includes(word)))
  }
}

/** What a word finds in the world, for the member who looks. All searches answer from here, so that they agree. */
export function searchIndex({ var: { world, member } }: Context<ApiEnv>, query?: string) {
  // The empty table switches the like words off; leaving the argument out would bring in alike.
  const has = finder(query, {})
  const speaksOf = finder(query)
  const nameOf = (company?: number) => companies(world).get(company ?? 0)?.name
  return {
    get people() {
      return [...people(world).values()].filter(person => {
        const { id, name, position, city, school } = person
        return id !== member.id && has(name, position, employerOf(world, person), city, school)
      })
    },
    get companies() {
      return [...companies(world).values()].filter(({ name, fullName, industry, about }) =>
        speaksOf(name, fullName, industry, about),
      )
    },
    /** Those that the word names, not only describes. */
    get namedCompanies() {
      // Every company here is also among companies, which tests the same name and more fields, and
      // less strictly.
      return [...companies(world).values()].filter(({ name }) => has(name))
    },
    get jobs() {
      return [...jobMarket(world), ...companyJobs(world)].filter(
        ({ state, title, company, city, category, field }) =>
          state === 'open' && has(title, nameOf(company), city, category, field),
      )
    },
    get posts() {
      return posts(world).filter(({ title, text }) => speaksOf(title, text))
    },
    get gossips() {
      // Gossip from a company's circle is found only by members of that company. Without a circle,
      // or with one that has no company, it is open to all.
      return gossips(world).filter(
        ({ title, text, circle }) => (!circle?.company || circle.company === member.company) && speaksOf(title, text),
      )
    },
    get articles() {
      return articlePosts(world).filter(({ title, text }) => speaksOf(title, text))
    },
    get questions() {
      return [...companyQuestions(world).values()].filter(({ text, company }) => has(text, nameOf(company)))
    },
    get themes() {
      return [...themes(world).values()].filter(({ text, slogan }) => speaksOf(text, slogan))
    },
    get topics() {
      // A topic must be open to the member as well as match, so a closed one is not found even by
      // its exact name.
      return topics(world).filter(topic => isOpenTo(topic, member) && has(topic.name, topic.desc))
    },
  }
}
