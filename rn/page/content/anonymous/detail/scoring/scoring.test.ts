/*
 * Tests the stores behind the lists of themes and objects, the name under which a score is given,
 * and the publishing of things to score. Where a test needs late, failing or odd replies, it gives
 * startHost an answer function, acts on a store and then compares the list or status. Starting the
 * host again within a test changes the replies, while the store keeps what it has loaded.
 */
import { startHost, type TestSwitches } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { ScoringObjectDetailStore } from '@/page/content/anonymous/detail/scoring/ScoringObjectDetailStore'
import { publishScoreContent } from '@/page/content/anonymous/scoring/publishScoreContent'
import { ScoringObjectListStore } from '@/page/content/anonymous/scoring/ScoringObjectListStore'
import { ScoringSubjectListStore } from '@/page/content/anonymous/scoring/ScoringSubjectListStore'
import { hearScoring, tellObjectAdded, tellObjectScored } from '@/page/content/anonymous/scoring/scoringNews'
import * as api from '@/page/content/gossip/publishGossip'

test('what members do while a list is on its way outlives the older answer, and counts once', async () => {
  // Takes over the promise's resolve, so the test itself decides when the list arrives.
  let answer = () => {}
  const wait = new Promise<void>(resolve => (answer = resolve))
  startHost({
    broadcasts: 'twice',
    // Only the list of themes is held back; other paths are answered at once.
    answer: (path, reply) => (path.includes('scoring_subject_list') ? wait.then(() => reply) : reply),
  })
  const store = new ScoringSubjectListStore()
  // Not awaited yet, because the news below has to come while this request is under way.
  const loaded = store.initPage('302')
  const heard = vi.fn()
  hearScoring({ onAdded: heard, onScored: heard, onRemoved: heard })
  tellObjectAdded({ id: 75001, scoring_object: { id: 9, title: '楼下的包子' } })
  tellObjectScored({ subjectId: 75001, objectId: 75002, my_score: 5, final_score: 4.5, interact_uv: 8 })
  // Two pieces of news, each delivered twice, make four calls. Only when all repeats are in may
  // the list be answered.
  await expect.poll(() => heard.mock.calls.length).toBe(4)
  answer()
  await loaded
  // Lists must match in length here, so the two empty objects stand for entries whose content does
  // not matter, and a doubled object would fail. Object 9 was told twice but stands once, and the
  // score of 75002 is kept although the list was asked for before it was given.
  expect(store.list[0]?.scoring_subject).toMatchObject({
    objects_num: 4,
    interact_uv: 8,
    scoring_objects: [{ id: 9 }, { id: 75002, scoring_object: { my_score: 5, subject_gid: 75001 } }, {}, {}],
  })
})

/**
 * Only paths with 'page=1' fail, so the first load of the list still succeeds.
 */
const failing = (reply: object): TestSwitches => ({
  answer: (path, given) => (path.includes('page=1') ? { result: 'error', ...reply } : given),
})

test('pages of a theme follow each other without repeats; one that fails says why and comes when asked again', async () => {
  startHost(failing({ error_code: 7, error_msg: '人太多了' }))
  const store = new ScoringObjectListStore()
  await store.initList(75101)
  await store.loadMore()
  // The failure keeps the ten objects of the first load and shows the reply's own words.
  expect([store.loadMoreStatus, store.loaderErrorMsg, store.list.length]).toEqual(['error', '人太多了', 10])

  // Offline there is no reply to quote, so the message has to be the general one about the
  // network.
  startHost({ mood: 'offline' })
  await store.loadMore()
  expect(store.loaderErrorMsg).toBe('加载失败，请检查网络状态后重试')

  startHost()
  // Put in between two loads. The two that follow have to end with 25 objects in all, and the
  // status has to go from 'error' to 'empty'.
  store.insertObject({ id: 75112 })
  await store.loadMore()
  await store.loadMore()
  expect([store.loadMoreStatus, store.list.length]).toEqual(['empty', 25])
})

