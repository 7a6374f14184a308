/*
 * Tests the attention lists from both ends: whole pages opened against a host, and single hooks
 * run alone. The page tests click through the sheet and poll for the outcome, as savings and
 * broadcasts arrive later. The hook tests read the host's log or the paths it was asked for.
 */
import { inPage } from '@test/inPage'
import { openPage } from '@test/openPage'
import { startHost } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { SPAttentionContextProvider } from '@/page/network/attention/SPAttentionContext'
import { useAction } from '@/page/network/attention/useAction'
import { useCardShows } from '@/page/network/attention/useCardShows'
import { useFetchShowSPAttentionTip as usePageTip } from '@/page/network/attention/useFetchShowSPAttentionTip'
import { useFetchShowSPAttentionTip as useEntranceTip } from '@/page/network/data/networkData'
import { contactUncollected } from '@/page/network/friendBroadcasts'

testDamagedReplies('special_attention/list', answer => openPage('SpecialAttentionPage', { answer }))
testDamagedReplies('collect/contact/list', answer => openPage('CollectedConnectionsPage', { answer }))

// Both pages stay open at once, so this also shows that a saving on the upper one reaches the one
// beneath.
test('a third person is watched on both pages, a fourth one only with a membership', async () => {
  const page = await openPage('SpecialAttentionPage')
  await page.findAllByText('特别关注：发布新帖子')
  page.host.open('CollectedConnectionsPage')
  const collected = await page.openTop()
  // `place` counts only rows that still offer '设为特别关注', so it shifts after each success:
  // `watch(2)` takes the third such row, and the later `watch(1)` the second of those left.
  // Confirming without a tick of one's own saves the default, 'op_new_feed'.
  const watch = async (place: number) => {
    fireEvent.click((await collected.findAllByText('设为特别关注'))[place] as HTMLElement)
    fireEvent.click(await collected.findByText('确定'))
  }
  await watch(2)
  await collected.findByText('特别关注：发布新帖子')
  // The lower page had no row for this person, so it must load again before the words stand there
  // three times.
  await expect.poll(() => page.getAllByText('特别关注：发布新帖子')).toHaveLength(3)
  // The first sheet has to be gone before the next `watch` looks for a '确定' to click.
  await expect.poll(() => collected.queryByText('确定')).toBeNull()

  // Now the saving is refused: one dialog appears, its title and message split from a single text
  // at the line break.
  await watch(1)
  await expect.poll(() => page.host.overlays.shown).toHaveLength(1)
  const [dialog] = page.host.overlays.shown
  if (dialog?.kind !== 'dialog') throw new Error('No dialog')
  expect([dialog.title, dialog.message]).toEqual(['特别关注人数已超上限', '升级会员，提高可关注人数'])
  // The second button is the one that leads to the membership.
  dialog.buttons[1]?.onPress?.()
  await expect.poll(() => page.host.pages.front?.target).toMatch(/uh_memlist\?fr=profile_special_attention$/)
  // Still one: the refused person's row has not been marked as watched.
  expect(collected.getAllByText('特别关注：发布新帖子')).toHaveLength(1)
})

test('what only members are told leads others to a membership; who is let go can be watched again', async () => {
  const page = await openPage('SpecialAttentionPage')
  const [first] = await page.findAllByText('特别关注：发布新帖子')
  fireEvent.click(first as HTMLElement)
  fireEvent.click(await page.findByText('上线提醒'))
  await expect.poll(() => page.host.pages.front?.target).toMatch(/uh_memlist/)
  // The sheet is still open beneath the membership page, because a paid option that is turned away
  // changes nothing in it.
  page.host.pages.close()
  fireEvent.click(page.getByText('取消特别关注'))
  // One row fewer bears the words. The page does not take the person away, so the row can offer
  // watching anew.
  await expect.poll(() => page.getAllByText('特别关注：发布新帖子')).toHaveLength(1)
})

