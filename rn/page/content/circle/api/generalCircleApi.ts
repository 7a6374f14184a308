import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number, text } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'
import { askWithGossipNews } from '@/page/post/actions/askWithGossipNews'
import { gossipPage } from '@/page/record/gossip/GossipPage'

type Id = number | string

const order = record({ id: text, name: text, url: text }, 'id', 'name')

/** One with posts has the type "gossip". Its posts may stand in several orders. */
const tab = record({ id, name: text, type: text, sorts: listOf(order) })

const tabConfig = record({
  /** Tabs with orders. A circle that has none of them has plain ones. */
  circle_tabs: listOf(tab),
  tabs: listOf(tab),
})

const circleTop = record({
  circle_name: text,
  desc: text,
  /** Of the head of its page, where the circle has colours of its own. */
  color: text,
  bg_pic: text,
  circle_type: number,
  publish_title: text,
  pub_users_source: asItCame<unknown>(),
})

const circle = record({
  webcid: id,
  /** The member may only look at the circle. */
  is_general_circle_glanced: number,
  is_followed: flag,
  tab_config: tabConfig,
  circle_top: circleTop,
  template_id: id,
  /** Of circles for one profession. */
  current_profession: record({ id, name: text }),
  vesper_result: record({}),
  /** What the editor says before anything is written, and its settings for this circle. */
  publish_hint: text,
  publish_checkbox_info: record({}),
})

/** A page of a general circle. Unless it was asked to leave that out, it also says what the circle is. */
export interface CircleFeeds extends Shaped<typeof circle>, Shaped<typeof gossipPage> {}
const circleFeeds = (value: unknown): CircleFeeds | undefined => gossipPage(circle(value))

export interface CircleColumn extends Shaped<typeof tab> {}
export interface CircleColumns extends Shaped<typeof tabConfig> {}
export interface CircleTop extends Shaped<typeof circleTop> {}

export interface CircleFeedParams {
  general_circle_id?: Id
  /** The member. */
  uid?: Id
  /** From 0. */
  page?: number
  [field: string]: unknown
}

/** What is written in a circle of an industry or a field. */
export const getFeedsApi = (params: CircleFeedParams) =>
  askWithGossipNews(() => kt_get('gossip/v3/general_circle_feeds', { ...params, count: 10 }).then(readAs(circleFeeds)))

const topic = record({ id, name: text }, 'id')
export interface CircleTopic extends Shaped<typeof topic> {}

/** The topics of a circle, of a company or not. */
export const getTopicListApi = (webcid: Id) =>
  kt_get('gossip/v3/topic_list', { webcid }).then(readAs(record({ data: listOf(topic) })))

const opinionLeader = record({ id, name: text, avatar: text, desc: text, target: text })
export interface OpinionLeader extends Shaped<typeof opinionLeader> {}

/** Those whom many in the circle listen to. */
export const getKolCard = (params: object) =>
  kt_get('feed/v6/circle_kol_users', { ...params }).then(readAs(record({ data: listOf(opinionLeader) })))

const colleague = record({ id, name: text, avatar: text, position: text, invited: flag }, 'id')
export interface Colleague extends Shaped<typeof colleague> {}

/** Colleagues of the member who are not in the circle yet. */
export const getInviteList = (webcid: Id, uid: Id) =>
  kt_get('gossip/v3/circles_invite/same_company_users', { webcid, uid }).then(
    readAs(record({ data: listOf(colleague) })),
  )

export const sendInvitation = (invited_webuid: Id, uid: Id) =>
  kt_get('gossip/v3/circles_invite', { invited_webuid, uid }, { outlivesPage: true })
