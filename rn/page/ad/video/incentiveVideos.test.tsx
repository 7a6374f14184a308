/*
 * Plays both rewarded video screens on a simulated host while the test moves the player by hand.
 * openVideo gathers what leaves the page: pings in told, requests for the reward in rewards, and
 * both broadcasts in heard. A test calls ready before it moves or ends the video, because the
 * player comes only with the ad. What depends on a reply or a broadcast is polled for, while what
 * an event changes at once on the screen is checked directly. At the end, damaged replies go
 * through openPlaying, which does not insist on a player.
 */
import { countRenders } from '@test/countRenders'
import { openPage } from '@test/openPage'
import type { TestSwitches } from '@test/startHost'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { act, fireEvent } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import type { IncentiveAd } from '@/page/ad/video/IncentiveAd'
import { closeIncentiveVideo, incentiveVideoEnd } from '@/page/ad/video/videoBroadcasts'

interface Options extends TestSwitches {
  /** Changes the ad that the network sends. */
  change?: (ad: IncentiveAd & { video: object }) => void
}

/**
 * Changes the ads in place and hands back the same reply; one without an ad_list passes through
 * untouched.
 */
function withAd(reply: unknown, change: Options['change']) {
  const { ad_list } = reply as { ad_list?: never[] }
  if (change) ad_list?.forEach(change)
  return reply
}

/** Opens a screen whose player the test moves, and follows what the page tells and asks. */
async function openVideo(target: string, { change, ...switches }: Options = {}) {
  const rewards: string[] = []
  const heard: unknown[] = []
  // The switches are spread last, so a test with an answer of its own replaces this one: rewards
  // then stays empty, and change has to be applied by that test.
  const page = await openPage(target, {
    answer(path, reply) {
      // Keeps the address from z= up to &rn or the end, and slice drops the ? or & before it:
      // "?a=1&z=77&reward_type=1&rn=2" is noted as "z=77&reward_type=1". An address without z is
      // noted as an empty string, so the request is still counted.
      if (path.includes('/ad/reward?')) rewards.push(`${/[?&]z=.*?(?=&rn|$)/.exec(path)?.[0].slice(1) ?? ''}`)
      return withAd(reply, change)
    },
    ...switches,
  })
  // Both broadcasts share one list, so their order can be checked too: the granted reward, then
  // the leaving.
  incentiveVideoEnd.hear(data => heard.push(data))
  closeIncentiveVideo.hear(data => heard.push(data))

  const { container, host } = page
  // Looked up anew at each call. The cast hides the null that comes back until the ad has arrived.
  const player = () => container.querySelector('video') as HTMLVideoElement
  const titles = () => host.log.entries.map(({ title }) => title)
  return {
    ...page,
    rewards,
    heard,
    player,
    /** What the ad's server was told, in order. */
    told: () =>
      titles()
        .filter(title => title.startsWith('GET /ads/track/'))
        .map(title => title.slice('GET /ads/track/'.length)),
    titles,
    async ready() {
      await expect.poll(player).toBeTruthy()
      fireEvent.loadedMetadata(player())
    },
    // The position becomes a plain property of this element. It is configurable so that the next
    // move can define it again, and writable so that a jump made by the page itself can be read
    // back, as after 跳过.
    moveTo(time: number) {
      Object.defineProperty(player(), 'currentTime', { value: time, configurable: true, writable: true })
      fireEvent.timeUpdate(player())
    },
    end: () => fireEvent.ended(player()),
    press: (text: string) => fireEvent.click(page.getByText(text, { exact: true })),
  }
}

test('watch, earn, skip, leave: the opener hears of the reward and of the end', async () => {
  const page = await openVideo('AdIncentiveVideo?id=skip')
  const { told, heard, moveTo, press, queryByText } = page
  await page.ready()
  expect(page.player().muted).toBe(false)
  moveTo(3)
  expect(queryByText(/^(跳过|关闭)$/)).toBeNull()
  moveTo(3.2)
  expect(page.rewards).toEqual([])
  moveTo(6)
  await expect.poll(() => heard).toEqual([{ text: '获得 10 积分' }])

  press('跳过')
  expect(page.player().currentTime).toBe(9)
  page.end()
  press('关闭')
  await expect.poll(() => heard).toEqual([{ text: '获得 10 积分' }, { text: '获得 10 积分' }])
  // video_three_quarters is absent because the jump to 9 is followed by the end, with no report of
  // the time in between.
  await expect.poll(told).toEqual(['show', 'video_loaded', 'video_quarter', 'video_half', 'skip', 'video_end', 'close'])
  // One request, whose address carries no z: that is added by MemberVideoStore alone.
  expect(page.rewards).toEqual([''])
  // Serves both as the filter and as the expected order: the page closes, the opener hears of it,
  // then the ad's server is told.
  const leaving = ['close_self', 'CloseIncentiveVideo', 'GET /ads/track/close']
  expect(page.titles().filter(title => leaving.includes(title))).toEqual(leaving)
})

