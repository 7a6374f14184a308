/*
 * Checks what reaches the host's editor when a post is begun from a circle. Both tests fill a
 * store, call one of the two publish functions and read the options back from a mocked native
 * `showPublish`. The expectations settle which source wins when the circle and the caller name the
 * same field.
 */
import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { readJson } from '@/core/host/Json'
import type { PageContextValue } from '@/core/page/PageContext'
import { GeneralCircleStore } from '@/page/content/circle/general/GeneralCircleStore'
import { publishFromPage, publishFromTab } from '@/page/content/circle/general/publishToGeneralCircle'

function openCircle(fields: Partial<GeneralCircleStore> = {}) {
  startHost()
  const showPublish = vi.fn()
  NativeModules.KeltoNative.showPublish = showPublish
  const store = Object.assign(new GeneralCircleStore(), {
    circleTop: { publish_title: '发到产品经理圈', pub_users_source: 3 },
    circlePublishHint: '放心说',
    publishCheckboxInfo: { show_vote: false, circle_type: 9 },
    gossipSourceTopics: [{ id: 5, name: '沟通' }],
    ...fields,
  })
  return {
    store,
    // The options cross to the host as JSON text in the second argument, so they are parsed before
    // they are compared.
    sent: () => showPublish.mock.calls.map(([, options]) => readJson<Record<string, unknown>>(options, {})),
  }
}

const page = { react_id: '7' } as PageContextValue
const topics = '[{"id":5,"name":"沟通"}]'

test('the circle has its say in the editor of its page, but not about its own kind; an empty text is none', async () => {
  const { store, sent } = openCircle({ cmtyIdentity: { id: 1 } })
  // The empty `text_holder` and `fr` fall through to '放心说' and 'circle', while the caller's title
  // '别的' loses to the circle's.
  await publishFromPage(page, { store, general_circle_id: 9001, fr: '' }, 'help', { title: '别的', text_holder: '' })
  const [options = {}] = sent()
  // The store says `circle_type` 9, but the page writes 1 after it. Nothing later overrides
  // `show_vote`, so the store's false stands.
  expect(options).toMatchObject({
    ...{ title: '发到产品经理圈', text_holder: '放心说', gossip_topics: '[]', gossip_source_topics: topics },
    ...{ show_vote: false, circle_type: 1, save_identity: 1, cmty_identity: '{"id":1}', webcid: 9001 },
  })
  // This field is JSON text inside the options and needs a second parse.
  expect(readJson(options.extra_infomation as string, {})).toMatchObject({
    fr: 'circle',
    tab_id: 'help',
    react_id: '7',
  })
})

test('in the tab of the host its settings come last', () => {
  // An identity of 0 is still an identity and goes out as the text '0'.
  const { store, sent } = openCircle({ cmtyIdentity: 0 })
  publishFromTab('7', { store, general_circle_id: 9001 }, { gossip_source_topics: '[]' })
  expect(sent()).toMatchObject([
    {
      ...{ title: '发到产品经理圈', text_holder: '放心说', gossip_source_topics: '[]', cmty_identity: '0' },
      ...{ circle_type: 9, circle_id: 9001 },
    },
  ])
})
