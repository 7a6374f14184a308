/*
 * Opens the editor in four ways, sends the same sentence from it and checks what the success event
 * reports. Each row names the case and gives the call, the fields expected on the post and those
 * expected in the extra information. This covers the path from the opening parameters through the
 * editor and back to the listener.
 */
import { startHost } from '@test/startHost'
import { expect, test } from 'vitest'
import { readJson } from '@/core/host/Json'
import { openTopicPublish } from '@/page/content/publish/entrance/openTopicPublish'
import { publish } from '@/page/content/publish/entrance/publish'
import { publishGeneralGossip } from '@/page/content/publish/entrance/publishGeneralGossip'
import { publishSucceeded } from '@/page/content/publish/publishListeners'

const context = { react_id: '7' }

// Company 302 is expected as circle 3020, whether it is given as a number or as a string.
test.each([
  ['a company', () => publish('7', 302, { extra_infomation: { fr: 'circle' } }), { circles: 3020 }, { fr: 'circle' }],
  ['people of one trade', () => publishGeneralGossip(9001, '7', { title: '发圈子' }), { circles: 9001 }, {}],
  [
    'a topic',
    () => openTopicPublish({ context, dataStore: { $gossip_topics: [{ id: 5, name: '裸辞之后' }] } }),
    { global_topics: [{ name: '裸辞之后' }] },
    {},
  ],
  [
    'a topic of colleagues',
    () => openTopicPublish({ context, dataStore: { $gossip_topics: [{ name: '班车' }], webcid: '302' } }),
    { global_topics: [{ name: '班车' }], circles: 3020 },
    {},
  ],
])(
  'what is written for %s arrives there, and the page that has asked for it knows it',
  async (_where, open, post, extra) => {
    const { overlays } = startHost()
    const heard: unknown[] = []
    // One event adds two entries, the post and then its parsed extra information, which matches
    // the order expected below.
    const stop = publishSucceeded.hear(({ publish_return_data, extra_infomation }) =>
      heard.push(publish_return_data?.gossip, readJson(extra_infomation as string, {})),
    )
    open()
    await expect.poll(() => overlays.shown).toHaveLength(1)
    const [editor] = overlays.shown
    // The check narrows the overlay's type, since onSend belongs to an editor.
    if (editor?.kind === 'editor') editor.onSend('电梯里遇见了老板')
    await expect
      .poll(() => heard)
      .toMatchObject([
        { text: '电梯里遇见了老板', ...post },
        { react_id: '7', ...extra },
      ])
    stop()
  },
)