test('who is taken out of the collection leaves the list', async () => {
  const page = await openPage('CollectedConnectionsPage')
  await page.findByText('谷雨')
  contactUncollected.send({ target: '1120' })
  await expect.poll(() => page.queryByText('谷雨')).toBeNull()
  // `getByText` throws when nothing matches, so this line proves that the others stay in the list.
  page.getByText('骆西')
})

test('a collected person who comes back into view is not recorded again', () => {
  const { log } = startHost()
  const Page = inPage()
  // The provider is needed because the hook takes `_ping` from the context; without it nothing
  // would be recorded.
  const { result } = renderHook(useCardShows, {
    wrapper: ({ children }) => (
      <Page>
        <SPAttentionContextProvider>{children}</SPAttentionContextProvider>
      </Page>
    ),
  })
  // Stands in for the list's report of visible rows. Here the position equals the `uid`, and only
  // person 1 carries tags.
  const see = (...ids: number[]) =>
    result.current({
      viewableItems: ids.map(uid => ({
        key: String(uid),
        index: uid,
        item: { uid, card: {}, tags: uid === 1 ? [{ text: '同事' }, { text: '校友' }] : undefined },
      })),
    })
  see(1, 2)
  see(2, 3)
  see(1)
  const shown = log.entries.map(({ detail }) => detail as { u2?: number; tags?: string; scene?: string })
  // Persons 1 and 2 are each seen twice yet stand here once, in the order of first sight. Tags are
  // joined by commas, and missing ones stay undefined.
  expect(shown.filter(({ scene }) => scene === 'sp_attention').map(({ u2, tags }) => [u2, tags])).toEqual([
    [1, '同事,校友'],
    [2, undefined],
    [3, undefined],
  ])
})

// Each case gives the person, `mem_st` and the addresses expected to open. Without a membership
// the membership page opens even for nobody; with one, a missing `uid` opens nothing.
test.each([
  [{ uid: 5 }, 1, [/uh_chat\?u2=5&from=sp_attention&fr=sp_attention$/]],
  [{ uid: 5 }, 0, [/uh_memlist\?fr=sp_attention_fast_contact$/]],
  [{}, 0, [/uh_memlist\?fr=sp_attention_fast_contact$/]],
  [{}, 1, []],
])('a fast contact with %j, membership %i', (person, mem_st, targets) => {
  const { log } = startHost()
  // Can be called outside a component, as `useAction` uses no hooks itself.
  useAction({}, {}, { _SCENE: 'sp_attention' }).handleFastChat(person, { mem_st })
  const opened = log.entries.filter(({ title }) => title === 'open_web').map(({ detail }) => (detail as string[])[0])
  expect(opened).toEqual(targets.map(target => expect.stringMatching(target)))
})

// After the reply come the two expected answers, first the page's and then the entrance's. A flag
// of 1 hides its own tip alone, a reply without `res` shows both, and a failed one shows neither.
test.each([
  [{ result: 'ok', res: {} }, true, true],
  [{ result: 'ok' }, true, true],
  [{ result: 'ok', res: { sp_attention_page_tip: 1 } }, false, true],
  [{ result: 'ok', res: { sp_attention_entrance_tip: 1 } }, true, false],
  [{ result: 'error' }, false, false],
])('the page and its entrance have a tip each, until it was seen: %j', async (flags, ...shows) => {
  const asked: unknown[] = []
  startHost({
    answer(path) {
      // Keeps the flag's name from each request, so the last check can tell that either hook asked
      // once and for its own.
      asked.push(/flags=(\w+)/.exec(path)?.[1])
      return flags
    },
  })
  const { result } = renderHook(() => [usePageTip().data, useEntranceTip().data], { wrapper: inPage() })
  await expect.poll(() => result.current).toEqual(shows)
  expect(asked).toEqual(['sp_attention_page_tip', 'sp_attention_entrance_tip'])
})
