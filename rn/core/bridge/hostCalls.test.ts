import { startHost } from '@test/startHost'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { KTBroadcast } from '@/core/bridge/KTBroadcast'
import { KTDevice } from '@/core/bridge/KTDevice'
import { KTNative } from '@/core/bridge/KTNative'
import { KTNet } from '@/core/bridge/KTNet'
import { KTShare } from '@/core/bridge/KTShare'
import { KTStorage } from '@/core/bridge/KTStorage'
import { KTTrack } from '@/core/bridge/KTTrack'
import { addSlideBackScrollView } from '@/core/device/addSlideBackScrollView'
import { setEdgeSlide, setEnableFlingBack } from '@/core/device/swipe'
import { broadcast } from '@/core/events/broadcast'
import { isSupportSchema } from '@/core/host/isSupportSchema'
import { KeltoNative } from '@/core/host/KeltoNative'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import { withMemberCommonParams } from '@/core/member/withMemberCommonParams'
import { loading, showProgressUntil } from '@/core/message/progress'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openAllFriendsPage } from '@/core/navigation/openers/openAllFriendsPage'
import { openArticleDetail } from '@/core/navigation/openers/openArticleDetail'
import { openArticles } from '@/core/navigation/openers/openArticles'
import { openAuthGuide } from '@/core/navigation/openers/openAuthGuide'
import { openExpListPage } from '@/core/navigation/openers/openExpListPage'
import { openRecommendCardPage } from '@/core/navigation/openers/openRecommendCardPage'
import { kel_get } from '@/core/request/kel_get'
import { nativeShare } from '@/core/share/nativeShare'
import { previewImages } from '@/core/share/previewImages'
import { Channels } from '@/core/share/ShareConfig'
import { finishCurrentStep, startWorkflow } from '@/core/share/workflow'
import { getABTest, getMyInfo } from '@/core/storage/hostConfig'
import { addPreloadCacheKey, getCache, getData, saveData } from '@/core/storage/hostStorage'
import { getPingSchema, logV2 } from '@/core/tracking/pingUrls'
import { appendParams } from '@/core/util/urls'
import { initABConf } from '@/core/variables/abConf'

const react_id = '1'
const route = 'vornkelto://rct?component=A'
const nothing = () => {}

/** Everything in the core that asks something of the host. Each hands the fields on, where it takes any. */
const services = (fields: object = { a: 1 }): Record<string, () => unknown> => ({
  toast: () => KTNative.toast('a'),
  showDialog: () => KTNative.showDialog('a', 'b', [{ text: 'c' }]),
  'showDialog without a title': () => KTNative.showDialog('', 'b', [{ text: 'c' }]),
  showProgress: () => KTNative.showProgress('a'),
  closeProgress: () => KTNative.closeProgress(),
  loading: () => loading('a', Promise.resolve('done')),
  showProgressUntil: () => showProgressUntil('a', Promise.resolve('done')),
  showActionSheetWithOptions: () => KTNative.showActionSheetWithOptions(react_id, ['a'], nothing),
  openSchema: () => KTNative.openSchema(react_id, appendParams(route, fields)),
  'openSchema with data': () => KTNative.openSchema(react_id, route, fields),
  'openSchema with an address': () =>
    KTNative.openSchema(react_id, appendParams('https://a.example/', fields), { a: 1 }),
  openRNPage: () => KTNative.openRNPage(react_id, 'A', fields),
  openWebPage: () => KTNative.openWebPage(appendParams('https://a.example/', fields)),
  goBack: () => KTNative.goBack(react_id),
  'getMyInfo with a callback': () => KTNative.getMyInfo(nothing),
  close2: () => KeltoNative.close2(),
  'close2 of one page': () => KeltoNative.close2({ react_id, animation_disabled: true }),
  main_scroll_view_tag: () => KeltoNative.main_scroll_view_tag(react_id, 1),
  CallNative: () => KeltoNative.CallNative('toast')('a'),
  ktGet: () => KTNet.ktGet('check/ok', fields).catch(nothing),
  kel_get: () => kel_get('check/ok', fields).catch(nothing),
  trackEvent: () => KTTrack.trackEvent('a', fields),
  trackSchemaUrl: () => KTTrack.trackSchemaUrl(getPingSchema('a', fields)),
  logV2: () => logV2(react_id, 'a', fields),
  broadcast: () => broadcast(fields),
  sendBroadcastAtChannel: () => KTBroadcast.sendBroadcastAtChannel(2, 'a', fields),
  getJson: () => KTStorage.getJson('a'),
  saveJson: () => KTStorage.saveJson('a', 1),
  getCacheData: () => KTStorage.getCacheData('a'),
  setCacheData: () => KTStorage.setCacheData('a', 1),
  getGlobalConfig: () => KTStorage.getGlobalConfig('content'),
  getCache: () => getCache('a'),
  getData: () => getData('a'),
  saveData: () => saveData('a', {}),
  getABTest: () => getABTest('a', 1),
  getMyInfo: () => getMyInfo(),
  addPreloadCacheKey: () => addPreloadCacheKey('a'),
  setStausBar: () => KTDevice.setStausBar(react_id),
  setSwipeEnable: () => KTDevice.setSwipeEnable(react_id, true),
  setEdgeSlide: () => setEdgeSlide(react_id, true),
  setEnableFlingBack: () => setEnableFlingBack(react_id, true),
  addSlideBackScrollView: () => addSlideBackScrollView(react_id, null),
  shareToChannel: () => KTShare.shareToChannel(react_id, { card_url: appendParams('a', fields) }, Channels.KeltoFeed),
  nativeShare: () => nativeShare({ react_id, url: appendParams('a', fields) }),
  previewImages: () => previewImages({ react_id, idx: 0, images: [], pageX: 0, pageY: 0, img_width: 1, img_height: 1 }),
  startWorkflow: () => startWorkflow(react_id, [], null),
  finishCurrentStep: () => finishCurrentStep(react_id),
  isSupportSchema: () => isSupportSchema(route),
  getMyInfoPromise: () => getMyInfoPromise('a'),
  withMemberCommonParams: () => withMemberCommonParams({}, { include_intro_offer: true }),
  initABConf: () => initABConf(),
  openAllFriendsPage: () => openAllFriendsPage(fields),
  openArticles: () => openArticles({ uid: 1, queries: fields }),
  openArticleDetail: () => openArticleDetail({ id: 1, queries: fields }),
  openRecommendCardPage: () => openRecommendCardPage(fields),
  open_contact_detail: () => open_contact_detail({ uid: 1, query: fields }),
  openAuthGuide: () => openAuthGuide(),
  openExpListPage: () => openExpListPage({ uinfo: {} }),
})

