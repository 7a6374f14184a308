/*
 * Opens whole profile pages against a simulated host and checks what is asked for, what is shown
 * and which pages are left open. The `answer` option lets a test count, delay or replace single
 * replies, `mood: 'failing'` makes requests fail, and the list of the host's pages proves
 * navigation.
 */
import { hostAnswers } from '@test/hostAnswers'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent, waitFor } from '@testing-library/react'
import { expect, test } from 'vitest'
import { membershipBought } from '@/core/events/membershipBought'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { requestAnswered } from '@/page/network/friendBroadcasts'

/**
 * Both ids name the same member, as both are part of the page's address.
 */
const profileOf = (id: number) => `ContactDetail?uid=${id}&dstu=${id}`

/** What the pages have asked for, of whom, and how often. */
function countRequests() {
  // `answer` hands each reply through unchanged, so counting does not alter what a page sees.
  const counts: Record<string, number> = {}
  const answer = (path: string, reply: unknown) => {
    counts[path] = (counts[path] ?? 0) + 1
    return reply
  }
  return { counts, answer }
}

test('a profile asks for each thing once, and another one changes nothing on it', async () => {
  // The counts go on changing, so they are copied before the second profile opens. Filtering for
  // more than 1 and expecting an empty list names the repeated path when the test fails.
  const { counts, answer } = countRequests()
  const first = await openPage(profileOf(1005), { answer })
  await first.findByText(/次认可/)
  const asked = { ...counts }
  const ofFirst = Object.fromEntries(Object.entries(asked).filter(([path]) => path.includes('1005')))
  expect(Object.entries(asked).filter(([, count]) => count > 1)).toEqual([])
  expect(Object.keys(asked).filter(path => path.includes('/profile/basic'))).toHaveLength(1)

  open_contact_detail({ uid: 1008 })
  const second = await first.openTop()
  await second.findByText(/次认可/)
  // Paths of the second profile may be added, but those with 1005 must keep their counts.
  expect(counts).toMatchObject(ofFirst)
  expect(first.getByText('写得少，删得多。')).toBeTruthy()
  expect(first.queryByText('像素也有脾气。')).toBeNull()
})

test('what the opener knew stands there without any answer, beside the reason', async () => {
  // The name is looked for without waiting, which proves that it comes from the opener, and again
  // after the failure, which must not remove it. The reason may take longer than the usual wait,
  // hence ten seconds.
  const opener = await openPage('CoreChecks', { mood: 'failing' })
  open_contact_detail({ uid: 1005, uinfo: { name: '陈述白', company: '鹿栈数据', position: '架构师' } })
  const profile = await opener.openTop()
  expect(profile.getByText('陈述白')).toBeTruthy()
  expect(profile.getByText('鹿栈数据 · 架构师')).toBeTruthy()
  await profile.findByText('点击重试', {}, { timeout: 10_000 })
  expect(profile.getByText('陈述白')).toBeTruthy()
})

test('a profile that was seen before shows what it had, but not how near another account was', async () => {
  const before = await openPage(profileOf(1005))
  await before.findByText('写得少，删得多。')
  expect(before.getByLabelText('一度人脉')).toBeTruthy()

  // Requests fail here, so the text can only come from what the first opening kept. The distance
  // belongs to the account that looked, so it must not be carried over to another one.
  const again = await openPage(profileOf(1005), { mood: 'failing', account: 'newcomer' })
  await again.findByText('写得少，删得多。')
  expect(again.queryByLabelText(/度人脉/)).toBeNull()
})

test('a profile that lies elsewhere hands over to its web page once, and closes', async () => {
  const opener = await openPage('CoreChecks')
  open_contact_detail({ uid: 1027 })
  const profile = await opener.openTop()
  const { pages } = profile.host
  // Read anew on each try, as pages open and close while the test waits.
  const targets = () => pages.pages.map(({ target }) => target)
  const page = expect.stringMatching(/n\/pn\/lecturer\/1027$/)
  // `toContainEqual` is needed for the pattern; `toContain` would compare by identity.
  await waitFor(() => expect(targets()).toContainEqual(page))
  // The profile asks again, and is told the same.
  membershipBought.send({})
  // The exact list shows both that the profile has closed and that the second answer opened no
  // further page.
  await waitFor(() => expect(targets()).toEqual(['CoreChecks', page]), { timeout: 5000 })
})

