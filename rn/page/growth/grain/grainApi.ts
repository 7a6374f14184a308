import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { pageByMinId } from '@/page/growth/pageByMinId'

const wallet = '/n/platform/api/my-wallet/kel-grain'

/** Besides the id, the fields' names stand here alone until the server's own are known. */
const grainProduct = record({ product_id: id, title: text, price: number }, 'product_id')
export interface GrainProduct extends Shaped<typeof grainProduct> {}

const home = record({ kel_particle: number, products: listOf(grainProduct) })

const askHome = () => kel_get(`${wallet}-home`, null, AppConfig.node).then(readAs(home))

/** So many grains the member has, and what they can be exchanged for. */
export async function fetchHomeData() {
  const { kel_particle = 0, products = [] } = await askHome()
  return { kel_particle, products }
}

/** The grains alone: none where the server does not say how many. */
export const fetchBalance = () => askHome().then(({ kel_particle }) => ({ balance: kel_particle }))

export const fetchSummary = () => kel_get(`${wallet}-summary`, null, AppConfig.node)

/** What has come and gone in all, by names of which only the server's makers know. */
export const grainSums = record({ income: number, expense: number })

const grainEntry = record({ id, title: text, amount: number, crtime: text }, 'id')
export interface GrainEntry extends Shaped<typeof grainEntry> {}

export const fetchLedgerList = (before_id: number, { category = '' }: { category?: string }) =>
  kel_get(`${wallet}-ledger`, { before_id, count: 10, category }, AppConfig.node).then(pageByMinId(grainEntry))

const exchanged = record({ success: flag, reason: text })

export const exchange = (product_id: number | string) =>
  kel_get(`${wallet}-ex`, { product_id }, AppConfig.node, { outlivesPage: true }).then(readAs(exchanged))
