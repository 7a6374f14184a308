/*
 * Checks the page of another company's circle and its store: failures must show their reason in
 * place of the list, and pages of mixed entries must leave only posts. The last lines feed damaged
 * replies to this page and to the invitation page.
 */
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { expect, test } from 'vitest'
import { RelationCircleStore } from '@/page/content/circle/relation/RelationCircleStore'

const route = 'RelationCirclePage?relationCircleWebcid=303&relationCircleName=檐下三杯'

// The first reply succeeds as a request but has none of the fields that `checkVerify` looks for,
// so the store itself raises the error. The second brings its own message.
test.each([
  ['says nothing of a circle', { result: 'ok', data: [{ id: 1, egid: 'e1', text: '帖子' }] }, '数据返回错误'],
  ['is refused', { result: 'error', error_code: 41, error_msg: '圈子正在搬家' }, '圈子正在搬家'],
])('a reply that %s leaves its reason on the page', async (_, reply, reason) => {
  const page = await openPage(route, { answer: () => reply })
  await page.findByText(reason)
  page.getByText('同事圈')
  expect(page.queryByText('帖子')).toBeNull()
})

test('anonymous posts alone are listed, each once, page after page', async () => {
  const post = (id: number) => ({ id, egid: `e${id}` })
  // Post 1 comes in every page and must be listed once; entry 9 is no post and must be missing.
  const pages = [
    { data: [{ card_type: 'circle_banner', gossips: [post(1)] }], remain: 1 },
    { data: [post(1), { id: 9, style1: {} }], remain: 1 },
    { data: [post(1), post(2)], remain: 0 },
  ]
  // The empty `tab_config` is enough for `checkVerify`, since an empty object is truthy.
  startHost({
    answer: path => ({
      result: 'ok',
      tab_config: {},
      ...pages[Number(new URL(path, 'http://a').searchParams.get('page'))],
    }),
  })
  const store = new RelationCircleStore()
  await store.initPage({ relationCircleWebcid: 303 })
  expect(store.list).toHaveLength(1)
  await store.loadMore()
  expect(store.list.map(({ id }) => id)).toEqual([1, 2])
  expect(store).toMatchObject({ loaderStatus: 'success', loadMoreStatus: 'empty' })
})

testDamagedReplies('company_circle_feeds', answer => openPage(route, { answer }))
testDamagedReplies('same_company_users', answer => openPage('CircleInvitePage?webcid=302', { answer }))
