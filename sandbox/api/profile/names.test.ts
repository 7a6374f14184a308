/*
 * Reads the same three routes as two viewers of one api: 1004 must find the name, while 1001 must
 * find 山海 in its place and the name nowhere.
 */
import { expect, test } from 'vitest'
import { createApi } from '../api'

const hidden = '顾明朗'

test.each([
  'web/profile/basic?dstu=1018',
  'open/feed/v5/user?u2=1018&page=0',
  'web/sdk/profile/boost/get_growth_list?page=0&count=50',
])('%s tells a hidden name to friends alone', async path => {
  const api = createApi()
  const read = async (u: number) =>
    (await api.request(`/${path}&u=${u}&uid=${u}&access_token=session-${u}`, { method: 'GET' })).text()
  expect(await read(1004)).toContain(hidden)
  const seen = await read(1001)
  expect(seen).toContain('山海')
  expect(seen).not.toContain(hidden)
})
