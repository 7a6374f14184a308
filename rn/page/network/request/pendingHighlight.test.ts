/*
 * Checks the pure rules behind the list of requests: when the highlight look applies, which note
 * it shows, what stands beside the title, how name and activity share a row, and what the list is
 * asked for with. The functions get small literals and their results are compared directly, so no
 * host is started and the tests share no state.
 */
import { expect, test } from 'vitest'
import { getHighlightNameMaxWidth, shouldShowActiveStatus } from '@/page/network/request/nameRoom'
import { getPendingHighlightPresentation, shouldUsePendingHighlightCard } from '@/page/network/request/pendingHighlight'
import { getTopTip } from '@/page/network/request/pendingTexts'
import { buildPendingTaskRequestParams } from '@/page/network/request/taskRequests'

test('the highlight look needs a friend request by its number; the group may be text', () => {
  expect(shouldUsePendingHighlightCard('1', { type: 1 })).toBe(true)
  expect(shouldUsePendingHighlightCard(1, { type: '1' })).toBe(false)
  expect(shouldUsePendingHighlightCard(true, { type: 1 })).toBe(false)
})

// A note marked as default and a note beside a risk text both come out empty; the first row also
// shows the trimming.
test.each([
  [{ intent_msg: ' 想认识你 ' }, '想认识你'],
  [{ intent_msg: '你好', is_default_intent_msg: 1 }, ''],
  [{ intent_msg: '低息贷款', cards: { risk_text: '请谨慎添加' } }, ''],
])('of the note %j the highlight look shows "%s"', (task, note) => {
  expect(getPendingHighlightPresentation(task).intentMessage).toBe(note)
})

test.each([
  [{ redNum: 3, total: 150 }, '新请求'],
  [{ redNum: 0, total: 150 }, '全部99+个请求'],
  [{ redNum: null, total: 2 }, '全部2个请求'],
  [{ redNum: 0, total: 1 }, '管理我的请求'],
  [{ redNum: 0, total: 0, isUIV7: true }, '暂无待处理请求'],
])('beside the title, %j is "%s"', (pending, text) => {
  expect(getTopTip(pending)).toBe(text)
})

test('the activity gives way to the name', () => {
  // At 162 the marks leave 162 - 28 - 16 = 118, and the activity with its gap leaves 118 - 48 - 6
  // = 64, exactly the least name. At 161 it is 63.
  const room = { activeStatusWidth: 48, hasVipLevel: true, hasCertification: true }
  expect(shouldShowActiveStatus({ ...room, containerWidth: 162 })).toBe(true)
  expect(shouldShowActiveStatus({ ...room, containerWidth: 161 })).toBe(false)
  expect(getHighlightNameMaxWidth({ ...room, containerWidth: 162, showActiveStatus: true })).toBe(64)
})

test('the member lays over the page and its size, not over the kind of the list', () => {
  // Page 2 replaces the default 0, but the channel is set after authInfo is spread, so 'store'
  // loses to 'beta'.
  const authInfo = { u: '1001', channel: 'store', page: 2 }
  const pendingPushParams = { pending_push_scene: 'add_feed_tab_order', rec_taskid: '7' }
  expect(buildPendingTaskRequestParams({ authInfo, pendingPushParams })).toMatchObject({
    page: 2,
    count: 10,
    channel: 'beta',
    rec_taskid: '7',
  })
  const elsewhere = { ...pendingPushParams, pending_push_scene: 'home' }
  expect(buildPendingTaskRequestParams({ pendingPushParams: elsewhere })).not.toHaveProperty('rec_taskid')
})
