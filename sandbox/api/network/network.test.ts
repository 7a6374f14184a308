/*
 * Drives the network endpoints through requests to the api itself and checks whole sequences: a
 * list is read, something in it is answered, dismissed or moved, and the list is read again. The
 * api is created anew before each test, while the steps inside a test build on one another and
 * must keep their order.
 */
import { beforeEach, expect, test } from 'vitest'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { createApi } from '../api'

let api: ReturnType<typeof createApi>
beforeEach(() => {
  api = createApi()
})

interface Reply {
  result: string
  error_msg?: string
  [field: string]: unknown
}

/**
 * The member is named twice, in `u` and in the token. `params` is spread last, so a test could
 * replace either of them.
 */
async function ask<Fields = Reply>(path: string, params: object = {}, u = 1001) {
  const query = new URLSearchParams({ u: String(u), access_token: `session-${u}`, ...params })
  const response = await api.request(`/${path}?${query}`)
  return response.json() as Promise<Fields & Reply>
}

interface Tasks {
  requests: { id: number; type: number; title: string; icon_ktid?: string; cards?: ContactCardData }[]
  all_total: number
  remain: number
}

const tasks = (page = 0) => ask<Tasks>('open/contact/v3/tasks', { page, count: 10 })

test('requests of all six kinds fill two pages, and each can be answered', async () => {
  const first = await tasks()
  const second = await tasks(1)
  expect(first.remain).toBeGreaterThan(0)
  expect(second.remain).toBe(0)
  const all = [...first.requests, ...second.requests]
  expect(new Set(all.map(({ type }) => type))).toEqual(new Set([1, 8, 10, 12, 10_000, 10_010]))

  const refused: unknown[] = []
  const steps: unknown[] = []
  // The answers go out one after another, because each changes the lists that the next one is
  // looked up in.
  for (const { id, type } of all) {
    const { error_msg, ret } = await ask('open/contact/v3/complete_task', { id, type })
    if (error_msg) refused.push(error_msg)
    if (ret) steps.push(ret)
  }
  // The settled task is refused but removed all the same, and the alumni task has only taken its
  // first step, so it is the one still listed.
  expect(refused).toEqual(['其他管理员已通过'])
  expect(steps).toEqual([{ step: 1 }])
  expect((await tasks()).requests).toMatchObject([{ type: 10_010 }])
})

test('somebody is asked by either id, once', async () => {
  expect(await ask('open/contact/v4/init_req', { u2: 'kt-1102' })).toMatchObject({ result: 'ok' })
  // Both forms of id name the same person, so this counts as a repeat.
  expect(await ask('open/contact/v4/init_req', { u2: 1102 })).toMatchObject({ result: 'error' })
})

interface Recommended {
  contacts: ContactCardData[]
  remain: number
}

const recommended = (page: number) => ask<Recommended>('web/sdk/contact/rec_frs', { page, count: 10 })

test('recommended people come in pages that nobody is missing from, and the third fails once', async () => {
  const first = await recommended(0)
  await ask('open/contact/v5/ignore_recommend_friend', { uid2: first.contacts[0]?.id })
  // Were the list computed again here, the dismissed person would drop out, everybody behind would
  // move up by one, and one person would fall between the two pages.
  const second = await recommended(1)
  expect(await recommended(2)).toMatchObject({ result: 'error' })
  const third = await recommended(2)
  const last = await recommended(3)
  expect(last.remain).toBe(0)

  const ids = [first, second, third, last].flatMap(({ contacts }) => contacts.map(({ id }) => id))
  expect(new Set(ids).size).toBe(ids.length)
  expect(ids.length).toBeGreaterThanOrEqual(30)
  // Asking for page 0 again starts a new list, and only now is the dismissed person gone from it.
  expect((await recommended(0)).contacts[0]?.id).toBe(first.contacts[1]?.id)
})

test('the paying member has 25 friends, and moves them between the parts of the circle', async () => {
  const count = async (path: string) => {
    const { contacts, remain } = await ask<Recommended>(`web/sdk/profile/${path}`, { count: 10 }, 1004)
    // `remain` is a number of people here, so 10 on the page and 2 remaining make a part of 12.
    return contacts.length + remain
  }
  const parts = () =>
    Promise.all(['anquaint_friends_list', 'recommend_anquaint_friends', 'not_care_friends'].map(count))
  expect(await ask('web/n/platform/api/network/friends_count', {}, 1004)).toMatchObject({ count: 25 })
  expect(await parts()).toEqual([12, 13, 0])

  // The person goes from the second part to the third and then to the first, while the sum stays
  // 25.
  await ask('web/sdk/profile/change_acquaint_friend', { uid2: 1018, oper: 'not_care' }, 1004)
  expect(await parts()).toEqual([12, 12, 1])
  await ask('web/sdk/profile/change_acquaint_friend', { uid2: 1018, oper: 'add' }, 1004)
  expect(await parts()).toEqual([13, 12, 0])
})
