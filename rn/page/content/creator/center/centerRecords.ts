import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { creatorRight } from '@/page/content/creator/level/CreatorRight'
import { inspiringTopic } from '@/page/content/creator/widget/InspiringTopic'

// What the services of the creator centre answer, each as `data`.

const dataOf = <T>(data: Shape<T>) => record({ data })

export const creatorStatus = dataOf(record({ is_creator: flag }))

export const creatorInfo = dataOf(record({ level: number, rights: listOf(creatorRight) }))

const task = record({ id, name: text, done: number, total: number, target: text }, 'id')
export interface CreatorTask extends Shaped<typeof task> {}
export const creatorTasks = dataOf(record({ deadline: text, list: listOf(task) }))

const stat = record({ type: text, name: text, cnt: number, increment: number }, 'name')
export const creatorStats = dataOf(listOf(stat))

export const creatorIdeas = dataOf(listOf(inspiringTopic))

const activity = record({ id, title: text, desc: text, target: text }, 'id')
export const creatorActivities = dataOf(listOf(activity))

/** Who may not apply yet has no status either. */
export const applicationState = dataOf(record({ can_apply: flag, status: text }))

const scorePart = record({ name: text, score: number }, 'name')
export const contributeScore = dataOf(record({ score: number, list: listOf(scorePart) }))

const info = record({ desc: text, rules: listOf(text) })
export interface RightInfo extends Shaped<typeof info> {}
export const rightInfo = dataOf(info)

const condition = record({ name: text, is_done: flag }, 'name')
const state = record({
  can_open: flag,
  list: listOf(condition),
  /** Of a right with a service of its own: whether that runs, and what it has brought. */
  status: flag,
  delivery_cnt: number,
})
/** Whether the member can open a right. */
export interface RightState extends Shaped<typeof state> {}
export const rightState = dataOf(state)

const ticket = record({ id, title: text, cnt: number, time: text }, 'id')
export interface TicketRecord extends Shaped<typeof ticket> {}
export const ticketPage = record({ data: listOf(ticket), remain: number })
