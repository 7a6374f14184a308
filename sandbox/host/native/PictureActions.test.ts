import { expect, test } from 'vitest'
import { createTestHost, nextTask } from './testHost'

const post = {
  type: 1,
  id: 51301,
  is_praised: 0,
  praise_count: 4147,
  spread_count: 3,
  comment_count: 9,
  praise_api_url: 'feed/v5/like?fid=51301&like=_LIKE_',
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

test('a like and a share beside the pictures reach the server and every page', async () => {
  const { host, events, asked, actions } = await showPictures({ result: 'ok' })
  await actions.like()
  expect(asked[0]).toMatch(/^\/open\/feed\/v5\/like\?fid=51301&like=1&/)
  const counts = { type: 1, id: 51301, is_praised: 1, praise_count: 4148, spread_count: 3, comment_count: 9 }
  expect(events).toEqual([{ name: 'img_preview_action_changed', data: counts }])

  actions.share()
  const panel = host.overlays.shown.at(-1)
  if (panel?.kind !== 'share') throw new Error('No share panel')
  panel.onShare?.()
  expect(events.at(-1)?.data).toEqual({ ...counts, spread_count: 4 })
})

test.each([
  ['服务器拒绝', { result: 'error', error_msg: '服务器拒绝' }, {}],
  ['你没有权限进行此操作哦', { result: 'ok' }, { praise_api_url: '', toast: '你没有权限进行此操作哦' }],
])('a like that fails changes nothing, and says: %s', async (text, reply, fields) => {
  const { host, events, actions } = await showPictures(reply, fields)
  await actions.like()
  expect([events, host.overlays.toast, actions.post.praise_count]).toEqual([[], { text }, 4147])
})
