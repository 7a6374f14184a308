/*
 * Runs the download controls against a test host and checks two things: what the host was asked to
 * do, and which event numbers the ad's server was told. `say` plays the host's word, `press` the
 * member's tap, and `asked` and `told` empty their records as they answer, so each expectation
 * covers only what happened since the last one. Start the host before drawing a control. Time is
 * faked, and moves only through `wait`.
 */
import { countRenders } from '@test/countRenders'
import { startHost } from '@test/startHost'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import type { GestureResponderEvent } from 'react-native'
import { beforeEach, expect, test, vi } from 'vitest'
import { AdDownloadBar } from '@/page/ad/download/AdDownloadBar'
import { AdDownloadButton } from '@/page/ad/download/AdDownloadButton'
import { type AdDownloadOptions, useAdDownload } from '@/page/ad/download/useAdDownload'
import { type AdRecord, adRecord } from '@/page/record/ad/AdRecord'

const url = 'https://files.ads.example/running.apk'
const download = { url, app_name: '晨跑记', app_size: '46.2M' }
const ad = adRecord({ id: '42', landing_url: 'https://ads.example/42', download }) as AdRecord

/**
 * Shared by all the tests, hence cleared before each.
 */
const handlePing = vi.fn()
/** What the ad's server was told since the last question. */
const told = () => handlePing.mock.calls.splice(0).map(([event]) => event)

beforeEach(() => {
  vi.useFakeTimers({ now: Date.now() })
  handlePing.mockClear()
})
const wait = (time: number) => act(() => vi.advanceTimersByTime(time))
/**
 * `at` picks one of several controls with the same text. The wait of 0 runs the timers that are
 * already due.
 */
const press = (text: string, at = 0) => {
  fireEvent.click(screen.getAllByText(text)[at] as Element)
  wait(0)
}

function startDownloads(without: string[] = []) {
  const host = startHost({ without })
  return {
    ...host,
    /** The host's word on an app. */
    say: (fileStatus: string, fields: object = { id: '42', fileUrl: url }) =>
      act(() => host.raise('action.update.download_file.status', { fileStatus, ...fields })),
    /** What the host was asked to do with apps, or to open, since the last question. */
    asked() {
      // Clearing the log drops the other entries too, so read anything else that is needed from it
      // first.
      const calls = host.log.entries.filter(({ title }) => ['download_file', 'open_web'].includes(title))
      host.log.clear()
      // open_web gets an address and download_file an object, so the answer mixes addresses with
      // actions such as 'install'.
      return calls.map(({ detail }) => {
        const [first] = detail as [string | { action: string }]
        return typeof first === 'string' ? first : first.action
      })
    },
  }
}

test('an app that is offered on two pages is downloaded, installed and opened, and each step is told once', () => {
  const { overlays } = startDownloads()
  const offer = () => render(<AdDownloadBar newAdStyle={ad} handlePing={handlePing} onPressCard={() => {}} />)
  const count = (text: string) => screen.getAllByText(text).length
  // Checks that the right sheet is up, then takes the option with that text. Without a choice, or
  // with one that is not there, the sheet is cancelled.
  const choose = (title: string, choice?: string) => {
    expect(overlays.shown).toMatchObject([{ kind: 'sheet', title }])
    const [sheet] = overlays.shown
    const option = sheet?.kind === 'sheet' ? sheet.options.find(({ text }) => text === choice) : undefined
    act(() => (sheet && option ? overlays.close(sheet, option.onPress) : void overlays.cancel()))
  }

  offer()
  press('立即下载')
  wait(1000)
  // The second bar arrives while the download runs. It was never pressed, and learns of the
  // progress from the host's next word.
  offer()
  wait(1000)
  expect(screen.getAllByRole('progressbar').map(bar => bar.getAttribute('aria-valuenow'))).toEqual(['60', '60'])
  expect(told()).toEqual([9, 5])

  wait(2000)
  // Two controls share the id 42, so the end of the download (10) and the start of the
  // installation (11) are told once, not twice.
  expect([count('安装'), told()]).toEqual([2, [10, 11]])
  choose('安装晨跑记')
  wait(1000)
  // A cancelled installation has no step for the server, and no new sheet comes up by itself.
  expect([count('安装'), told(), overlays.shown]).toEqual([2, [], []])

  press('安装', 1)
  choose('安装晨跑记', '成功')
  // The other bar may take over: its press tells 11 again, and the host's INSTALL_DONE tells 12
  // once for both.
  expect([count('打开'), told()]).toEqual([2, [11, 12]])
  press('打开')
  choose('打开晨跑记', '成功')
  expect(told()).toEqual([13, 5])
})

