/*
 * Tests blessings from the worth of a single tap up to what the server is told. Most cases open a
 * card or bare WishScore buttons, tap them, and compare the labels with the replies noted by
 * openWish. The test server keeps the scores and the daily limit, and its answers can be held back
 * or replaced. Expected scores follow from the start value: a first blessing adds 15, a plain tap
 * 1, and later taps of a combo a random amount.
 */
import { countRenders } from '@test/countRenders'
import { type OpenedPage, openPage } from '@test/openPage'
import { fireEvent, waitFor } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { GossipCardView } from '@/page/content/gossip/card/GossipCardView'
import { calculateCriticalHit } from '@/page/content/gossip/wish/blessingRules'
import { getTodayAddedScoreService, reportWishScoreService } from '@/page/content/gossip/wish/blessingServices'
import { WishScore } from '@/page/content/gossip/wish/WishScore'
import { GOSSIP_CLICK, GossipClickArea } from '@/page/record/gossip/gossipEvents'

const intern = { id: 74502, text: '转正答辩一次通过', combo_circle_type: 'intern' }
/**
 * The given fields come last, so a test can override those of the wish.
 */
const card = (gossip: object) => (
  <GossipCardView
    gossip={{ ...intern, wish_card_data: { injected_value: 8820 }, ...gossip }}
    clickEventName={GOSSIP_CLICK}
    GossipClickArea={GossipClickArea}
  />
)

/** Opens posts, and notes what the server is told of blessings. */
async function openWish(content = card({}), answer = (reply: unknown): unknown => reply) {
  // Notes what the server would have said, before answer may hold or replace it.
  const replies: unknown[] = []
  const page = await openPage(content, {
    answer(path, reply) {
      if (!path.includes('assist_wish_card')) return reply
      replies.push(reply)
      return answer(reply)
    },
  })
  return { page, replies }
}

/**
 * The button is found by the start of its label, since the number changes with the score. One with
 * a score of 0 has another label and is not found. The clicks follow each other without a pause
 * and so fall into one combo.
 */
function bless(page: OpenedPage, times: number, at = 0) {
  const button = page.getAllByLabelText(/^祝福 /)[at] as Element
  for (let tap = 0; tap < times; tap++) fireEvent.click(button)
}
const scoresIn = (page: OpenedPage) => page.getAllByLabelText(/^祝福 /).map(button => button.getAttribute('aria-label'))
const toastOf = ({ host }: OpenedPage) => host.overlays.toast?.text

test('what a tap is worth', () => {
  // Each value serves one draw. The first blessing must not draw: otherwise the tap at 10 would
  // get 0.9999 and give 20. As it is, 0 gives 5 and 0.9999 gives 20.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0).mockReturnValueOnce(0.9999)
  expect(calculateCriticalHit(true, 12)).toMatchObject({ isCritical: false, increment: 15 })
  expect([undefined, Number.NaN, 1, 9].map(combo => calculateCriticalHit(false, combo).text)).toEqual(
    Array(4).fill('祝福+1'),
  )
  expect([10, 50].map(combo => calculateCriticalHit(false, combo))).toEqual([
    { isCritical: true, increment: 5, text: '祝福+5，好运连连' },
    { isCritical: true, increment: 20, text: '祝福+20，好运连连' },
  ])
})

test('twelve quick taps are one request; those beyond the day’s limit do not count', async () => {
  // With 0.5 each later tap is worth floor(0.5 * 16) + 5 = 13.
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  const { page, replies } = await openWish()
  // The first one is 15, eight are 1, and three of 13 follow.
  const drawn = await countRenders(async () => {
    bless(page, 12)
    await page.findByLabelText('祝福 8882')
  })
  expect(drawn.WishScore).toBeGreaterThan(0)
  // A tap redraws the button but not the body or the action bar of the card around it.
  expect(drawn).not.toHaveProperty('GossipBody')
  expect(drawn).not.toHaveProperty('GossipActionBar')
  // 15 + 8 + 39 is 62, so 8820 becomes 8882. Waiting for the answer and its toast also ends the
  // first combo, so the next taps count from one again.
  await waitFor(() => expect(replies).toMatchObject([{ data: { limit_reached: false, injected_value: 8882 } }]))
  await waitFor(() => expect(toastOf(page)).toMatch(/^(祝您|希望你)/))

  // Now nine taps give 1 and three give 13, which is 48, and the button shows 8930 at first. With
  // 62 already given, the server counts just 38 more up to its limit of 100, and its answer brings
  // the score to 8920.
  bless(page, 12)
  await page.findByLabelText('祝福 8930')
  await page.findByLabelText('祝福 8920')
  expect(replies).toHaveLength(2)
  expect(toastOf(page)).toBe('每人每天对同一个愿望最多贡献100个祝福值，快邀请好友来助力')
})