/** What the services that answer say when the host has nothing sound to say. */
const fallbacks: Record<string, unknown> = {
  loading: 'done',
  showProgressUntil: 'done',
  getJson: null,
  getCacheData: null,
  getCache: null,
  getGlobalConfig: {},
  getABTest: 1,
  getMyInfo: {},
  isSupportSchema: false,
  withMemberCommonParams: { is_google_play: 0 },
}
/** These hand on whatever the host has kept for them. */
const asGiven = ['getJson', 'getCacheData', 'getCache', 'getABTest']

type Method = (...args: unknown[]) => unknown

const answering =
  (...answer: unknown[]): Method =>
  (...args) => {
    const answers = args.filter(arg => typeof arg === 'function')
    // Each twice.
    setTimeout(() => {
      for (const tell of [...answers, ...answers]) tell(...answer)
    })
    return Promise.resolve(answer[0])
  }

const faults: Record<string, Method | undefined> = {
  'is missing': undefined,
  throws() {
    throw new Error('broken')
  },
  rejects: () => Promise.reject(new Error('broken')),
  'never answers': () => new Promise(nothing),
  'answers nothing': answering(),
  'answers null': answering(null, null),
  'answers a broken text': answering('{broken', '{broken'),
  'answers another kind': answering('42', '42'),
  'answers a record': answering({ support: 1 }, { support: 1 }),
}

const modules = () => [NativeModules.KeltoNative, NativeModules.KeltoNativeFeed]

/** Starts a host with other methods in the place of its own. */
function startHostWith(change: (name: string, method: Method) => Method | undefined) {
  startHost()
  for (const module of modules()) {
    for (const [name, method] of Object.entries<Method>(module)) {
      const changed = change(name, method)
      if (changed) module[name] = changed
      else delete module[name]
    }
  }
}

/** Waits for ten minutes in no time. */
async function settled(call: () => unknown) {
  const outcome = Promise.resolve(call())
  await vi.advanceTimersByTimeAsync(600_000)
  return outcome
}

test.each(Object.entries(services()))('%s bears a host of which a method fails', async (service, call) => {
  vi.useFakeTimers()
  const asked = new Set<string>()
  startHostWith((name, method) => (...args) => {
    asked.add(name)
    return method(...args)
  })
  await settled(call)

  for (const [fault, broken] of Object.entries(faults)) {
    const isBroken = [...[...asked].map(name => (other: string) => other === name), () => true]
    for (const breaks of isBroken) {
      startHostWith((name, method) => (breaks(name) ? broken : method))
      const answer = await settled(call)
      const isKnown = service in fallbacks && !(fault.startsWith('answers') && asGiven.includes(service))
      if (isKnown) expect(answer, `${[...asked].filter(breaks)} ${fault}`).toEqual(fallbacks[service])
    }
  }
})

test('a page may hand the whole login record on: records, consoles, web pages of others and shares lack its token', async () => {
  const { member, log, pages, overlays } = startHost()
  const token = String(member.access_token)
  const consoles = (['log', 'warn', 'error'] as const).map(name => vi.spyOn(console, name))
  await Promise.all(Object.values(services(member)).map(call => call()))
  await expect.poll(() => pages.front?.req.component).toBe('friends')

  const records = log.entries.filter(({ kind }) => kind === 'track')
  const webPages = pages.pages.filter(({ target }) => target.startsWith('https://a.example/'))
  const shares = overlays.shown.filter(({ kind }) => kind === 'share')
  expect([records.length > 4, webPages.length > 0, shares.length]).toEqual([true, true, 2])
  expect(JSON.stringify([records, webPages, shares])).not.toContain(token)
  for (const { mock } of consoles) expect(JSON.stringify(mock.calls)).not.toContain(token)
})
