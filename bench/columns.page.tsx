/*
 * Measures the anonymous posts of a circle with ten tabs, all of them visited and the first in
 * front again. One row likes a post and counts the action bars drawn; the other returns to a
 * visited tab and counts its rows. The posts come from `getList`, so their texts, ids and likes
 * are known beforehand.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { expect } from 'vitest'
import { GossipColumnPanel } from '@/page/content/anonymous/list/GossipColumnPanel'
import { sorts } from '@/page/content/anonymous/list/sorts'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { row } from './row'

const count = 200
const tabs = Array.from({ length: 10 }, (_, id) => ({ id, name: `第 ${id + 1} 栏`, type: 'gossip', sorts }))

/**
 * Tab 4 has the ids 5001 to 5200: steps of 1000 keep the 200 posts of one tab clear of the next.
 * Nothing remains, so no second page is asked for.
 */
async function getList(_page: number, tab: number) {
  const post = (place: number) => {
    const id = 1000 * (tab + 1) + place
    return { id, egid: `e${id}`, text: `第 ${tab + 1} 栏的第 ${place} 帖`, likes: 7 } as FeedItem
  }
  return { list: Array.from({ length: count }, (_, index) => post(index + 1)), remain: 0 }
}

const show = (tab: number) => fireEvent.click(screen.getByRole('tab', { name: tabs[tab]?.name }))

/** Each column of a circle has been looked at, the first one last. */
async function openColumns() {
  await openPage(<GossipColumnPanel tabs={tabs} getList={getList} refresh={async () => ({})} circleId={5} />, {
    answer: (path, reply) => (path.includes('/like') ? { result: 'ok' } : reply),
  })
  for (const { id } of tabs) {
    show(id)
    // Each tab must have its posts before the next is opened, or a later load would be counted as
    // drawing.
    await screen.findByText(`第 ${id + 1} 栏的第 1 帖`)
  }
  show(0)
}

// A plain list draws them all.
const bare = count

row(
  `anonymous posts drawn for a like, in ten tabs of ${count}`,
  async () => {
    await openColumns()
    const [like] = screen.getAllByLabelText(/^点赞/)
    const drawn = await countRenders(async () => {
      fireEvent.click(like as HTMLElement)
      // The posts start with 7 likes, so an 8 shows that the like has arrived.
      await expect.poll(() => like?.textContent).toContain('8')
    })
    // Only the bar may be drawn again, neither the row around it nor the card.
    expect([drawn.FeedRow, drawn.GossipCardView]).toEqual([undefined, undefined])
    return { app: drawn.GossipActionBar ?? 0, bare }
  },
  1,
)

row(
  'rows drawn by the return to one of these tabs',
  async () => {
    await openColumns()
    const drawn = await countRenders(() => show(4))
    return { app: drawn.FeedRow ?? 0, bare }
  },
  0,
)
