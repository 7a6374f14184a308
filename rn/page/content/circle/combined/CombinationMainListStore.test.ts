/*
 * Checks the list store of a combined circle against a host with prepared replies: first pages,
 * further pages, refreshes, posts published from the page, and the exposure checks. Each test
 * opens its own store through openStore and queues the replies in the order in which the store
 * will ask. A request that is sent too often or left out therefore shifts the replies after it.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { toJson } from '@/core/host/Json'
import { CombinationMainListStore } from '@/page/content/circle/combined/CombinationMainListStore'

/**
 * Page 0 is a first page: the store tests the number for being falsy before it insists on
 * combo_circle_info.
 */
const params = (circle: number | string, page = 0) => ({ combo_circle_id: circle, isCombinationCircle: 1, page })
const post = (id: number) => ({ id, egid: `e${id}` })
const info = (combo_circle_id: number, type = 'city') => ({ combo_circle_id, type })

/** Answers each question for posts with the next reply. */
function openStore(...replies: object[]) {
  // Collects the paths asked for, so a test can also prove that no request went out. Once the
  // replies run out, a bare { result: 'ok' } is given.
  const asked: string[] = []
  startHost({
    answer(path) {
      asked.push(path)
      return replies.shift() ?? { result: 'ok' }
    },
  })
  return { store: new CombinationMainListStore(), asked }
}

// An empty page with remain 1 is still a 'success', as more can be loaded, while remain 0 makes it
// 'empty'. The text '0' counts as nothing remaining. The last reply does not name its circle, so
// ask throws an object without a message, and the store falls back on its own words and keeps no
// post.
test.each([
  [{ data: [], remain: 0, combo_circle_info: info(7) }, { loaderStatus: 'empty' }],
  [
    { data: [], remain: 1, combo_circle_info: info(7) },
    { loaderStatus: 'success', loadMoreStatus: 'success' },
  ],
  [
    { data: [post(1)], remain: '0', combo_circle_info: info(7, 'intern') },
    { loaderStatus: 'success', loadMoreStatus: 'empty', combo_circle_id: '7', comboCircleType: 'intern' },
  ],
  [{ data: [post(1)] }, { loaderStatus: 'error', loaderErrorMsg: '加载失败', list: [] }],
])('a first page %j', async (reply, state) => {
  const { store } = openStore({ result: 'ok', ...reply })
  await store.getList(params(7))
  expect(store).toMatchObject(state)
})

// The store holds circle 7, so post 2, asked for with circle 8, must not join the list. Only post
// 3 follows post 1.
test('a further page of another circle is dropped', async () => {
  const { store } = openStore(
    { result: 'ok', data: [post(1)], remain: 1, combo_circle_info: info(7) },
    { result: 'ok', data: [post(2)], remain: 1 },
    { result: 'ok', data: [post(3)], remain: 0 },
  )
  // The circle is the text '7' here and the number 7 below; circleOf turns both into the same
  // text.
  await store.getList(params('7'))
  await store.loadMore(params(8, 1))
  expect(store.list).toHaveLength(1)
  // Set by hand, so that the next load does not depend on the state the dropped page left behind.
  store.loadMoreStatus = 'success'
  await store.loadMore(params(7, 1))
  expect(store).toMatchObject({ list: [{ id: 1 }, { id: 3 }], page: 1, loadMoreStatus: 'empty' })
})

test('a refresh that fails keeps the list, and only the server explains itself', async () => {
  const first = { result: 'ok', data: [post(1)], remain: 0, combo_circle_info: info(7) }
  // The replies serve the first page, a refusal with words of its own, a page that names no
  // circle, and a good page.
  const { store } = openStore(
    first,
    { result: 'error', error_code: 41, error_msg: '圈子正在搬家' },
    { result: 'ok' },
    first,
  )
  await store.getList(params(7))
  await expect(store.refreshList(params(7))).rejects.toMatchObject({ message: '圈子正在搬家' })
  await expect(store.refreshList(params(7))).rejects.toMatchObject({ message: '加载失败' })
  expect(store).toMatchObject({ list: [{ id: 1 }], loaderStatus: 'success' })
  // The guide's post 9 is not in the reply, yet it stands before post 1.
  await store.refreshList(params(7), { gossip: post(9) })
  expect(store.list).toMatchObject([{ id: 9 }, { id: 1 }])
})

