/*
 * Asks the server for companies, their key persons and the entry on the network tab, and sends
 * feedback. The replies of the kt_get calls go through unwrap, which takes `data` where there is
 * one and else the reply itself, then shapes it by a record. Callers therefore get an object whose
 * fields may all be missing, and have to give their own defaults. Nothing here catches a failed
 * request, so that reaches the caller too.
 */
import { isIOS } from '@/core/device/isIOS'
import { toJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { filledText, id, listOf, number, text } from '@/core/record/values'
import { kt_get, kt_post } from '@/core/request/kt_get'
import { kpUserCard } from '@/page/network/keyPerson/KPUserCard'

type Id = number | string

interface Asked {
  /** The member. */
  uid?: Id
  /** The company. */
  cid?: Id
}

/** Some replies hold what was asked for as `data`. */
const unwrap =
  <Data>(shape: Shape<Data>) =>
  (reply: object): Partial<Data> =>
    shape((reply as { data?: unknown } | null)?.data ?? reply) ?? {}

// How the server calls the companies of its list, and their parts, is not written down anywhere.
const company = record({ cid: id, name: text, logo: text, desc: text }, 'cid')
const summary = record({ total: number, text, positions: listOf(record({ name: filledText, total: number }, 'name')) })

export interface KPCompany extends Shaped<typeof company> {}

/**
 * has_more is no boolean: loadUserCards turns it into a number and compares that with 1.
 */
const companyList = record({ list: listOf(company), has_more: id })

export const getCompanyList = ({
  uid,
  cid = 0,
  page = 0,
  page_count = 10,
}: Asked & { page?: number; page_count?: number }) =>
  kt_get('member/company_kp/company_list', { uid, cid, page, page_count }).then(unwrap(companyList))

const companyInfo = record({ company, kp_summary: summary, position_list: listOf(filledText) })

export interface KPCompanyInfo extends Shaped<typeof companyInfo> {}

export const getCompanyInfo = ({ uid, cid }: Asked) =>
  kt_get('member/company_kp/company_info', { uid, cid }).then(unwrap(companyInfo))

/**
 * Sent to the server as the position when none is given, so it is part of the request and not just
 * a label.
 */
export const everyPosition = '全部'

const userCards = record({ cards: listOf(kpUserCard), has_more: id })

interface CardsAsked extends Asked {
  position?: string
  page?: number
  page_count?: number
}

/**
 * Pages count from 0. The platform goes along as 1 or 0, not as true or false.
 */
export const getUserCards = ({ uid, cid, position = everyPosition, page = 0, page_count = 10 }: CardsAsked) =>
  kt_get('member/company_kp/user_cards', {
    ...{ uid, cid, position, page, page_count },
    is_ios: Number(isIOS()),
    frm: 'company_kp',
  }).then(unwrap(userCards))

const tabEntry = record({
  badge: record({ text }),
  radar_entry: record({ schema: text }),
  /** A few of them. */
  cards: listOf(kpUserCard),
})

export interface KPTabEntry extends Shaped<typeof tabEntry> {}

export const getCompanyKPTabEntry = () =>
  kt_get('member/company_kp/network_tab_entry', {
    scene: 'network_tab',
    page_count: 6,
    fr: 'network_tab_kp',
  }).then(unwrap(tabEntry))

/** Where all key persons are. */
export const getCompanyKPEntrySchema = ({ radar_entry }: KPTabEntry = {}) =>
  radar_entry?.schema || 'vornkelto://rct?component=CompanyKP&fr=network_tab_kp_radar'

/**
 * The origin of the feedback travels in ext as JSON text, not as a nested object.
 */
export const submitCompanyKPFeedback = ({ uid, cid, option, content }: Asked & { option?: string; content?: string }) =>
  kt_post(
    'member/company_kp/feedback',
    { uid, cid, option, content, source: 'company_kp_page', ext: toJson({ from: 'button' }) },
    { outlivesPage: true },
  )
