import { startHost } from '@test/startHost'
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
import { getABTest } from '@/core/storage/hostConfig'
import { addPreloadCacheKey, getCache, getData, saveData } from '@/core/storage/hostStorage'
import { rewriteBundlePaths } from '@/core/tracking/errorReport'
import { getPingSchema, logV2 } from '@/core/tracking/pingUrls'
import { appendParams } from '@/core/util/urls'
import { initABConf } from '@/core/variables/abConf'

const react_id = '1'
const route = 'vornkelto://rct?component=A'
const nothing = () => {}

/** Everything in the core that asks something of the host. Each hands the fields on, where it takes any. */
const calls = (fields: object = { a: 1 }): unknown[] => [
  KTNative.toast('a'),
  KTNative.showDialog('a', 'b', [{ text: 'c' }]),
  KTNative.showDialog('', 'b', [{ text: 'c' }]),
  KTNative.showProgress('a'),
  KTNative.closeProgress(),
  KTNative.showActionSheetWithOptions(react_id, ['a'], nothing),
  KTNative.openSchema(react_id, appendParams(route, fields)),
  KTNative.openSchema(react_id, route, fields),
  KTNative.openRNPage(react_id, 'A', fields),
  KTNative.openWebPage(appendParams('https://a.example/', fields)),
  KTNative.openSchema(react_id, appendParams('https://a.example/', fields), { a: 1 }),
  KTNative.goBack(react_id),
  KTNative.getMyInfo(nothing),
  KeltoNative.close2(),
  KeltoNative.close2({ react_id, animation_disabled: true }),
  KeltoNative.main_scroll_view_tag(react_id, 1),
  KTNet.ktGet('check/ok', fields).catch(nothing),
  kel_get('check/ok', fields).catch(nothing),
  KTTrack.trackEvent('a', fields),
  KTTrack.trackSchemaUrl(getPingSchema('a', fields)),
  logV2(react_id, 'a', fields),
  rewriteBundlePaths('/a.bundle'),
  broadcast(fields),
  KTBroadcast.sendBroadcastAtChannel(2, 'a', fields),
  KTStorage.getJson('a'),
  KTStorage.saveJson('a', 1),
  KTStorage.getCacheData('a'),
  KTStorage.setCacheData('a', 1),
  KTStorage.getGlobalConfig('content'),
  getCache('a'),
  getData('a'),
  saveData('a', {}),
  getABTest('a', 1),
  addPreloadCacheKey('a'),
  KTDevice.setStausBar(react_id),
  KTDevice.setSwipeEnable(react_id, true),
  setEdgeSlide(react_id, true),
  setEnableFlingBack(react_id, true),
  addSlideBackScrollView(react_id, null),
  KTShare.shareToChannel(react_id, { card_url: appendParams('a', fields) }, Channels.KeltoFeed),
  nativeShare({ react_id, url: appendParams('a', fields) }),
  previewImages({ react_id, idx: 0, images: [], pageX: 0, pageY: 0, img_width: 1, img_height: 1 }),
  startWorkflow(react_id, [], null),
  finishCurrentStep(react_id),
  isSupportSchema(route),
  getMyInfoPromise('a'),
  withMemberCommonParams({}, { include_intro_offer: true }),
  initABConf(),
  openAllFriendsPage(fields),
  openArticles({ uid: 1, queries: fields }),
  openArticleDetail({ id: 1, queries: fields }),
  openRecommendCardPage(fields),
  open_contact_detail({ uid: 1, query: fields }),
  openAuthGuide(),
  openExpListPage({ uinfo: {} }),
]

test('whatever method an older host lacks, nothing in the core throws or waits for ever', async () => {
  const { methods } = startHost()
  const settled = async (without: string[]) => {
    startHost({ without })
    await Promise.all(calls())
    return without
  }
  // All at once last.
  for (const without of [...methods.map(name => [name]), methods]) {
    await expect(settled(without), `without ${without}`).resolves.toBe(without)
  }
})

test('a page may hand the whole login record on: records, consoles, web pages of others and shares lack its token', async () => {
  const { member, log, pages, overlays } = startHost()
  const token = String(member.access_token)
  const consoles = (['log', 'warn', 'error'] as const).map(name => vi.spyOn(console, name))
  await Promise.all(calls(member))
  await expect.poll(() => pages.front?.req.component).toBe('friends')

  const records = log.entries.filter(({ kind }) => kind === 'track')
  const webPages = pages.pages.filter(({ target }) => target.startsWith('https://a.example/'))
  const shares = overlays.shown.filter(({ kind }) => kind === 'share')
  expect([records.length > 4, webPages.length > 0, shares.length]).toEqual([true, true, 2])
  expect(JSON.stringify([records, webPages, shares])).not.toContain(token)
  for (const { mock } of consoles) expect(JSON.stringify(mock.calls)).not.toContain(token)
})