/**
 * The extra information travels as JSON text, so the store has to parse it before it can compare
 * react_id and combo_id.
 */
const published = (react_id: string, gossip: object, extra = {}) => ({
  target: 'company_add_gossip2',
  publish_return_data: { gossip },
  extra_infomation: toJson({ react_id, ...extra }),
})

test('a post from this page makes a list of an empty one, and stands below the cards of a full one', async () => {
  const { store } = openStore({ result: 'ok', data: [], remain: 0, combo_circle_info: info(7) })
  await store.getList(params(7))
  const told = vi.fn()
  // Two near misses: react_id 9 belongs to another page, and combo_id 8 to another circle. Neither
  // may touch the list or call back.
  store.setPublishData(published('9', post(1)), '7', told)
  store.setPublishData(published('7', post(1), { combo_id: 8 }), '7', told)
  expect([store.loaderStatus, told.mock.calls]).toEqual(['empty', []])
  store.setPublishData(published('7', post(1), { combo_id: 7 }), '7', told)
  expect(store).toMatchObject({ list: [{ id: 1 }], loaderStatus: 'success', loadMoreStatus: 'empty' })
  expect(told.mock.calls).toMatchObject([[{ gossip: { id: 1 }, extraInfomation: { react_id: '7' } }]])
  store.list = [{ card_type: 'combination_banner' } as object, ...store.list]
  // Without a combo_id the matching react_id is enough. The new post goes below the banner but
  // above post 1.
  store.setPublishData(published('7', post(2)), '7')
  expect(store.list).toMatchObject([{ card_type: 'combination_banner' }, { id: 2 }, { id: 1 }])
})

test('only interns are offered to be seen by big companies', async () => {
  const city = openStore({ result: 'ok', data: [post(1)], combo_circle_info: info(7) })
  await city.store.getList(params(7))
  const notYet = { shouldShow: false, toastText: '内测功能，保持关注' }
  expect(await city.store.checkBigCompanyExposureModal(true, 1001)).toEqual(notYet)
  expect(await city.store.checkBigCompanyExposureEduCertifiedModal(true, 1001)).toBe(false)
  // The one request is that for the posts: outside the intern circle both checks answer without
  // asking the server.
  expect(city.asked).toHaveLength(1)

  // The offer's fields stand inside data in the second reply and at the top level in the third,
  // and both are understood. The text '0' has to count as no.
  const { store } = openStore(
    { result: 'ok', data: [post(1)], combo_circle_info: info(10000, 'intern') },
    { result: 'ok', data: { should_popup: '0', toast_text: '今天已经问过了' } },
    { result: 'ok', should_popup: '1', has_school: 1 },
    { result: 'error', error_msg: '坏了' },
  )
  await store.getList(params(10000))
  expect(await store.checkBigCompanyExposureModal(true, 1001)).toEqual({
    shouldShow: false,
    toastText: '今天已经问过了',
  })
  // The reply brings no button_text, so 'icon' leads to the words for a member who asked. A
  // missing certification is read as false.
  expect(await store.checkBigCompanyExposureModal(true, 1001, 'icon', 5)).toEqual({ shouldShow: true, toastText: '' })
  expect(store).toMatchObject({
    showBigCompanyExposureModal: true,
    bigCompanyExposureConfirmText: '我也要曝光',
    bigCompanyExposurePostId: 5,
    hasFilledSchoolForBigCompanyExposure: true,
    isEduCertifiedForBigCompanyExposure: false,
  })
  // A failed check answers with the general words, not with the server's message.
  expect(await store.checkBigCompanyExposureModal(true, 1001)).toEqual(notYet)
})