// A row holds the ad's fields, the host's words, the label they lead to, and what was asked and
// told before and after a press. With DOWNLOAD_DONE twice, the first gives 10 and 11; at the
// second the control already stands at 'install', so only 10 follows. 'constructor' finds nothing
// because the steps are kept in a Map, where a plain object would answer with an inherited member.
test.each<
  [string, Partial<AdRecord>, string[], string, [asked: string[], told: number[]], [asked: string[], told: number[]]]
>([
  ['is paused', {}, ['DOWNLOADING'], '立即下载', [[], []], [['pause'], []]],
  ['goes on after an error', {}, ['DOWNLOADING', 'DOWNLOAD_ERROR'], '网络异常', [[], []], [['download'], []]],
  ['goes on, and still reads so', {}, ['DOWNLOAD_ERROR', 'DOWNLOADING'], '网络异常', [[], []], [['pause'], []]],
  [
    'is installed once',
    {},
    ['DOWNLOAD_DONE', 'DOWNLOAD_DONE'],
    '安装',
    [['install'], [10, 11, 10]],
    [['install'], [11]],
  ],
  ['is not installed after a cancel', {}, ['INSTALL_CANCEL'], '安装', [[], []], [['install'], [11]]],
  [
    'installs itself',
    { download: { ...download, download_type: 2 } },
    ['DOWNLOAD_DONE'],
    '打开',
    [[], [10]],
    [['open'], [13, 5]],
  ],
  [
    'opens its page',
    { download: { ...download, download_type: 1 } },
    ['INSTALL_DONE'],
    '打开',
    [[], [12]],
    [['https://ads.example/42'], [13, 5]],
  ],
  ['has nothing to open', { landing_url: 'no_target' }, ['INSTALL_DONE'], '完成', [[], [12]], [[], []]],
  ['is told something new', {}, ['constructor'], '立即下载', [[], []], [['download'], [9, 5]]],
])('an app %s', (_case, fields, words, text, before, after) => {
  const { say, asked } = startDownloads()
  render(<AdDownloadButton newAdStyle={{ ...ad, ...fields }} handlePing={handlePing} />)
  for (const word of words) say(word)
  // Also empties both records, so the last expectation sees the press alone.
  expect([asked(), told()]).toEqual(before)
  press(text)
  expect([asked(), told()]).toEqual(after)
})

test('each part of a bar has a tap of its own', () => {
  const { asked } = startDownloads()
  const onPressCard = vi.fn()
  const more = { ...download, privacy: 'https://ads.example/privacy', user_rights: 'https://ads.example/rights' }
  render(<AdDownloadBar newAdStyle={{ ...ad, download: more }} handlePing={handlePing} onPressCard={onPressCard} />)
  for (const text of ['隐私', '权限', '立即下载']) {
    press(text)
    // Keeps the taps far enough apart for each to count.
    wait(600)
  }
  expect([asked(), onPressCard.mock.calls.length]).toEqual([[more.privacy, more.user_rights, 'download'], 0])
  press('晨跑记')
  // The card gets the press itself, which it needs to tell where the ad was touched.
  expect(onPressCard.mock.calls).toEqual([[expect.objectContaining({ nativeEvent: expect.anything() })]])
})

// downloadFileByHost turns these away before it calls the host, since none is a web address.
test.each([
  'file:///data/data/app/kept.apk',
  'content://media/7',
  'javascript:alert(1)',
  'vornkelto://rct?component=CoreChecks',
])('an app at %s is not downloaded, and the member reads so', fileUrl => {
  const { asked, overlays } = startDownloads()
  const broken = { ...ad, download: { ...download, url: fileUrl } }
  render(<AdDownloadButton newAdStyle={broken} handlePing={handlePing} />)
  press('立即下载')
  expect([asked(), overlays.toast?.text]).toEqual([[], '暂时无法下载'])
})

test('the host hears what to do with which app; presses in haste count once; without its service only the ad is told', () => {
  const { log } = startDownloads()
  const { unmount } = render(<AdDownloadButton newAdStyle={ad} handlePing={handlePing} />)
  press('立即下载')
  wait(100)
  press('立即下载')
  const calls = log.entries.filter(({ title }) => title === 'download_file')
  const request = { title: '晨跑记', fileUrl: url, fileSize: '46.2M', id: '42', action: 'download' }
  // Two presses 100 ms apart make one request. The size goes to the host as the ad wrote it, here
  // as text.
  expect([calls.map(({ detail }) => detail), told()]).toEqual([[[request]], [9, 5]])
  // Otherwise the first button would still be on the page when 安装 is looked up.
  unmount()

  const { say } = startDownloads(['download_file'])
  render(<AdDownloadButton newAdStyle={ad} handlePing={handlePing} />)
  say('DOWNLOAD_DONE')
  press('安装')
  // Without download_file the installation does not start by itself, so 11 comes from the press
  // and not from DOWNLOAD_DONE.
  expect(told()).toEqual([10, 11])
})

