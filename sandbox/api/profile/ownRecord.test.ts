/*
 * Changes the title of the member's present job through `update_bg`, then reads four other routes
 * to see that the new title has reached them all.
 */
import { expect, test } from 'vitest'
import { createApi } from '../api'

test('another title for the present job shows wherever the member is named', async () => {
  const api = createApi()
  const ask = async (path: string, init?: RequestInit) => {
    const signed = `/${path}${path.includes('?') ? '&' : '?'}u=1001&access_token=session-1001`
    return (await api.request(signed, init)).text()
  }
  // `t` 1 updates a job, and the fields left out of `infos` keep their values.
  const body = new URLSearchParams({ t: '1', infos: JSON.stringify({ id: 10011, position: '产品总监' }) })
  await ask('open/user/v3/update_bg', { method: 'POST', body })

  for (const path of [
    'open/user/v3/get',
    'web/profile/basic?dstu=1001',
    'web/n/platform/api/user/mycard',
    'open/feed/v5/user?u2=1001&page=0',
  ]) {
    const reply = await ask(path)
    expect(reply, path).toContain('产品总监')
    // Only these two forms of the old title are ruled out, so 产品经理 may still occur elsewhere in a
    // reply.
    expect(reply, path).not.toMatch(/盐粒音画 · 产品经理|"position":"产品经理"/)
  }
})
