/*
 * Tests the medals from the small helpers up to whole pages. The first tests call functions and
 * the animation directly; the others open pages on a test host, tap through them and look at
 * texts, toasts and the log of requests. Several replace single answers through the answer option,
 * which gets the path and the regular reply.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { UserMedalTag } from '@/components/member/UserMedalTag'
import { DEVICE_HEIGHT } from '@/components/scale/design750'
import { MedalItemAnime } from '@/page/growth/medal/MedalItemAnime'
import { MEDAL_ITEM_WIDTH } from '@/page/growth/medal/medalSizes'
import { getMedalStatus, getOriginalIndex, getWearStatus, transformArray } from '@/page/growth/medal/medals'

/**
 * The requests for the wall in the host's log; their number tells how often it was loaded.
 */
const loads = ({ host }: Awaited<ReturnType<typeof openPage>>) =>
  host.log.entries.filter(({ title }) => title.includes('get_my_medals'))

test('states are counted in two ways, and rows are filled up', () => {
  // getWearStatus maps 3 to 1 and 4 to 2, and the other inputs here, a missing one included, to 3.
  // getMedalStatus maps 1 to 3 and 2 to 4, and the rest to 2.
  expect([3, 4, 5, undefined].map(getWearStatus)).toEqual([1, 2, 3, 3])
  expect([1, 2, 0, undefined].map(getMedalStatus)).toEqual([3, 4, 2, 2])
  const rows = transformArray([0, 1, 2, 3, 4, 5, 6])
  expect(rows).toEqual([
    [0, 1, 2],
    [3, 4, 5],
    [6, 'empty', 'empty'],
  ])
  // Row 1 and column 2 lead back to 1 * 3 + 2 = 5. The input counts up from 0, so each value is
  // its own index.
  expect(rows[1]?.[2]).toBe(getOriginalIndex(1, 2))
})

test('a medal lights up once, when it is wholly in sight', () => {
  const anime = new MedalItemAnime()
  let top = BAR_HEIGHT
  // Answers at once, so canShowAnime can be read straight after the call.
  anime.view = { measureInWindow: answer => answer(0, top, MEDAL_ITEM_WIDTH, MEDAL_ITEM_WIDTH) }
  const isPending = (at: number) => {
    top = at
    anime.startAnimeIfValid()
    return anime.canShowAnime
  }
  // Both bounds are strict: a medal that touches the title bar, or whose lower edge is exactly the
  // screen height, still waits. One point below the bar it lights up, and the flag stays false
  // from then on.
  expect(isPending(BAR_HEIGHT)).toBe(true)
  expect(isPending(DEVICE_HEIGHT - MEDAL_ITEM_WIDTH)).toBe(true)
  expect(isPending(BAR_HEIGHT + 1)).toBe(false)
  expect(isPending(BAR_HEIGHT + 1)).toBe(false)
})

test('a medal that is claimed and put on shows on the wall beneath, which is loaded once for each change', async () => {
  const wall = await openPage('MedalWallPage')
  await wall.findByText('正在佩戴「十年同行」')
  fireEvent.click(wall.getByText('妙笔生花'))
  const medal = await wall.openTop()
  // Compared as one string, so the order of the parameters counts as well as their values.
  expect(new URLSearchParams(wall.host.pages.front?.req.query as Record<string, string>).toString()).toContain(
    'animated=0&animation_disabled=1&hide_medal_group_entrance=1&transparent=1&pannable_top_margin=0&radius=-1&medal_id=3&fr=medalgroup',
  )
  fireEvent.click(await medal.findByText('领取徽章'))
  const putOn = await medal.findByText('佩戴徽章')
  passTime(500)
  fireEvent.click(putOn)
  // A second tap while the first is under way must not send another change; the count of loads
  // below would show it.
  fireEvent.click(putOn)
  fireEvent.click(await medal.findByText('取下徽章'))
  await wall.findByText('正在佩戴「妙笔生花」')
  // The first load, one after the claim and one after putting the medal on.
  expect(loads(wall)).toHaveLength(3)
  // The page was opened with hide_medal_group_entrance=1, so it offers no way to the wall it came
  // from.
  expect(medal.queryByText('徽章墙')).toBeNull()
})

const tenYears = { medal_id: 1, medal_name: '十年同行' }

