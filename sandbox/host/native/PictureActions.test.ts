/*
 * Presses the like and share buttons below previewed pictures on a test host whose network gives
 * one fixed reply. The helper opens the preview through the native method that a page would call
 * and hands back the buttons it finds there, so each test starts from the app's own entrance and
 * then looks at events, toasts and opened pages.
 */
import { expect, test } from 'vitest'
import { createTestHost, nextTask } from './testHost'

/**
 * The like starts at 0, so a tap sends 1 in place of _LIKE_ and the count goes from 4147 to 4148.
 * Type 1 makes a share hand over data as feed.
 */
const post = {
  type: 1,
  id: 51301,
  is_praised: 0,
  praise_count: 4147,
  spread_count: 3,
  comment_count: 9,
  praise_api_url: 'feed/v5/like?fid=51301&like=_LIKE_',
  data: { id: 51301 },
  spread_schema: 'vornkelto://rct?component=ContentSharePanelPage',
}

async function showPictures(reply: object, fields: object = {}) {
  const asked: string[] = []
  const test = createTestHost({}, path => {
    asked.push(path)
    return Response.json(reply)
  })
  const preview = { imagesData: [{ url: '/a' }], selected: 0, action_data: { ...post, ...fields } }
  test.KeltoNativeFeed.previewImages2?.('1', JSON.stringify(preview))
  await nextTask()
  const viewer = test.host.overlays.shown[0]
  if (viewer?.kind !== 'images' || !viewer.actions) throw new Error('No buttons below the pictures')
  return { ...test, asked, actions: viewer.actions }
}

test('a like beside the pictures reaches the server and every page, a share the page below', async () => {
  const { host, events, asked, actions } = await showPictures({ result: 'ok' })
  await actions.like()
  expect(asked[0]).toMatch(/^\/open\/feed\/v5\/like\?fid=51301&like=1&/)
  const counts = { type: 1, id: 51301, is_praised: 1, praise_count: 4148, spread_count: 3, comment_count: 9 }
  expect(events).toEqual([{ name: 'img_preview_action_changed', data: counts }])

  // Read before sharing, because the share panel then becomes the front page itself.
  const page_id = host.pages.front?.react_id
  actions.share()
  expect(host.pages.front?.req).toMatchObject({
    component: 'ContentSharePanelPage',
    data: { page_id, feed: post.data },
  })
})

// The first row fails by the server's reply; the second has no address and stops before the
// network, so its ok reply is not used.
test.each([
  ['服务器拒绝', { result: 'error', error_msg: '服务器拒绝' }, {}],
  ['你没有权限进行此操作哦', { result: 'ok' }, { praise_api_url: '', toast: '你没有权限进行此操作哦' }],
])('a like that fails changes nothing, and says: %s', async (text, reply, fields) => {
  const { host, events, actions } = await showPictures(reply, fields)
  await actions.like()
  expect([events, host.overlays.toast, actions.post.praise_count]).toEqual([[], { text }, 4147])
})