test('the host speaks of one ad, or of all that offer the file; only their buttons are drawn anew', async () => {
  const { say, asked, overlays } = startDownloads()
  // Same file, other id: this tells a match by id from a match by address.
  const other = { ...ad, id: '43' }
  const tellOther = vi.fn()
  render(<AdDownloadButton newAdStyle={ad} handlePing={handlePing} />)
  render(<AdDownloadButton newAdStyle={other} handlePing={tellOther} />)
  render(<AdDownloadButton newAdStyle={{ id: '44' }} handlePing={tellOther} />)
  const texts = () => screen.getAllByRole('button').map(button => button.textContent)

  vi.useRealTimers()
  const drawn = await countRenders(() => say('DOWNLOAD_ERROR', { id: '42', fileUrl: url, error: '空间不足' }))
  vi.useFakeTimers()
  // The word carries an id, so the shared address does not count and only the button of 42
  // changes.
  expect([texts(), drawn.AdDownloadButton]).toEqual([['网络异常', '立即下载', '立即下载'], 1])
  wait(0)
  expect(overlays.toast?.text).toBe('空间不足')

  // With an empty id the address decides. Both ads of the file hear 10 and 11, yet the host is
  // asked to install once; the ad without a download matches nothing.
  say('DOWNLOAD_DONE', { id: '', fileUrl: url })
  expect([texts(), asked()]).toEqual([['安装', '安装', '立即下载'], ['install']])
  expect([told(), tellOther.mock.calls]).toEqual([
    [10, 11],
    [
      [10, undefined],
      [11, undefined],
    ],
  ])
  // Neither word fits an ad: the first names nothing, and the second has an unknown id, after
  // which the address is not tried.
  say('INSTALL_DONE', { id: '', fileUrl: '' })
  say('INSTALL_DONE', { id: '45', fileUrl: url })
  expect(texts()).toEqual(['安装', '安装', '立即下载'])
})

test('videos take a press otherwise, and older cards know an app by its address alone', () => {
  const { say, asked } = startDownloads()
  const event = {} as GestureResponderEvent
  const use = (options: Partial<AdDownloadOptions>) =>
    renderHook(() => useAdDownload({ ad, handlePing, ...options })).result
  const press = (control: ReturnType<typeof use>) => {
    act(() => control.current.downloadFile(event))
    wait(0)
    return [asked(), told()]
  }

  const page = 'https://apps.example/42'
  const type3 = { ...ad, id: '3', download: { download_type: 3, url: page } }
  // Under opensType3 the address is a page to open; without it the same ad is downloaded. The
  // server is told 9 and 5 either way.
  expect(press(use({ ad: type3, opensType3: true }))).toEqual([[page], [9, 5]])
  expect(press(use({ ad: type3 }))).toEqual([['download'], [9, 5]])

  const busy = use({ ignoresPressWhileRunning: true })
  // Has no id to compare, so it must go by the address although the host's word carries an id.
  const older = use({ ad: { download }, matchesAddressOnly: true })
  say('DOWNLOADING')
  expect(press(busy)).toEqual([[], []])
  expect(press(older)).toEqual([['pause'], []])
})

test('two older ads for one app are both told of it, each once', () => {
  const { say, asked } = startDownloads()
  // Without an id, creative_id tells the ads apart: three controls make two ads, so each event is
  // told twice.
  for (const creative_id of ['c1', 'c1', 'c2'])
    renderHook(() => useAdDownload({ ad: { creative_id, download }, handlePing, matchesAddressOnly: true }))
  say('DOWNLOAD_DONE')
  expect([asked(), told()]).toEqual([['install'], [10, 10, 11, 11]])
})

test('a card that fails to tell of its app still follows it', () => {
  const { say } = startDownloads()
  // Fails at the first ping, after the controls have taken the host's word. hearChange catches the
  // error, so the label still moves on to 安装.
  handlePing.mockImplementationOnce(() => {
    throw new Error('no records')
  })
  render(<AdDownloadButton newAdStyle={ad} handlePing={handlePing} />)
  say('DOWNLOAD_DONE')
  expect(screen.getByRole('button').textContent).toBe('安装')
})