test('a later page that was asked for before a reload brings nothing twice, though the reload fails', async () => {
  // Holds the open requests in the order they were made: 0 is the first load, 1 the later page, 2
  // the reload. The test can so answer 2 before 1.
  const answers: ((reply: object) => void)[] = []
  const card = { id: 1, egid: 'e1' }
  const page = { result: 'ok', data: { scoring_subject_card_list: [card], has_more: true } }
  startHost({ answer: () => new Promise(resolve => answers.push(resolve)) })
  const store = new ScoringSubjectListStore()
  const answered = async (asked: Promise<unknown>, number: number, reply: object) => {
    // A request may go out some time after the store was called, so its place in the list is
    // waited for before it is answered.
    await expect.poll(() => answers.length).toBeGreaterThan(number)
    answers[number]?.(reply)
    await asked
  }
  await answered(store.initPage('302'), 0, page)
  // Only asked for here. Its answer comes after the reload has failed, which is the order under
  // test.
  const more = store.loadMore()
  await answered(store.initPage('302'), 2, { result: 'error', error_msg: '人太多了' })
  await answered(more, 1, page)
  // The same card has now come with the first load, with the late page and by hand, and one entry
  // has to remain.
  store.insertScoringSubject(card)
  expect(store.list).toMatchObject([card])
})

test('themes may begin on a later page', async () => {
  const card = { id: 1, egid: 'e1' }
  startHost({
    answer: path => {
      const isLast = path.includes('page=2')
      return { result: 'ok', data: { scoring_subject_card_list: isLast ? [card] : [], has_more: !isLast } }
    },
  })
  const store = new ScoringSubjectListStore()
  // The first replies hold no card but say that there is more. This one call has to go on to page
  // 2 by itself, as loadMore is not called.
  await store.initPage('302')
  expect(store.list).toMatchObject([card])
})

test('an object that names its number otherwise is scored like any other, and one without is left out', async () => {
  // The first two have a gid and no id, and are expected under ids 7 and 8. The third has neither
  // and has to be dropped.
  const scoring_objects = [{ gid: 7, title: '包子' }, { gid: 8 }, { title: '没有编号' }]
  startHost({ answer: () => ({ result: 'ok', data: { scoring_objects } }) })
  const store = new ScoringObjectListStore()
  await store.initList(75101)
  // The id is given as text while the list holds the number 7, and the two have to match.
  store.updateObject({ objectId: '7', my_score: 5 })
  expect(store.list).toMatchObject([{ id: 7, scoring_object: { my_score: 5 } }, { id: 8 }])
})

test.each([
  [{}, 1],
  [{ is_freeze: 1 }, 6],
  [{ is_company_complaint: true }, 6],
])('under %j a score is given as %i', (post, username_type) => {
  const store = new ScoringObjectDetailStore()
  // Type 3 is marked as default, yet no case expects it: a plain post takes 1, a frozen one or one
  // with a company complaint takes 6.
  store.setUserNames([{ username_type: 3, is_default: 1 }, { username_type: 1 }, { username_type: 6 }])
  store.updateMyScore(4)
  // No post has been set at this point, so the 4 just given must not show as the member's score.
  expect(store.currentMyScore).toBe(0)
  store.headerData = { gossip: post }
  expect(store.currentUserType).toBe(username_type)
})

test.each([
  ['subject', '16704,0,61459', undefined],
  ['object', '16704,0,61460', '75001'],
] as const)(
  'a %s goes with its label, and shows the own picture until the server has it',
  async (type, labels, subjectId) => {
    const { member: auth_info } = startHost()
    const publish = vi.spyOn(api, 'publishGossip')
    const cover = { uri: 'file:///a.jpg', width: 30, height: 20 }
    const content = {
      context: { auth_info, react_id: '5' },
      title: '靠窗',
      cover,
      webcid: '302',
      type,
    } as const
    // The reply knows only the server's address. The test wants the member's file added beside it
    // as local_url, which is the field ScoringPostHeader looks for.
    publish.mockResolvedValue({ gossip: { id: 1, pics: [{ url: 'https://b', w: 3 }] } })
    const { gossip } = (await publishScoreContent({ ...content, subjectId })) ?? {}
    expect(gossip?.pics).toEqual([{ url: 'https://b', w: 3, local_url: cover.uri }])
    // Spreading undefined adds nothing, so for a subject no scoring_subject_gid is expected.
    const extra_infomation = { react_id: '5', fr: '', ...(subjectId && { scoring_subject_gid: subjectId }) }
    expect(publish).toHaveBeenCalledWith('', '302', expect.objectContaining({ labels, extra_infomation }), '靠窗')

    publish.mockClear()
    // An object needs the theme it belongs to. Without a subjectId the result is undefined and
    // nothing is sent.
    if (type === 'object') expect(await publishScoreContent(content)).toBeUndefined()
    expect(publish).not.toHaveBeenCalled()
  },
)