test('two wishes that are tapped at once share one first blessing', async () => {
  const both = (
    <>
      <WishScore gid="74502" initialScore={100} />
      <WishScore gid="74503" initialScore={100} />
    </>
  )
  const { page } = await openWish(both)
  // Both buttons may still believe that theirs is the first blessing. The one that gets it adds
  // 15, and the other must notice and add 1.
  bless(page, 1, 0)
  bless(page, 1, 1)
  await waitFor(() => expect(scoresIn(page)).toEqual(['祝福 115', '祝福 101']))
})

test('the answer to an earlier blessing takes nothing from a later one', async () => {
  const held: (() => void)[] = []
  const hold = (reply: unknown) => new Promise(resolve => held.push(() => resolve(reply)))
  const { page } = await openWish(card({}), hold)
  for (const times of [1, 2]) {
    bless(page, 1)
    // Waits for the request before tapping again. Within the combo window the second tap would
    // join the first one, and there would be a single answer.
    await waitFor(() => expect(held).toHaveLength(times))
  }
  // The later answer comes first and says 8836, then the earlier one says 8835. The hook keeps the
  // larger number, and with nothing pending the score is 8820 + 15 + 1.
  for (const answer of held.reverse()) answer()
  const told = () =>
    page.host.log.entries.filter(({ detail }) => JSON.stringify(detail)?.includes('gossip_action_changed'))
  await waitFor(() => expect(told()).toHaveLength(2))
  expect(scoresIn(page)).toEqual(['祝福 8836'])
})

test('a blessing that the server refuses stands, and the member reads why', async () => {
  const { page } = await openWish(card({}), () => ({ result: 'error', error_code: 1, error_msg: '愿望已经下架' }))
  bless(page, 1)
  await waitFor(() => expect(toastOf(page)).toBe('愿望已经下架'))
  // A failed report brings no score from the server, so the 15 already shown are kept.
  expect(page.getByLabelText('祝福 8835')).toBeTruthy()
})

test.each([
  ['that is not online yet', { local_task_status: 4 }],
  ['whose readers must be verified', { auth_operation_set: 'LIKE' }],
])('nobody blesses a wish %s', async (_name, state) => {
  const { page, replies } = await openWish(
    <>
      {card(state)}
      <WishScore gid="74503" initialScore={6411} />
    </>,
  )
  // The refused taps come first and must not use up the first blessing: the second wish still gets
  // 15, from 6411 to 6426. Its request is the only one.
  bless(page, 3)
  bless(page, 1, 1)
  await waitFor(() => expect(replies).toHaveLength(1))
  expect(scoresIn(page)).toEqual(['祝福 8820', '祝福 6426'])
})

test('what was given when the page closes is not lost', async () => {
  const { page, replies } = await openWish()
  bless(page, 1)
  await page.findByLabelText('祝福 8835')
  // The page closes while the combo is open. The cleanup of useBlessing ends it and clears its
  // timer, so there is one request and not two.
  page.host.back()
  await waitFor(() => expect(replies).toHaveLength(1))
})

test.each([
  { circle: 'the circle of interns', gid: '74502', isIntern: true },
  { circle: 'any other', gid: '51301', isIntern: undefined },
])('what was given today in $circle is known; a post that is gone is a failure', async ({ gid, isIntern }) => {
  await reportWishScoreService(gid, 7, isIntern)
  expect(await getTodayAddedScoreService(gid, isIntern)).toMatchObject({ data: { assist_value: 7 } })
  // Reporting turns errors into a result, but this call passes them on to its caller.
  await expect(getTodayAddedScoreService('1', isIntern)).rejects.toHaveProperty('err_code')
})
