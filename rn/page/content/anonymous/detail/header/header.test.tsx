/*
 * Opens the full header on a store filled by hand and checks what depends on the post's flags:
 * which notice shows, what can be followed, when a vote may be explained, and how timed content
 * disappears. Requests are checked by the titles in the host's log.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { expect, test } from 'vitest'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { GossipDetailHeaderView } from '@/page/content/anonymous/detail/header/GossipDetailHeaderView'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'
import type { Gossip } from '@/page/record/gossip/Gossip'

async function openHeader(gossip: Gossip, header: GossipHeader = {}) {
  const store = new GossipDetailStore()
  // The gossip is spread last, so a test can replace the default id or text.
  store.headerData = { ...header, gossip: { id: 51302, egid: 'e51302', text: '正文', ...gossip } }
  // Set by hand because nothing is loaded here, and the follow control draws nothing in any other
  // state.
  store.headerLoaderStatus = 'success'
  return { store, ...(await openPage(<GossipDetailHeaderView detailStore={store} />)) }
}

const risk = /未经身份认证/

test.each<[string, Gossip, boolean, boolean]>([
  ['is suspicious, by an unknown author', { suspicious_text: '存疑', company_unjudge_risk: 1 }, true, false],
  ['is by an unknown author', { company_unjudge_risk: 1 }, false, true],
  ['is neither', {}, false, false],
])('a post that %s', async (_, post, isSuspicious, isRisky) => {
  const page = await openHeader(post)
  if (isRisky) await page.findByText(risk)
  // Cases without the risk bar have no words to wait for. Waiting for a logged config request
  // keeps them from passing before one was even sent.
  await expect.poll(() => page.host.log.entries.some(({ title }) => /[cC]onfig/.test(title))).toBe(true)
  expect([page.queryByText('存疑') !== null, page.queryByText(risk) !== null]).toEqual([isSuspicious, isRisky])
})

// The last column is part of the path a press must request; undefined means that no button may
// show. The second and last rows differ only in gossip_category, which is what keeps the button.
test.each<[string, Gossip, string | undefined]>([
  ['their own post', { is_my_gossip: 1 }, undefined],
  ['a post of colleagues', { gossip_category: 1, hidden_follow_gossip: 1 }, 'gossip/v3/follow'],
  ['a post', {}, 'gossip/v3/follow'],
  ['who wrote it', { guid: 'g1', hidden_follow_gossip: 1, show_follow_btn: 1 }, 'follow_one'],
  ['nobody', { hidden_follow_gossip: 1 }, undefined],
])('beside the author a member can follow %s', async (_, post, path) => {
  const page = await openHeader(post)
  const button = page.queryByLabelText('关注')
  expect(button !== null).toBe(path !== undefined)
  if (!button || !path) return
  fireEvent.click(button)
  await expect.poll(() => page.host.log.entries.some(({ title }) => title.includes(path))).toBe(true)
})

test('a vote is explained only where the input opens', async () => {
  const vote = { id: 1, voted: true, options: [{ id: 2, option_content: '提', voted: true, vote_count: 1 }] }
  // The header's glance flag makes the store refuse: no panel opens and no draft is left. The same
  // press on the second page, without that flag, leaves a draft with option 2, the one voted for.
  const refused = await openHeader({ vote }, { is_company_circle_glanced: 1 })
  fireEvent.click(refused.getByText('说说理由'))
  expect([refused.store.keyboardPanelVisible, refused.store.supplementDraft]).toEqual(['none', null])

  const { store, ...page } = await openHeader({ vote })
  fireEvent.click(page.getByText('说说理由'))
  expect(store.supplementDraft).toMatchObject({ option_ids: [2] })
})

test('what shows for a short time is gone once its countdown has ended', async () => {
  const { store, ...page } = await openHeader({ is_burn_after_read: 1, burn_after_read_info: { status: 2 } })
  // The header was set directly, so the limited state is brought up to date by hand.
  act(() => store.syncLimitedVisibleContentHidden(store.gossipData))
  await page.findByText('秒后隐藏')
  // Found before the clock moves, so that its absence afterwards proves a change.
  page.getByText('正文')
  passTime(61_000)
  await page.findByText('限时可见的内容已隐藏')
  expect(page.queryByText('正文')).toBeNull()
})
