/*
 * Keeps what a member has searched for and gives it back: words and people each have routes to add
 * and remove, and the home of the people search shows the words beside fixed recommendations. All
 * handlers get the member's history through historyOf and assign to its fields directly. Nothing
 * is written back afterwards, so they rely on searchHistory handing out the stored object.
 */
import { type Context, Hono } from 'hono'
import { people } from '../../world/people'
import { searchBoards } from '../../world/searchBoards'
import { searchHistory } from '../../world/searchHistory'
import type { ApiEnv } from '../ApiEnv'
import { personCard } from '../network/personCard'
import { ApiError, ok } from '../reply'

const historyOf = ({ var: { world, member } }: Context<ApiEnv>) => searchHistory(world, member.id)

const most = 20

export const searchedWords = new Hono<ApiEnv>().basePath('/open/search/web/homepage')

searchedWords.get('/', c => {
  const { otype, query = '' } = c.var.params
  const history = historyOf(c)
  // Taking the word out first serves both adding and removing. With a, b, c stored, adding b gives
  // b, a, c: a repeated word moves to the front and is not listed twice.
  const others = history.words.filter(word => word !== query)
  // An empty query adds nothing. Beyond twenty words the ones at the end, searched longest ago,
  // fall off.
  if (otype === 'add_history') history.words = query ? [query, ...others].slice(0, most) : others
  else if (otype === 'rem_history') history.words = others
  else if (otype === 'clear_history') Object.assign(history, { words: [], people: [] })
  else throw new ApiError(4001, '暂不支持这个操作')
  return ok(c, {})
})

export const foundPeople = new Hono<ApiEnv>().basePath('/open/member/search_history')

foundPeople.get('/list', c => {
  // An id that people does not know is skipped, as flatMap swallows the empty array.
  const known = historyOf(c).people.flatMap(id => people(c.var.world).get(id) ?? [])
  return ok(c, { history_card_list: known.map(person => personCard(c, person)) })
})
foundPeople.get('/add_search_history', c => {
  const history = historyOf(c)
  const uid = Number(c.var.params.uid2)
  if (!people(c.var.world).has(uid)) throw new ApiError(4004, '没有找到这位会员')
  history.people = [uid, ...history.people.filter(id => id !== uid)].slice(0, most)
  return ok(c, {})
})
foundPeople.get('/delete_search_history', c => {
  const history = historyOf(c)
  // Compared as text, because the parameter is a string and the ids are numbers. An id that is not
  // listed changes nothing and is still answered with ok.
  history.people = history.people.filter(id => String(id) !== c.var.params.uid2)
  return ok(c, {})
})

/** The home of the search for people: a record, where the big search has a list. */
export const contactHome = new Hono<ApiEnv>().basePath('/web/sdk/search/contact_home')

contactHome.get('/', c => {
  const ofPeople = searchBoards.filter(({ ptype }) => ptype === 'contact')
  return ok(c, {
    data: {
      histories: { data: historyOf(c).words },
      recs: { title: '大家在找', data: ['产品经理', '招聘负责人', '算法工程师', '前端工程师'] },
      boards: { data: ofPeople },
    },
  })
})
