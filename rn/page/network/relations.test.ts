/*
 * Checks that lists of people end up agreeing with the last deed, whatever becomes of the
 * broadcasts. Deeds go through the `tell…` functions, which note them and send a message; the test
 * catches the messages and emits them itself, early, late, shuffled or twice. Open lists follow
 * through `followContacts`, and a late one through `askAndFollow`.
 */
import fc from 'fast-check'
import { DeviceEventEmitter, NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { askAndFollow } from '@/core/list/Follow'
import { runMemory } from '@/core/storage/runMemory'
import { followContacts } from '@/page/network/followContacts'
import { type Deed, tellAsked, tellBefriended, tellParted } from '@/page/network/relations'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

// Pages name people by either id.
const people = () => [
  { id: 1, ktid: 'e-1', dist: 2 },
  { id: '2', ktid: 'e-2', dist: 2 },
]

/**
 * Deliberately names the same person by `ktid` in one deed and by `id` in another, so the notes
 * lie under different keys.
 */
const act = {
  asked: ({ ktid }: ContactCardData) => tellAsked(ktid ?? ''),
  befriended: ({ id }: ContactCardData) => tellBefriended(id ?? ''),
  parted: tellParted,
}
const shown = { asked: { done: 1 }, befriended: { dist: 1 }, parted: { dist: 2, done: 0 } }

function openList() {
  const list: ContactCardData[] = people()
  return { list, stop: followContacts(apply => apply(list)) }
}

/** Holds back what is sent: the test brings it. */
function holdBroadcasts() {
  // The native sender is replaced by a recorder. `bring` emits a message as if it had come from
  // outside, and does nothing without a text.
  const sent: string[] = []
  Object.assign(NativeModules.KeltoNative, { send_broadcast: (_name: string, text: string) => sent.push(text) })
  const bring = (text?: string) => text && DeviceEventEmitter.emit('action.to.webview', { data: text })
  return { sent, bring }
}

const deeds = fc.array(
  fc.record({ who: fc.nat(1), deed: fc.constantFrom<Deed>('asked', 'befriended', 'parted'), early: fc.boolean() }),
  { minLength: 1, maxLength: 8 },
)

test('what two people are to one another is the same on every page, however the broadcasts travel', async () => {
  // The delivery order is drawn from fast-check too, so a failing run can be repeated and shrunk.
  const travel = fc.asyncProperty(deeds, fc.infiniteStream(fc.nat(99)), async (done, random) => {
    // Notes outlive a run and would otherwise colour the next one.
    runMemory.clear()
    const { sent, bring } = holdBroadcasts()
    const lists = [openList(), openList()]
    const pick = (texts: string[]) => (random.next().value ?? 0) % texts.length
    for (const { who, deed, early } of done) {
      act[deed](people()[who] as ContactCardData)
      // May bring any message sent so far, not just the newest, and the same one repeatedly.
      if (early) bring(sent[pick(sent)])
    }

    // A page that opens now asks for people while the rest arrives: in any order, and some of it twice.
    const answer = askAndFollow(
      async () => people() as ContactCardData[],
      list => list,
      followContacts,
    )
    // `rest` loses one message per round, so each arrives at least once; the extra pick from
    // `sent` adds repeats.
    for (const rest = [...sent]; rest.length > 0; ) {
      bring(sent[pick(sent)])
      bring(rest.splice(pick(rest), 1)[0])
    }
    for (const [index, { id }] of people().entries()) {
      // The last deed about a person decides. Without one, just the id is compared.
      const last = done.findLast(({ who }) => who === index)
      const expected = { id, ...(last && shown[last.deed]) }
      for (const list of [...lists.map(({ list }) => list), await answer]) expect(list[index]).toMatchObject(expected)
    }
    // Lists of earlier runs would go on listening.
    for (const { stop } of lists) stop()
  })
  await fc.assert(travel, { numRuns: 200 })
})

test('a friend stays one, and what a web page did counts', () => {
  const { bring } = holdBroadcasts()
  tellAsked('e-1')
  const friend = { id: 1, ktid: 'e-1', dist: 1 }
  // Stopped at once, so it is the first application of the notes that must leave the friend alone.
  followContacts(apply => apply([friend]))()
  expect(friend).toEqual({ id: 1, ktid: 'e-1', dist: 1 })

  const { list, stop } = openList()
  bring(JSON.stringify({ action: 'unfriend', data: { id: 2 } }))
  expect(list).toMatchObject([{ done: 1 }, { dist: 2 }])
  stop()
})
