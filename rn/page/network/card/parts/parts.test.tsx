/*
 * Checks the texts the card parts work out, mostly without rendering: identity line, last visit
 * and shared relations are plain functions compared with expected words. The last test starts a
 * host, because opening a tag shows its effect in the pages that come to the front.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { AppConfig } from '@/core/config/AppConfig'
import { getLine2 } from '@/page/network/card/contactLines'
import { identityText } from '@/page/network/card/parts/identityText'
import { loginTimeText } from '@/page/network/card/parts/LoginTimeLabel'
import { openNetworkCardTagLink } from '@/page/network/card/parts/openNetworkCardTagLink'
import type { ContactCardData } from '@/page/record/person/ContactCardData'

// Role 5 is not in the table, so the career stands alone. In the last row the role is known but
// there is no career, which empties the whole line.
test.each<[ContactCardData, string]>([
  [{ company: '甲', common_company: '乙', position: '编辑' }, '乙·编辑'],
  [{ position: '编辑', identity_type: 2 }, '前编辑'],
  [{ company: '甲', ai_tag_identity: 3 }, '甲 ·招聘方'],
  [{ company: '甲', ai_tag_identity: 5 }, '甲'],
  [{ company: '<dref t=14 v=x>甲</dref>' }, '甲'],
  [{ ai_tag_identity: 3 }, ''],
])('the identity line of %o', (card, words) => {
  // Strips the markup, so the words are compared and not the colours or judge values.
  expect(identityText(card).replace(/<[^>]*>/g, '')).toBe(words)
})

// 90 seconds become 2 minutes. 604,801 is one second more than seven days, and the null shows that
// the fallback text is not used.
test.each<[ContactCardData, string | null | undefined]>([
  [{ login_time: 0, login_time_text: '刚刚' }, '刚刚'],
  [{ login_time: 90, login_time_type: '1', name_after_active_time: '本周来过' }, '2分钟内活跃'],
  [{ login_time: 604_801, login_time_type: '1', name_after_active_time: '本周来过' }, null],
  [{ login_time: 90, name_after_active_time: '本周来过' }, '本周来过'],
  [{}, undefined],
])('when the person of %o was here', (card, words) => {
  expect(loginTimeText(card)).toBe(words)
})

test('what joins two people is one line, in the order of its parts', () => {
  // The doubled comma leaves an empty piece, which must not show up in the joined line.
  const card = { relations: '同事，，校友', cmf: 2, profession: '互联网', major: '产品' }
  expect(getLine2(card, true, true)).toBe('同事，校友，2个共同好友，互联网·产品')
  expect(getLine2({ ...card, cmf: 0 }, true)).toBe('同事，校友')
})

/**
 * The '&' and '=' must come through the address unharmed, or the query would fall apart into other
 * fields.
 */
const tag = { tag_type: 'ai_tag', tag_text: '增长&获客', query_param: 'a=1' }

test.each([
  ['vornkelto://rct?component=NetworkTagDetail', { target: 'NetworkTagDetail', req: { query: tag } }],
  [`${AppConfig.node}tags/1`, { target: `${AppConfig.node}tags/1` }],
])('a tag leads to %s', async (url, page) => {
  const { pages } = startHost()
  openNetworkCardTagLink({ ...tag, url }, 'page-1')
  await expect.poll(() => pages.front).toMatchObject(page)
})
