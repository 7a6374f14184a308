/*
 * Tests which targets the share panel offers for different posts, and that copying the link closes
 * it. A small page mounts the panel only while store.sharePanel is set, so closing shows as its
 * text going away. openPanel sets the post, opens the panel and also returns the function that
 * opens it once more.
 */
import { openPage } from '@test/openPage'
import { act, fireEvent } from '@testing-library/react'
import { observer } from 'mobx-react-lite'
import { expect, test } from 'vitest'
import { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import GossipSharePanel from '@/page/content/anonymous/detail/GossipSharePanel'
import type { Gossip } from '@/page/record/gossip/Gossip'

const Page = observer(({ store }: { store: GossipDetailStore }) =>
  store.sharePanel ? <GossipSharePanel detailStore={store} /> : null,
)

async function openPanel(gossip: Gossip) {
  const store = new GossipDetailStore()
  store.headerData = { gossip: { id: 51301, egid: 'e51301', ...gossip } }
  const page = await openPage(<Page store={store} />)
  const open = () => act(() => store.changeSharePanelStatus(true, { from: 'detail_main' }))
  open()
  // Waits until the panel is drawn, so the tests can look for its texts at once.
  await page.findByText('复制链接')
  return { ...page, open }
}

test.each<[string, Gossip, string[], string[]]>([
  ['a post', {}, ['QQ好友', '生成分享图', '栖栖动态', '栖栖好友'], ['同事圈', '实习圈']],
  ['one of a company', { gossip_category: 1, can_share_to_circles: 1 }, ['栖栖动态', '同事圈'], ['栖栖好友']],
  ['one for a short time', { is_burn_after_read: 1 }, ['微信好友'], ['朋友圈', '生成分享图', '栖栖动态']],
])('%s can go where it may', async (_, gossip, offered, missing) => {
  const page = await openPanel(gossip)
  // getByText throws when the text is not there, so it needs no expect. The absent ones need
  // queryByText, which gives null.
  for (const text of offered) page.getByText(text)
  for (const text of missing) expect(page.queryByText(text)).toBeNull()
})

test('a copied link closes the panel, which opens again', async () => {
  const page = await openPanel({})
  fireEvent.click(page.getByText('复制链接'))
  await expect.poll(() => page.host.log.entries.some(({ title }) => title === 'copy_text')).toBe(true)
  // Polled, because the panel may close some time after the copying is logged.
  await expect.poll(() => page.queryByText('复制链接')).toBeNull()
  page.open()
  await page.findByText('复制链接')
})
