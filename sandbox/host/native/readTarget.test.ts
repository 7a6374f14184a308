/*
 * Holds readTarget to its sorting of routes, web addresses and screen names into pages and other
 * destinations. For pages it also checks that targetOf writes an opening back into a route that
 * reads the same.
 */
import { expect, test } from 'vitest'
import { readTarget } from './readTarget'
import { targetOf } from './targetOf'

// Profile 1006 becomes the ContactDetail screen, while 3000000 is excluded by the profile pattern
// and stays on the web. A broken escape such as a% is kept as it stands, and a route inside a web
// address's query is not followed.
test.each([
  ['vornkelto://rct?component=X&a=b%20c&a2=%E6%A0%96', { kind: 'screen', target: 'X', query: { a: 'b c', a2: '栖' } }],
  ['X?a=1', { kind: 'screen', target: 'X', query: { a: '1' } }],
  ['ProfessionFeedList?display=page', { kind: 'screen', target: 'ProfessionFeedList', query: { display: 'page' } }],
  [
    'vornkelto://feeddetail?id=3&use_rn=1',
    { kind: 'screen', target: 'FeedDetailPage', query: { id: '3', use_rn: '1' } },
  ],
  ['vornkelto://friends?fr=a%', { kind: 'native', target: 'vornkelto://friends?fr=a%', query: { fr: 'a%' } }],
  [
    'HTTPS://web.example/a?b=vornkelto://home',
    { kind: 'web', target: 'HTTPS://web.example/a?b=vornkelto://home', query: {} },
  ],
  [
    'https://web.kelto.example/contact/detail/1006',
    { kind: 'screen', target: 'ContactDetail', query: { uid: '1006', dstu: '1006' } },
  ],
  [
    'https://web.kelto.example/contact/detail/3000000?fr=a',
    { kind: 'web', target: 'https://web.kelto.example/contact/detail/3000000?fr=a', query: {} },
  ],
])('%s opens a page that can be opened again', (target, { query, ...expected }) => {
  const destination = readTarget(target)
  // Narrows the type for the lines below, and names the wrong kind if the test fails here.
  if (destination.kind !== 'page') throw new Error(destination.kind)
  const { opening } = destination
  expect(opening).toMatchObject(expected)
  // Compared in full, since toMatchObject would let a leftover field such as component pass.
  expect(opening.req.query).toEqual(query)
  expect(readTarget(targetOf(opening))).toEqual(destination)
})

// The slashes after a scheme are optional, so tel:10000 is recognised as one too. The selected
// picture arrives as text and leaves as the number 2.
test.each([
  ['vornkelto://pingv2?event=feed.show&id=3', { kind: 'ping', event: 'feed.show', fields: { id: '3' } }],
  ['vornkelto://postpub?target=a&fr=b', { kind: 'publish', options: { target: 'a', fr: 'b' } }],
  ['vornkelto://browser_images?images=%5B%5D&selected=2', { kind: 'images', images: '[]', index: 2 }],
  ['tel:10000', { kind: 'otherApp' }],
  ['otherapp://pay?a=1', { kind: 'otherApp' }],
])('%s opens none', (target, destination) => {
  expect(readTarget(target)).toEqual(destination)
})

test('a pop-up page says so in its route', () => {
  expect(readTarget('vornkelto://rct?component=X&transparent=1&animation_disabled=1', { page_id: 7 })).toMatchObject({
    opening: { transparent: true, animated: false, req: { data: { page_id: 7 } } },
  })
})
