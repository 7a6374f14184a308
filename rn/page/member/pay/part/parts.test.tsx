/*
 * Tests the badge of an offer card, the fields recorded for an offer, the time limit on
 * asynchronous work and the closing flight of a sheet. The flight tests share one fake content
 * view and one target place, and drive the hook directly without drawing a sheet.
 */
import { inPage } from '@test/inPage'
import { render, renderHook, waitFor } from '@testing-library/react'
import type { View } from 'react-native'
import { expect, test, vi } from 'vitest'
import { offerFields } from '@/page/member/pay/model/payPings'
import { withTimeout } from '@/page/member/pay/model/withTimeout'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { type CloseTarget, useCloseAnimation } from '@/page/member/pay/part/useCloseAnimation'

// The rows fix the precedence: a picture address beats the tag, a number as `subscript` is no
// picture and lets the tag through, and an empty one lets `promo_subscript` through.
test.each([
  [{ subscript: 'https://example.com/hot.png', tag: '热卖' }, 'picture'],
  [{ subscript: 5, tag: '热卖' }, '热卖'],
  [{ subscript: '', promo_subscript: '最划算' }, '最划算'],
  [{}, undefined],
])('the badge of %j is: %s', (badged, expected) => {
  const { container } = render(<OfferItemCard item={{ title: '1个月', cost: 98, ...badged }} isChosen />, {
    wrapper: inPage(),
  })
  const isPicture = container.innerHTML.includes('hot.png')
  // With title and price taken out, what is left of the card's text is the badge. Nothing left
  // becomes `undefined`, as the last row expects.
  expect(isPicture ? 'picture' : container.textContent?.replace('1个月¥98', '') || undefined).toBe(expected)
})

test('an offer is recorded with its months, its place and the words of its description', () => {
  const desc = [{ text: '每天 ' }, { text: '3 元', is_highlight: 1 }]
  const shown = { place: 1, isChosen: true }
  // Places count from 0 and recorded positions from 1, so place 1 gives 2. The numeric `subscript`
  // is recorded as an empty text.
  expect(offerFields({ months: 0, cnt: 12, cost: 98, subscript: 5, desc }, shown)).toMatchObject({
    ...{ mem_id: '', fr: '', cnt: 12, subscript: '', desc: '每天 3 元', selected: 1, position: 2 },
  })
  expect(offerFields({}, shown)).toMatchObject({ cnt: 0, desc: '' })
})

test('work that fails or takes too long comes to the fallback, and nothing comes to nothing', async () => {
  const failing = Promise.reject(new Error('no'))
  expect(await withTimeout(failing, 'fallback')).toBe('fallback')
  expect(await withTimeout(new Promise(() => {}), 'fallback', 1)).toBe('fallback')
  expect(await withTimeout(undefined, 'fallback')).toBe('fallback')
  // The fallback stands in for missing, failed or late work, not for an empty answer: a promise
  // that resolves to `undefined` keeps it.
  expect(await withTimeout<string | undefined>(Promise.resolve(undefined), 'fallback')).toBeUndefined()
})

const content = {
  // Answers at once with a box 375 wide and 400 high at y 400. Its centre is (187.5, 600) and that
  // of `place` is (320, 60), so the flight goes 132.5 right and 540 up.
  measureInWindow: answer => answer(0, 400, 375, 400),
} as Pick<View, 'measureInWindow'> as View
const place = { x: 300, y: 40, width: 40, height: 40 }

test('a sheet that is closed twice flies to its target once', async () => {
  const { result } = renderHook(useCloseAnimation)
  const close = vi.fn()
  const getLayout = vi.fn(async () => place)
  // Neither call is awaited: the first marks itself as running before it first waits, so the
  // second returns without asking for the layout.
  void result.current.runCloseAnimation({ getLayout }, content, close)
  void result.current.runCloseAnimation({ getLayout }, content, close)
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1))
  expect(getLayout).toHaveBeenCalledTimes(1)
  expect(result.current.flight).toBeDefined()
})

test.each<[string, CloseTarget | undefined]>([
  ['there is no target', undefined],
  ['the target has no size', { getLayout: () => ({ ...place, width: 0 }) }],
  [
    'the target cannot be asked',
    {
      // This throws before there is any promise, so only the `try` around the call can catch it.
      getLayout() {
        throw new Error('It has gone')
      },
    },
  ],
  ['the target never answers', { getLayout: () => new Promise(() => {}) }],
])('a sheet closes at once when %s', async (_case, target) => {
  const { result } = renderHook(useCloseAnimation)
  const close = vi.fn()
  await result.current.runCloseAnimation(target, content, close)
  expect(close).toHaveBeenCalledTimes(1)
  expect(result.current.flight).toBeUndefined()
})