test('who may look at no more profiles comes to the page that says so', async () => {
  // Only the basic answer is replaced. The closing list must hold the limit page in place of the
  // profile, not on top of it.
  const redirect_url = 'vornkelto://rct?component=AccessLimit'
  const opener = await openPage('CoreChecks', {
    answer: (path, reply) => (path.includes('/profile/basic') ? { result: 'ok', data: { redirect_url } } : reply),
  })
  open_contact_detail({ uid: 1005 })
  const { host } = await opener.openTop()
  await waitFor(() => expect(host.pages.pages.map(({ target }) => target)).toEqual(['CoreChecks', 'AccessLimit']), {
    timeout: 5000,
  })
})

test('a friend request that is answered elsewhere is heard, also when it became known after everything else', async () => {
  // Replaced at once, since a promise runs its function immediately. The relation's reply then
  // waits until the test calls this.
  let tellRelation = (_reply: unknown) => {}
  const late = new Promise(resolve => {
    tellRelation = resolve
  })
  const { counts, answer } = countRequests()
  const profile = await openPage(profileOf(1005), {
    answer: (path, reply) => answer(path, path.includes('contact/other') ? late : reply),
  })
  await profile.findByText(/次认可/)
  await hostAnswers()
  await act(async () => tellRelation({ result: 'ok', data: { extro_info: { frHeWantMe: { id: 77 } } } }))
  await hostAnswers()

  const asked = () => Object.entries(counts).find(([path]) => path.includes('/profile/basic'))?.[1]
  // Request 78 is not the one in the relation, so the count stays at 1; 77 is, and the profile
  // asks a second time.
  requestAnswered.send({ id: 78, done: 1 })
  await hostAnswers()
  expect(asked()).toBe(1)
  requestAnswered.send({ id: 77, done: 1 })
  await waitFor(() => expect(asked()).toBe(2))
})

test('an answer without a profile is a failure that can be tried again', async () => {
  // The first request takes the empty answer; after that `shift` gives `undefined` and the real
  // reply goes through.
  const replies: unknown[] = [{ result: 'ok', data: null }]
  const profile = await openPage(profileOf(1005), {
    answer: (path, reply) => (path.includes('/profile/basic') ? (replies.shift() ?? reply) : reply),
  })
  fireEvent.click(await profile.findByText('点击重试'))
  await profile.findByText('写得少，删得多。')
})

testDamagedReplies('/profile/basic', answer => openPage(profileOf(1005), { answer }))

test('owners see their page as a visitor would, where nothing acts on themselves', async () => {
  const own = await openPage(profileOf(1001))
  fireEvent.click(await own.findByLabelText('更多'))
  fireEvent.click(await own.findByText('预览我的主页'))
  const preview = await own.openTop()
  await preview.findByText('正在以访客视角浏览你的主页')
  // Awaited before the checks for absence, which would pass too early on a page that is still
  // loading.
  await preview.findByText('好友点评')
  for (const text of ['访客', '去认证', '我要点评', '删除']) expect(preview.queryByText(text)).toBeNull()
  expect(preview.queryByLabelText('更多')).toBeNull()
  fireEvent.click(preview.getByLabelText('头像'))
  // The preview is still the front page, so pressing the avatar opened no editor.
  expect(preview.host.pages.front?.react_id).toBe(preview.react_id)
})

test('the invitation to choose a look for the page goes once it was followed', async () => {
  const own = await openPage(profileOf(1001))
  fireEvent.click(await own.findByLabelText('换个主页背景'))
  await expect.poll(() => own.host.pages.front?.target).toContain('n/pn/skin')
  expect(own.queryByLabelText('换个主页背景')).toBeNull()

  // Opened afresh to see that the choice was kept. Menu and content are awaited first, so that the
  // missing invitation means something.
  const again = await openPage(profileOf(1001))
  await again.findByLabelText('更多')
  await again.findByText(/次认可/)
  expect(again.queryByLabelText('换个主页背景')).toBeNull()
})
