/*
 * Checks the profile's achievements and their list pages against a started host. Most tests open a
 * page, raise a broadcast as another page would, and wait for what the screen, the open pages or
 * the count of requests then show. Where the order of replies matters, `answer` replaces a reply
 * or holds it back.
 */
import { type OpenedPage, openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { ContactDetailCache } from '@/page/person/data/ContactDetailCache'
import { useFetchAtlasListInfinite } from '@/page/person/data/useFetchAtlasList'
import { useAtlasListPageSync } from '@/page/profile/achievement/useAtlasListPageSync'

/**
 * Raises what the hooks of the pages listen for. `data` goes through as it is, so tests can send
 * an object or a JSON string.
 */
const tell = ({ host }: OpenedPage, action: string, data: unknown) => host.raise('action.to.webview', { action, data })
const isOpen = ({ host, react_id }: OpenedPage) => host.pages.pages.some(page => page.react_id === react_id)

/** Another page lies below: the last one is never closed. */
async function openAbove(target: string, switches?: Parameters<typeof openPage>[1]) {
  // The page under test is opened on top of this one, so that it can close itself and `isOpen` can
  // notice.
  const below = await openPage('CoreChecks', switches)
  below.host.open(target)
  return below.openTop()
}

test('a profile shows a work under its new title, and asks again for one that it does not know', async () => {
  const asked: string[] = []
  const answer = (path: string, reply: unknown) => {
    // Counts requests without touching their replies, which tells a change made in place from a
    // new fetch.
    if (path.includes('atlas/list')) asked.push(path)
    return reply
  }
  const profile = await openPage('ContactDetail?uid=1010&dstu=1010', { answer })
  // The markup around the title includes the picture, so the address of the picture can be looked
  // for in it.
  const cardOf = async (title: string) => (await profile.findByText(title)).parentElement?.innerHTML
  expect(await cardOf('播客封面')).toContain('mountains')
  // The data is a JSON string here and names no picture; the work then loses the one it had.
  tell(profile, 'contact_atlas_change', JSON.stringify({ uuid: 'work-1010-5', title: '新封面' }))
  // Its picture was taken away.
  expect(await cardOf('新封面')).not.toContain('mountains')
  // Still the first request: a work that is in the list was changed without asking the server.
  expect(asked).toHaveLength(1)
  // This id is not in the list, so the list is fetched a second time.
  tell(profile, 'contact_atlas_change', JSON.stringify({ uuid: 'work-9', title: '别的' }))
  await waitFor(() => expect(asked).toHaveLength(2))
  await profile.findByText('播客封面')
})

test.each([
  [
    'WorkListPage?uid=1001',
    '一周年海报',
    'contact_atlas_delete',
    ['work-1001-1', 'work-1001-2', 'work-1001-3'],
    'uuid',
  ],
  ['CourseListPage?uid=1001', '从一句需求到一张原型', 'profile_course_delete_success', [10010], 'course_id'],
])('%s closes with its last entry, and with no other', async (target, first, action, ids, key) => {
  const page = await openAbove(target)
  await page.findByText(first)
  // An id that is not in the list must neither close the page nor bring up the words for an empty
  // one.
  tell(page, action, { [key]: 'unknown' })
  expect(page.host.overlays.toast).toBeUndefined()
  // The ids are sent without waiting in between, so each removal has to build on the one before.
  for (const id of ids) tell(page, action, { [key]: id })
  await waitFor(() => expect(isOpen(page)).toBe(false))
  expect(page.host.overlays.toast?.text).toMatch(/没有(作品|课程)了/)
})

/**
 * A bare list in place of the real page, so that the test itself decides when the second page is
 * asked for.
 */
function Works() {
  const { data = [], size, setSize } = useFetchAtlasListInfinite()
  useAtlasListPageSync()
  return (
    <>
      {data.flat().map(({ uuid }) => (
        <Text key={uuid}>{uuid}</Text>
      ))}
      <Text onPress={() => setSize(size + 1)}>更多</Text>
    </>
  )
}

test('the next works come although one is deleted while they are on their way', async () => {
  // Holds the replies to the second page until the test lets them go.
  const late: (() => void)[] = []
  const pages = [[{ uuid: 'a' }, { uuid: 'b' }], [{ uuid: 'c' }]]
  const page = await openPage(
    <ContactDetailCache>
      <Works />
    </ContactDetailCache>,
    {
      answer(path, reply) {
        if (!path.includes('atlas/list')) return reply
        // The request carries its parameters percent-encoded; this looks for "page":2. Whatever
        // else asks for the list gets the first page as it stands at that moment.
        if (!path.includes('%22page%22%3A2')) return { result: 'ok', atlas_list: pages[0] }
        return new Promise(resolve => late.push(() => resolve({ result: 'ok', atlas_list: pages[1] })))
      },
    },
  )
  await page.findByText('a')
  fireEvent.click(page.getByText('更多'))
  await waitFor(() => expect(late).toHaveLength(1))
  // The server's list loses the work first, so that a new fetch of the first page does not bring
  // it back.
  pages[0]?.shift()
  tell(page, 'contact_atlas_delete', { uuid: 'a' })
  // The deletion makes the second page be asked for again while the first request for it is still
  // open.
  await waitFor(() => expect(late).toHaveLength(2))
  // Both replies come now, the older one first. The work on the second page must appear all the
  // same.
  for (const answer of late) answer()
  await page.findByText('c')
  expect(page.queryByText('a')).toBeNull()
})

test('a deleted course is gone before the server answers, and the page with the second of two', async () => {
  // The ids are the indexes 0 and 1, so a check that takes 0 for a missing id would fail here.
  const data = ['甲', '乙'].map((title, course_id) => ({ course_id, title }))
  let asked = 0
  const page = await openAbove('CourseListPage?uid=1001', {
    answer(path, reply) {
      if (!path.includes('/courses')) return reply
      asked += 1
      // From the second request on, the reply never comes. What leaves the screen after that can't
      // be due to the server.
      return asked > 1 ? new Promise(() => {}) : { result: 'ok', data }
    },
  })
  await page.findByText('甲')
  tell(page, 'profile_course_delete_success', { course_id: 0 })
  await waitFor(() => expect(page.queryByText('甲')).toBeNull())
  tell(page, 'profile_course_delete_success', { course_id: 1 })
  await waitFor(() => expect(isOpen(page)).toBe(false))
})

test.each([
  ['get_user_certificate', 'profile_certificate_delete_success', 'certificate_id', 'title'],
  ['get_user_project', 'profile_project_delete_success', 'project_id', 'project_name'],
])('what is deleted in haste leaves the profile: %s', async (path, action, key, name) => {
  const list = ['甲等奖', '乙等奖', '丙等奖'].map((title, id) => ({ id, [name]: title }))
  // The reply for certificates wraps its list in an object, that for projects is the list itself.
  const data = name === 'title' ? { display: true, list } : list
  const profile = await openPage('ContactDetail?uid=1010&dstu=1010', {
    answer: (asked, reply) => (asked.includes(path) ? { result: 'ok', data } : reply),
  })
  await profile.findByText('甲等奖')
  // Two deletions in a row, with no render awaited between them: the second must not bring the
  // first entry back.
  for (const id of [0, 1]) tell(profile, action, { [key]: id })
  await waitFor(() => expect(profile.queryByText(/[甲乙]等奖/)).toBeNull())
  // The entry that nobody deleted has to stay.
  expect(profile.getByText('丙等奖')).toBeTruthy()
})

test.each([
  ['1005', true],
  ['1004', false],
])('of %s the badge of an influential year shows: %s', async (id, isShown) => {
  const profile = await openPage(`ContactDetail?uid=${id}&dstu=${id}`)
  if (isShown) await profile.findByText('2021影响力专家')
  else {
    // Waits for other words of the profile first; otherwise the badge would be missing just
    // because nothing is drawn yet.
    await profile.findByText(/次认可/)
    expect(profile.queryByText('2021影响力专家')).toBeNull()
  }
})

test('the encyclopedia introduces those who are no members', async () => {
  const profile = await openPage('ContactDetail?uid=1901&dstu=1901')
  // Once the introduction stands there, the basic data has come, so the missing achievements are
  // no matter of waiting.
  await profile.findByText('来自栖栖百科')
  expect(profile.queryByText('项目成就')).toBeNull()
})

// Each list page is opened anew with the `answer` that the helper supplies for its request.
testDamagedReplies('atlas/list', answer => openPage('WorkListPage?uid=1010', { answer }))
testDamagedReplies('profile/courses', answer => openPage('CourseListPage?uid=1027', { answer }))
