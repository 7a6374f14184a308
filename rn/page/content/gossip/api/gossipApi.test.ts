/*
 * Checks what the requests send and what comes back. The spies only record, so the calls still run
 * through to their answers.
 */
import { expect, test, vi } from 'vitest'
import * as requests from '@/core/request/kel_get'
import { getGossipApi } from '@/page/content/gossip/api/getGossipApi'
import { getPublishAuthority } from '@/page/content/gossip/api/getPublishAuthority'
import { addCmtApi } from '@/page/content/gossip/api/gossipRequests'

test('a list may be asked for in another form than the usual one, a comment may not', async () => {
  const get = vi.spyOn(requests, 'kel_get')
  const post = vi.spyOn(requests, 'kel_post')
  // The comment below needs a post's id; the empty default leaves `first` undefined when the list
  // brings no data.
  const { data: [first] = [] } = await getGossipApi({ page: 0, action: '' })
  await getGossipApi({ page: 1, action: 'load_more', page_version: 12 })
  await addCmtApi({ gid: first?.id, username_type: 6, text: '同感', page_version: 12 })
  // Gets come before posts here, whatever order they ran in, and only the second argument, the
  // params, is kept.
  const sent = [...get.mock.calls, ...post.mock.calls].map(([, params]) => params)
  expect(sent).toMatchObject([{ page_version: 11 }, { page_version: 12 }, { page_version: 11 }])
})

test('what the member may publish comes with the fields of the server', async () => {
  expect(await getPublishAuthority()).toMatchObject({ result: 'ok', community_identity_publish_forbidden: 0 })
})
