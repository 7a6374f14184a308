/*
 * Reads the options for narrowing a company search out of the reply that the contact filter
 * request gives. The nested records describe the shape, and CompanyFilterOptions is derived from
 * them, so a new field belongs in the record and the type follows.
 */
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, id, listOf } from '@/core/record/values'
import { getContactFilter } from '@/page/search/people/filter/contactFilterRequests'

const option = record({ name: filledText, value: filledText }, 'name', 'value')
const place = record({ name: filledText }, 'name')
const branch = record({ name: filledText, id }, 'name')

const options = record({
  sortby: listOf(option),
  /** Provinces with their cities, industries with their branches. */
  locals: listOf(record({ name: filledText, items: listOf(place) }, 'name')),
  profession: listOf(record({ name: filledText, id, items: listOf(branch) }, 'name')),
  company_scales: listOf(option),
})

/** What the server offers to narrow a search for companies by. */
export interface CompanyFilterOptions extends Shaped<typeof options> {}

const reply = record({ data: options })

/**
 * A reply without data becomes an empty object, so callers must expect each list to be absent.
 */
export const fetchCompanyFilter = async (asking: { version?: string; u?: string }) =>
  readAs(reply)(await getContactFilter(asking)).data ?? {}
