import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { companyCardRecord } from '@/page/company/CompanyCardRecord'
import { companyTabs } from '@/page/company/data/companyTabs'

/** What a reply says beside its own fields. */
const words = { result: text, message: text, msg: text, error_msg: text }

const manager = record({ id, name: text, avatar: text, company: text, position: text, target: text })
const product = record({ url: text, logo: text, market_name: text, introduction: text })

/** Somebody who speaks for a company. */
export interface CompanyManager extends Shaped<typeof manager> {}
export interface CompanyProduct extends Shaped<typeof product> {}

export const companyInfoReply = record({
  ...words,
  cinfo: companyCardRecord,
  claim_udata: listOf(manager),
  tab_info_v4: companyTabs,
  tab_info_v3: companyTabs,
  show_products: flag,
})

export const productReply = record({ ...words, product_list: listOf(product) })

export const skinReply = record({ ...words, data: record({ config_status: number, model_config: text }) })

export const recommendedReply = record({ ...words, data: listOf(companyCardRecord) })

export const companyBillboard = record({
  ...words,
  review_count: number,
  /** Whether the member may rate the company. */
  can_review: flag,
  /** In tenths of a star, and its parts. */
  total: number,
  scores: record({ salary: number, team: number, development: number, happiness: number }),
  rank_text: text,
  /** The page of the ranking on which the company stands. */
  rank_target: text,
})

/** How a company is rated. */
export interface CompanyBillboard extends Shaped<typeof companyBillboard> {}

export const corpAccountReply = record({ ...words, account: record({ id, name: text, avatar: text }) })

export interface CorpAccount extends Shaped<typeof corpAccountReply> {}
