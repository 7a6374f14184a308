/*
 * Opens a page of sale leads with its list stretched to 1000, then counts the cards drawn when one
 * lead is claimed and the listeners kept for one event. In both rows the page must have shown its
 * leads first, or there would be nothing to count.
 */
import { countRenders } from '@test/countRenders'
import { hostRests } from '@test/hostRests'
import { openPage } from '@test/openPage'
import { DeviceEventEmitter } from 'react-native'
import { leadClaimed } from '@/page/network/sale/leadNews'
import { row } from './row'

const count = 1000

/** The server's leads, over and over: only the first of each stays itself. */
const answer = (path: string, reply: unknown) => {
  if (!path.includes('search_contacts')) return reply
  const { contacts } = reply as { contacts: { data: object }[] }
  const repeat = (_: unknown, index: number) => {
    // With 20 leads from the server, index 20 is a copy of the first with id 1020.
    const id = count + index
    return contacts[index] ?? { data: { ...structuredClone(contacts[index % contacts.length]?.data), id, ktid: id } }
  }
  return { ...Object(reply), contacts: Array.from({ length: count }, repeat) }
}

row(
  `leads drawn for a claim, of ${count}`,
  async () => {
    const page = await openPage('SaleLeadPage?query=产品', { account: 'seller', answer })
    await page.findAllByText('领取')
    const drawn = await countRenders(async () => {
      leadClaimed.send({ uid2: 1001, is_follow: true })
      await page.findAllByText('已领取')
      await hostRests()
    })
    // A card missing from the counts gives Infinity, so the row fails rather than passing with
    // nothing drawn.
    return { app: drawn.MemberSaleFCContactCard ?? Infinity, bare: count }
  },
  1,
)

row(
  `listeners of a page with ${count} leads`,
  async () => {
    const page = await openPage('SaleLeadPage?query=产品', { account: 'seller', answer })
    await page.findAllByText('领取')
    await hostRests()
    return { app: DeviceEventEmitter.listenerCount('action.to.webview'), bare: count }
  },
  1,
)