test('each quarter is told once, one with each report; reports draw nothing', async () => {
  const page = await openVideo('AdIncentiveVideo?id=whole')
  await page.ready()
  const quarters = () => page.told().filter(name => /quarter|half/.test(name))
  page.moveTo(0.1)
  expect(await countRenders(() => page.moveTo(5.9))).toEqual({})
  await expect.poll(quarters).toEqual(['video_quarter'])
  page.moveTo(7.4)
  // VideoPings counts how many quarters it has told, so going back to 2 repeats none. As one
  // report tells one quarter at most, the two that are left need two reports.
  page.moveTo(7.5)
  page.moveTo(2)
  page.moveTo(8)
  await expect.poll(quarters).toEqual(['video_quarter', 'video_half', 'video_three_quarters'])
  expect(page.queryByText(/^(跳过|关闭)$/)).toBeNull()
  page.end()
  expect(page.queryByText('关闭')).toBeTruthy()
})

test.each<[string, string, TestSwitches]>([
  ['no ad', 'id=none', {}],
  ['no network', 'id=skip', { mood: 'offline' }],
  ['a page in the place of a reply', 'id=skip', { mood: 'page' }],
  ['a host without a player', 'id=skip', { without: ['KTVideoView'] }],
  ['a broken video', 'id=broken', {}],
])('%s: both screens can be left at once', async (reason, query, switches) => {
  for (const screen of ['AdIncentiveVideo', 'MemberIncentiveVideo']) {
    const page = await openVideo(`${screen}?${query}`, switches)
    // The failure is fired at the player by hand, so this case has to wait for one first.
    if (reason === 'a broken video') {
      await page.ready()
      fireEvent.error(page.player())
    }
    // Members have the button from the beginning: it asks as long as a reward may come.
    await expect.poll(() => page.queryByText('关闭') && !page.queryByLabelText('加载中')).toBe(true)
    // Members are not asked here either: handleHeadRight closes the page at once when isBroken is
    // set.
    page.press('关闭')
    await expect.poll(() => page.heard).toEqual([{ text: '' }])
    // The failure text is for a reward that was asked for and missed, and here none was asked for.
    expect(page.host.overlays.toast).toBeUndefined()
  }
})

test('a video that does not move lets the member go, until it moves', async () => {
  const page = await openVideo('AdIncentiveVideo?id=whole')
  await page.ready()
  page.moveTo(1)
  // No report follows the one at 1, and the button turns up while this polls. The next report
  // takes it away at once, so the check after it needs no polling.
  await expect.poll(() => page.queryByText('关闭')).toBeTruthy()
  page.moveTo(1.2)
  expect(page.queryByText('关闭')).toBeNull()
})

test('another page in front stops the video; the ad opens once in haste, and is clicked once for good', async () => {
  const page = await openVideo('AdIncentiveVideo?id=skip')
  await page.ready()
  // Spied on only after ready, so that the start of the video is not counted.
  const play = vi.spyOn(page.player(), 'play')
  const pause = vi.spyOn(page.player(), 'pause')
  const tap = () => fireEvent.click(page.getByLabelText('查看广告'))
  tap()
  tap()
  await expect.poll(() => page.host.pages.front?.target).toBe('https://ads.example.com/tea')
  // The video's page and the ad's: the second tap opened nothing more.
  expect(page.host.pages.pages).toHaveLength(2)
  await expect.poll(() => pause.mock.calls.length).toBe(1)
  expect(play).not.toHaveBeenCalled()

  act(() => page.host.pages.close())
  await expect.poll(() => play.mock.calls.length).toBe(1)
  // clickPage falls with the first click and is not raised again when the member returns.
  expect(page.told().filter(name => name === 'click')).toEqual(['click'])
})

