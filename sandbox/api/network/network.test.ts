import { beforeEach, expect, test } from 'vitest'
import type { ContactCardData } from '@/page/network/ContactCardData'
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
  for (const { id, type } of all) {
    const { error_msg, ret } = await ask('open/contact/v3/complete_task', { id, type })
    if (error_msg) refused.push(error_msg)
    if (ret) steps.push(ret)
  }
  expect(refused).toEqual(['其他管理员已通过'])
  expect(steps).toEqual([{ step: 1 }])
  expect((await tasks()).requests).toMatchObject([{ type: 10_010 }])
})

test('somebody is asked by either id, once', async () => {
  expect(await ask('open/contact/v4/init_req', { u2: 'kt-1102' })).toMatchObject({ result: 'ok' })
  expect(await ask('open/contact/v4/init_req', { u2: 1102 })).toMatchObject({ result: 'error' })
})
