/*
 * Draws one card for a paying member and compares the records left by seeing, asking and opening
 * it. Everything goes through meet, which asks first and opens second, and waits for the records
 * of each step before it goes on.
 */
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ContactCard } from '@/page/network/card/ContactCard'

const lightdata = [{ lightid: 5, lightspot: '在招人' }]

/** Shows somebody in a list to a paying member, who asks him and opens his profile. */
async function meet(from: string) {
  const card = { id: 1105, ktid: 'e-1105', name: '倪小鱼', dist: 2, origin_lock: true, lightdata }
  const page = await openPage(<ContactCard card={card} from={from} index={2} recid="r1" cmf_count={3} />, {
    account: 'paying',
  })
  const records = () => page.host.log.entries.filter(({ title }) => /^network_|^profile_exposure/.test(title))
  const recordsOf = (action: number) =>
    records().flatMap(({ title, detail }) => (Object(detail).action === action ? [[title, detail]] : []))
  fireEvent.click(page.getByText('好友'))
  // One tap leaves four records: the number of lights, the single light, the card itself and its
  // track.
  await expect.poll(() => recordsOf(2)).toHaveLength(4)
  fireEvent.click(page.getByText('倪小鱼'))
  await expect.poll(() => recordsOf(1)).toHaveLength(4)
  return { recordsOf }
}

const lights = [
  ['network_add_friend_card_light_number', { contact_uid: 'e-1105', number: 1 }],
  ['network_add_friend_card_light', { contact_uid: 'e-1105', lightid: 5 }],
]

test('who is seen, asked and opened is recorded with the place, and with the membership of who asks', async () => {
  const { recordsOf } = await meet('nofr_recommend')
  const place = { component: 'Test', position: 2 }
  const card = { ...place, frm: 'nofr_recommend', recid: 'r1', cmf: 3, uid2: 'e-1105' }
  const track = { ...place, from: 'nofr_recommend', rea_id: 'r1', cmf_count: 3, contact_uid: 'e-1105', isV7: false }
  // The index is the action: 0 seen, 1 opened, 2 asked. Only asking adds the membership, and
  // is_mem_net is 1 there because the card has origin_lock.
  for (const [action, fields] of [{}, {}, { is_mem_net: 1, mem_st: 1, mem_id: 3 }].entries()) {
    expect(recordsOf(action)).toMatchObject([
      ...lights,
      ['network_common_add_friend_card', { ...card, ...fields }],
      ['network_card_track', track],
    ])
  }
})

test('the lists of a tag count by themselves who was seen', async () => {
  const { recordsOf } = await meet('network_tag_detail')
  // By now meet has seen the later records arrive, so this list is not empty merely because it was
  // read too early.
  expect(recordsOf(0)).toEqual([])
})
