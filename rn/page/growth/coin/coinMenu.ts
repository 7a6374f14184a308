import { AppConfig } from '@/core/config/AppConfig'
import { isIOS } from '@/core/device/isIOS'
import { KeltoNative } from '@/core/host/KeltoNative'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { forRun } from '@/core/storage/runMemory'

/** Who takes the money for coins. */
export type PayRoad = 'google_pay' | 'ios' | 'android'

const road = forRun((): { road: PayRoad } => {
  if (KeltoNative.googlePay) return { road: 'google_pay' }
  return { road: isIOS() ? 'ios' : 'android' }
})

/** The same for as long as the app runs. */
export const payRoad = () => road().road

const coinProduct = record({
  /** So many coins. */
  value: number,
  /** The price as it is shown. */
  ccy: text,
  product_id: id,
  /** By which the phone's shop knows it. */
  identifier: text,
})
interface CoinProduct extends Shaped<typeof coinProduct> {}

const menu = { items: listOf(coinProduct), kelcoin: number }
const menuReply = record({ ...menu, menu: record(menu) })

const paths: Record<PayRoad, string> = {
  google_pay: 'kelcoin/google_menu',
  ios: 'kelcoin/menu',
  android: 'kelcoin/product_menu',
}

/** By which the product is paid on the road. */
export const payIdOf = (road: PayRoad, { product_id, identifier }: CoinProduct) =>
  String((road === 'android' ? product_id : (identifier ?? product_id)) ?? '')

/** What coins cost, and how many the member has. With a least balance the menu offers what covers it. */
export async function fetchProductList(road: PayRoad, min_balance?: number) {
  const least = min_balance ? { min_balance } : undefined
  // Who has paid waits for the coins also after the page is closed.
  const reply = await kel_get(paths[road], least, AppConfig.online_url, { outlivesPage: true }).then(readAs(menuReply))
  const products = reply.items ?? reply.menu?.items ?? []
  return {
    // What cannot be paid for is not on sale.
    products: products.filter(product => payIdOf(road, product) && product.value !== undefined),
    kelcoin: road === 'android' ? reply.kelcoin : reply.menu?.kelcoin,
  }
}
