/*
 * Checks the add-friend card from its pure helpers up to the drawn page: which lines a person
 * gets, how much room the name has, how a request or a changed record reaches the cards, and how a
 * sideways finger is reported. The page tests go through real clicks and touches, with the reply
 * to the request replaced where it matters.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { changeRecord } from '@/core/store/sharedRecord'
import { lightLines } from '@/page/network/card/lightLines'
import { NetworkAddFriendCard } from '@/page/network/card/NetworkAddFriendCard'
import { roomForName } from '@/page/network/card/roomForName'
import { followContacts } from '@/page/network/followContacts'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

const person = { profession: '互联网', major: '产品', relations: '同事，前同事，校友' }

// Lights replace all else, even the common friends. Without a count the relations give way to the
// profession. Among schoolmates 校友 is left out; among colleagues 前同事 goes if 同事 stands beside it,
// but 同事 goes if it is there without 前同事.
test.each<[string, ContactCardData, { from?: string; cmf_count?: number }, string[]]>([
  ['without common friends', person, { from: 'nofr_recommend' }, ['互联网·产品']],
  ['recommended', person, { from: 'nofr_recommend', cmf_count: 2 }, ['同事', '前同事', '校友', '2个共同好友']],
  ['among colleagues', person, { from: 'nofr_colleagues', cmf_count: 2 }, ['同事', '校友', '2个共同好友']],
  [
    'who is a colleague',
    { relations: '同事，校友' },
    { from: 'nofr_colleagues', cmf_count: 2 },
    ['校友', '2个共同好友'],
  ],
  ['among schoolmates', person, { from: 'nofr_schoolmates', cmf_count: 1 }, ['同事', '前同事', '1个共同好友']],
  ['with lights', { ...person, lightdata: [{ lightspot: '在招人' }] }, { cmf_count: 2 }, ['在招人']],
])('the lines of a person %s', (_which, card, row, lines) => {
  expect(lightLines(card, row)).toEqual(lines)
})

test('a short text needs less room beside the name, a member badge more', () => {
  expect(roomForName(375, '活跃', {})).toBe(147)
  expect(roomForName(375, '3小时内活跃', { mem_st: 1 })).toBe(99)
})

test('who was asked shows as asked on each card of the person, and nothing else is drawn again', async () => {
  // Two separate records, so that a change to one can be told from a change to both.
  const list: ContactCardData[] = [1101, 1102].map(id => ({ id, ktid: `e-${id}`, name: `人${id}`, dist: 2 }))
  const page = await openPage(
    list.map((card, index) => <NetworkAddFriendCard key={card.id} card={card} index={index} from="nofr_recommend" />),
    { answer: (path, reply) => (path.includes('init_req') ? { result: 'ok' } : reply) },
  )
  // Following has to begin before the click, since the cards are to learn of the request through
  // their shared records.
  const stop = followContacts(apply => apply(list))
  fireEvent.click(page.getAllByText('好友')[0] as HTMLElement)
  await expect.poll(() => page.container.textContent).toContain('已申请')
  // The second person was not asked and must still offer the button.
  expect(page.getAllByText('好友')).toHaveLength(1)
  const drawn = await countRenders(() =>
    changeRecord(list[1] as ContactCardData, card => Object.assign(card, { dist: 1 })),
  )
  expect(page.getByText('发消息')).toBeTruthy()
  // Two cards are on the page, so a count of one proves that the other was not drawn again.
  expect(drawn.NetworkAddFriendCardBody).toBe(1)
  stop()
})

// Nothing calls followContacts here, so the card has to show the request without that help.
test('a card that stands in no list shows as asked too', async () => {
  const page = await openPage(<NetworkAddFriendCard card={{ id: 1101, ktid: '1101', name: '季云舒', dist: 2 }} />)
  fireEvent.click(page.getByText('好友'))
  await page.findByText('已申请')
})

test.each([
  ['aside', { pageX: 60, pageY: 20 }, [[false]]],
  ['down', { pageX: 20, pageY: 60 }, []],
])('a finger that moves %s over a card', async (_way, to, calls) => {
  const setEable = vi.fn()
  const page = await openPage(<NetworkAddFriendCard card={{ id: 1101, name: '季云舒' }} setEable={setEable} />)
  // The first touch sets the starting point. Aside then means 50 across and 10 down, and the
  // repeated position must not report a second time.
  for (const finger of [{ pageX: 10, pageY: 10 }, to, to]) {
    fireEvent.touchMove(page.getByText('季云舒'), { touches: [finger] })
  }
  // One call with `false` for the sideways move, and none for the downward one, which belongs to
  // scrolling.
  expect(setEable.mock.calls).toEqual(calls)
})