/**
 * The same medal beside two owners. The first tag can be unmounted with a tap, the way a list
 * drops what is scrolled away.
 */
function Names() {
  const [isScrolledAway, scroll] = useState(false)
  return (
    <>
      {isScrolledAway ? null : <UserMedalTag owner={1001} data={tenYears} />}
      <UserMedalTag owner={1002} data={tenYears} />
      <Text onPress={() => scroll(!isScrolledAway)}>滚动</Text>
    </>
  )
}

test('beside the own name the medal follows on every open page; that of others stays', async () => {
  const names = await openPage(<Names />)
  expect(names.getAllByLabelText('十年同行')).toHaveLength(2)
  names.host.open('MedalDetail?medal_id=1')
  const worn = await names.openTop()
  fireEvent.click(await worn.findByText('取下徽章'))
  await waitFor(() => expect(names.getAllByLabelText('十年同行')).toHaveLength(1))

  // Unmounts the own tag, which then hears no broadcast. When it comes back it must show the new
  // medal although its data still names the old one, which works only if the change was noted
  // elsewhere, as noteMedal does.
  fireEvent.click(names.getByText('滚动'))
  names.host.open('MedalDetail?medal_id=6')
  const other = await names.openTop()
  fireEvent.click(await other.findByText('佩戴徽章'))
  await other.findByText('取下徽章')
  fireEvent.click(names.getByText('滚动'))
  expect(names.getByLabelText('热心引荐')).toBeTruthy()
})

test('a wall that stands survives a failed load; what other tags say is not about it', async () => {
  // Turned on only after the first load, so that the reload alone fails.
  let isOffline = false
  const wall = await openPage('MedalWallPage', {
    answer: (path, reply) => (isOffline && path.includes('get_my_medals') ? { result: 'error' } : reply),
  })
  await wall.findByText('十年同行')
  isOffline = true
  const tell = (tag: string) =>
    wall.host.raise('action.to.webview', {
      action: 'broadcast_to_gossip',
      data: JSON.stringify({ tag, medal: { medal_id: 1, status: 4 } }),
    })
  tell('ANOTHER_CHANGE')
  tell('MEDAL_STATUS_CHANGE')
  // Two messages but only one more load: the tag ANOTHER_CHANGE is passed over.
  await waitFor(() => expect(loads(wall)).toHaveLength(2))
  expect(wall.getByText('十年同行')).toBeTruthy()
  expect(wall.host.overlays.toast).toBeUndefined()
})

// Only the answer to give_medal is replaced. What the page learns about the medal afterwards
// decides, so it ends with the next action and a toast of success.
test('a claim whose answer was lost is no failure', async () => {
  const medal = await openPage('MedalDetail?medal_id=3', {
    answer: (path, reply) => (path.includes('give_medal') ? { result: 'error' } : reply),
  })
  fireEvent.click(await medal.findByText('领取徽章'))
  await medal.findByText('佩戴徽章')
  expect(medal.host.overlays.toast?.text).toBe('领取成功')
})

test('a refused medal stays as it was, and says why', async () => {
  const medal = await openPage('MedalDetail?medal_id=3', {
    answer: (path, reply) => {
      // Keeps the medal at status 1 however often it is asked for. Unlike in the test before, the
      // error of the claim is then borne out and its message is shown.
      if (path.includes('get_medal_info')) return { ...Object(reply), medal: { medal_id: 3, status: 1 } }
      return path.includes('give_medal') ? { result: 'error', error_msg: '活动已结束' } : reply
    },
  })
  fireEvent.click(await medal.findByText('领取徽章'))
  await waitFor(() => expect(medal.host.overlays.toast?.text).toBe('活动已结束'))
  expect(medal.getByText('待领取')).toBeTruthy()
})

test('after an expired login the wall says so, and can be left', async () => {
  const wall = await openPage('MedalWallPage', {
    answer: (path, reply) => (path.includes('get_my_medals') ? { result: 'error', error_code: 20002 } : reply),
  })
  await wall.findByText('点击重试')
  // The error page must keep its title bar, or there would be no way back.
  expect(wall.getByLabelText('返回')).toBeTruthy()
})

// Both pages have to cope with damaged replies, each opened anew with the answers that the helper
// hands in.
testDamagedReplies(answer => openPage('MedalWallPage', { answer }))
testDamagedReplies(answer => openPage('MedalDetail?medal_id=1', { answer }))
