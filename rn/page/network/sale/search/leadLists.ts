/*
 * Fetches the lists of the lead search and gives the replies their shape before the components see
 * them. The two paged fetchers answer alike, with a page and the number of the next one, so
 * usePagedList can drive both. The home data is a single record, shared by the header and the
 * suggestions.
 */
import type { Follow } from '@/core/list/Follow'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import { toQuery } from '@/core/util/query'
import { lead } from '@/page/network/sale/Lead'
import { leadCompany } from '@/page/network/sale/LeadCompany'
import { followLeads } from '@/page/network/sale/leadNews'
import { fetchContacts, fetchHomeData, fetchSearchResult } from '@/page/network/sale/leadSearch'

const leadRow = record({ data: lead }, 'data')
/** A lead in a list. */
export interface LeadRow extends Shaped<typeof leadRow> {}

const leadPage = readAs(record({ contacts: listOf(leadRow), remain: number, highlight_words: listOf(text), sid: text }))

/**
 * Answers the page and the number to ask for next: page 1 comes with 2. The words to mark and the
 * sid travel in extra, where LeadList picks them up.
 */
export async function fetchLeads(page: number, query: string) {
  const { contacts = [], remain, highlight_words, sid } = leadPage(await fetchContacts({ query, page }))
  return [{ list: contacts, remain, extra: { highlight_words, sid } }, page + 1] as const
}

/**
 * A row wraps its lead, while followLeads expects bare leads. The mapped array is new but holds
 * the same lead objects, and these are changed in place, so nothing has to be written back into
 * the rows.
 */
export const followLeadRows: Follow<LeadRow> = change =>
  followLeads(apply => change(rows => apply(rows.map(({ data }) => data))))

const companyPage = readAs(record({ companies: listOf(leadCompany), remain: number, highlight_words: listOf(text) }))

/** The path is ours until the server's own is known. */
export async function fetchLeadCompanies(page: number, query: string) {
  const path = `sdk/member/sale_search/search_companies?${toQuery({ count: 10, query, page })}`
  const { companies = [], remain, highlight_words } = companyPage(await fetchSearchResult(path))
  return [{ list: companies, remain, extra: { highlight_words } }, page + 1] as const
}

const tracking = record({ id: text, name: text }, 'id', 'name')
const home = record({
  /** Words to search for. */
  recommend: listOf(text),
  /** What is searched for the member again and again. */
  settings: listOf(tracking),
})
interface LeadHomeData extends Shaped<typeof home> {}

/**
 * A failed request arrives here as an empty record, and a reply that can't be read becomes one.
 * Callers therefore supply their own defaults for both lists.
 */
export const fetchLeadHome = async (query?: string): Promise<LeadHomeData> => home(await fetchHomeData('', query)) ?? {}