test('who leaves early is asked first, and earns by staying', async () => {
  const page = await openVideo('MemberIncentiveVideo?id=guide_early&z=5')
  await page.ready()
  page.moveTo(1)
  const pause = vi.spyOn(page.player(), 'pause')
  page.press('关闭')
  expect(pause).toHaveBeenCalledOnce()
  page.press('继续观看')
  expect(page.queryByText(/奖励再加一份/)).toBeNull()
  page.moveTo(2)
  // getByText throws when nothing matches, so this line is itself the check that the guide card
  // came.
  page.getByText(/奖励再加一份/)
  page.moveTo(6)
  await expect.poll(() => page.heard).toEqual([{ text: '获得 10 积分', status: 1 }])
  // The page was opened with z=5, which goes into the request for the ad; rewardAddress uses
  // memberSlot, hence 77.
  expect(page.rewards).toEqual(['z=77&reward_type=1'])
  // No question this time: the reward is in and the time is past skip_min_time, so isDone lets the
  // member go. That is why skip is told once, for the press at 1.
  page.press('关闭')
  await expect.poll(() => page.heard).toHaveLength(2)
  await expect.poll(page.told).toEqual(['show', 'video_loaded', 'skip', 'video_quarter', 'close'])
})

test.each([
  ['查看广告', true],
  ['半日茶馆点单', false],
])('back from the page behind "%s", the guide card is still there: %s', async (target, stays) => {
  const page = await openVideo('MemberIncentiveVideo?id=guide_early')
  await page.ready()
  page.moveTo(2)
  const guide = () => page.queryByText(/奖励再加一份/)
  expect(guide()).toBeTruthy()
  // The first target is found by its label, the second by its text.
  fireEvent.click(page.queryByLabelText(target) ?? page.getByText(target))
  await expect.poll(() => page.host.pages.pages).toHaveLength(2)
  const play = vi.spyOn(page.player(), 'play')
  act(() => page.host.pages.close())
  // comeBack settles the guide card before it plays, so once play was called the card can be
  // judged.
  await expect.poll(() => play.mock.calls.length).toBe(1)
  expect(Boolean(guide())).toBe(stays)
})

test('a member is asked each time where the ad does not say when one may leave, at the end too', async () => {
  // Without this field isDone answers false whatever else holds, so neither the reward nor the end
  // of the video spares the member the question.
  const change: Options['change'] = ({ video }) => Object.assign(video, { skip_min_time: undefined })
  const page = await openVideo('MemberIncentiveVideo?id=whole', { change })
  await page.ready()
  page.moveTo(7)
  await expect.poll(() => page.heard).toHaveLength(1)
  page.press('关闭')
  page.press('继续观看')
  page.end()
  page.press('关闭')
  // With a reward in hand the button says 离开; without one it says 放弃奖励并离开.
  page.press('离开')
  await expect.poll(() => page.heard).toHaveLength(2)
  expect(page.told().filter(name => name === 'skip')).toHaveLength(2)
})

test('while the member is asked, the video waits, whatever page was in front meanwhile', async () => {
  const page = await openVideo('MemberIncentiveVideo?id=whole')
  await page.ready()
  page.press('关闭')
  const play = vi.spyOn(page.player(), 'play')
  act(() => page.host.open('vornkelto://friends'))
  act(() => page.host.pages.close())
  // A call that must not happen cannot be polled for, so the return gets a moment to do its work.
  // comeBack leaves the video paused while showModal is set.
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(play).not.toHaveBeenCalled()
  // The back button leaves the question, and then asks again.
  act(() => page.host.back())
  expect(play).toHaveBeenCalledOnce()
  act(() => page.host.back())
  page.press('放弃奖励并离开')
  await expect.poll(() => page.heard).toEqual([{ text: '' }])
})

// The plain screen sends the id alone, empty when the page has none. Members add z, the page's own
// or else 77. The %26 has to stay encoded, or the id would break into two parameters.
test.each([
  ['AdIncentiveVideo', 'id='],
  ['MemberIncentiveVideo', 'id=&z=77'],
  ['MemberIncentiveVideo?id=a%26b&z=5', 'id=a%26b&z=5'],
])('%s asks the ad network for %s, as the web views of the host do', async (target, query) => {
  const asked = vi.fn((_path: string, reply: unknown) => reply)
  const { host } = await openPage(target, { answer: asked })
  await expect.poll(() => asked.mock.calls.map(([path]) => path)).toEqual([`/ads/ssp/rewardvideo?${query}`])
  const request = host.log.entries.find(({ title }) => title === 'GET /ads/ssp/rewardvideo')
  expect(request?.detail).toMatchObject({ headers: { 'user-agent': host.webviewUserAgent } })
})

test('who gives the reward up leaves at once', async () => {
  const page = await openVideo('MemberIncentiveVideo?id=whole')
  await page.ready()
  page.press('关闭')
  page.press('放弃奖励并离开')
  await expect.poll(() => page.heard).toEqual([{ text: '' }])
  await expect.poll(page.told).toEqual(['show', 'video_loaded', 'skip', 'close'])
})

// With the early card the press comes before the reward, so the one request asks for both, type 3.
// With the late card the video's reward was asked for at 6 as type 1, so the press at 7 sends a
// second request, for the download alone, type 2.
test.each([
  ['before the reward adds to it', 'guide_early', 2, ['z=77&reward_type=3']],
  ['after the reward brings another', 'guide_late', 7, ['z=77&reward_type=1', 'z=77&reward_type=2']],
])('a download beside the guide card %s', async (_when, id, guideTime, asked) => {
  const page = await openVideo(`MemberIncentiveVideo?id=${id}`)
  await page.ready()
  if (guideTime > 6) page.moveTo(6)
  page.moveTo(guideTime)
  page.press('立即下载')
  // In the early case this report brings the request; in the late case it must add none.
  page.moveTo(8)
  await expect.poll(() => page.rewards).toEqual(asked)
  await expect.poll(page.told).toContain('download_start')
})

test('a refused reward is told to members, who may then leave; nobody is asked for it again', async () => {
  const page = await openVideo('MemberIncentiveVideo?id=refused')
  await page.ready()
  page.moveTo(6)
  await expect.poll(() => page.host.overlays.toast).toEqual({ text: '网络异常, 请重试' })
  page.moveTo(7)
  // missReward puts the failure text into curGetReard, which is answer enough for isDone: the
  // member leaves unasked, with an empty text for the opener.
  page.press('关闭')
  await expect.poll(() => page.heard).toEqual([{ text: '' }])
  expect(page.rewards).toHaveLength(1)
})

test('without an address for the reward there is nothing to wait for', async () => {
  const page = await openVideo('MemberIncentiveVideo?id=whole', { change: ({ video }) => void delete video.reward_url })
  await page.ready()
  // isDone wants the time and an answer about the reward; a missing reward_url takes the place of
  // that answer.
  page.moveTo(6)
  page.press('关闭')
  await expect.poll(() => page.heard).toEqual([{ text: '' }])
  expect(page.rewards).toEqual([])
})

test.each([{ code: 20002 }, { error_code: 20002 }, { error_code: 30000, block_info: { type: 'captcha' } }])(
  'the ad network and whoever pays get no credentials, and open no dialog with %j',
  async refusal => {
    // The reward lies with the ad network here, so askReward takes its way for strangers, not
    // kel_get.
    const reward_url = 'https://ads.example.com/ssp/rewardvideo?id=reward'
    const change: Options['change'] = ({ video }) => Object.assign(video, { reward_url })

    const refused = await openVideo('AdIncentiveVideo?id=skip', { answer: () => refusal })
    await expect.poll(() => refused.queryByText('关闭')).toBeTruthy()
    expect(refused.host.overlays.shown).toEqual([])

    const asked: string[] = []
    const unpaid = await openVideo('MemberIncentiveVideo?id=skip', {
      answer(path, reply) {
        // The ad itself comes from the same path, so id=reward tells the two requests apart; the
        // ad must still arrive for a reward to be asked for.
        if (!path.includes('id=reward')) return withAd(reply, change)
        asked.push(path)
        return refusal
      },
    })
    await unpaid.ready()
    unpaid.moveTo(6)
    await expect.poll(() => unpaid.host.overlays.toast).toEqual({ text: '网络异常, 请重试' })
    expect(unpaid.host.overlays.shown).toEqual([])
    // The ad's own address and what rewardAddress adds to it, with nothing else appended.
    expect(asked).toEqual(['/ads/ssp/rewardvideo?id=reward&z=77&reward_type=1'])
  },
)

test('the member learns that the video costs data', async () => {
  const { host } = await openVideo('AdIncentiveVideo?id=skip', { network: 'cellular' })
  await expect.poll(() => host.overlays.toast).toEqual({ text: '当前为非wifi环境，请注意流量消耗' })
})

/** Its video plays as soon as it is there. */
async function openPlaying(target: string, answer: TestSwitches['answer']) {
  const page = await openPage(target, { answer })
  const play = () => {
    const player = page.container.querySelector('video')
    if (!player) return
    // One report at 7 is enough for both: the card of guide_early is due by 2, and the reward is
    // asked for by 6.
    Object.defineProperty(player, 'currentTime', { value: 7, configurable: true, writable: true })
    fireEvent.loadedMetadata(player)
    fireEvent.timeUpdate(player)
  }
  // A damaged reply may bring no player at all, so waiting for one could fail the test. Instead
  // play is tried at each change of the page and does nothing until a video is there.
  new MutationObserver(play).observe(page.container, { childList: true, subtree: true })
  return page
}
testDamagedReplies('rewardvideo', answer => openPlaying('AdIncentiveVideo?id=skip', answer))
testDamagedReplies('rewardvideo', answer => openPlaying('MemberIncentiveVideo?id=guide_early', answer))
