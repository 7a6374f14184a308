/*
 * Runs the sharing functions against a simulated host, from the choice of channels to the answer
 * that comes back. The cases take methods away from the host or change its version, to show which
 * fallback then applies.
 */
import { startHost } from '@test/startHost'
import { expect, test, vi } from 'vitest'
import { getShareOptions } from '@/core/share/getShareOptions'
import { nativeShare } from '@/core/share/nativeShare'
import { Channels } from '@/core/share/ShareConfig'
import { shareToChannel } from '@/core/share/shareToChannel'

// The versions lie on both sides of each platform's minimum. "10.0.0" shows that the parts are
// compared as numbers, since as text it would sort before "5.0.18". In the last case the version
// suffices, but the method is not there.
test.each([
  ['android', '5.0.21', [], false],
  ['android', '5.0.22', [], true],
  ['ios', '5.0.17', [], false],
  ['ios', '5.0.18', [], true],
  ['ios', '10.0.0', [], true],
  ['android', '6.8.0', ['native_share_v5'], false],
] as const)('on %s, version %s, without %j, the share panel opens: %s', async (platform, version, without, opens) => {
  const { overlays } = startHost({ platform, version, without: [...without] })
  nativeShare({ react_id: '1', title: '标题', url: 'https://web.kelto.example/' })
  if (opens) await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'share', share: { title: '标题' } }])
  else await expect.poll(() => overlays.toast).toEqual({ text: '请升级至最新版本！' })
})

const share = { card_url: 'https://web.kelto.example/feed/1' }

// In the second round the host is left with `newShareToChannel`, which gets the card but not the
// extra fields.
test.each([[[]], [['shareToChannel']]])('without %j, a channel answers whether the item was shared', async without => {
  const { overlays } = startHost({ without })
  const answer = vi.fn()
  for (const choose of ['onShare', 'onCancel'] as const) {
    shareToChannel('1', share, Channels.KeltoFeed, answer, { content_text: '看看' })
    await expect.poll(() => overlays.shown).toMatchObject([{ kind: 'share', share, channel: '1' }])
    const [panel] = overlays.shown
    if (panel?.kind === 'share') overlays.close(panel, panel[choose])
  }
  // The first panel was confirmed and the second cancelled, and the callback ran once for each.
  expect(answer.mock.calls.map(([shared]) => Boolean(shared))).toEqual([true, false])
})

test('without a card, or a host that can, nothing is shared and nobody is called back', () => {
  const { log } = startHost({ without: ['shareToChannel', 'newShareToChannel'] })
  shareToChannel('1', share, Channels.QQ)
  startHost()
  shareToChannel('1', {}, Channels.QQ)
  expect(log.entries).toEqual([])
})

// `KeltoFeed` appears from 6.0.72 on. Of the extra channels, 5 and 11 are added in the order
// given, while 12 has no entry in `ShareConfig` and drops out.
test.each([
  ['6.0.71', [], '朋友圈 微信好友 钉钉 企业微信 栖栖好友 QQ好友 新浪微博 保存图片'],
  ['6.0.72', [], '朋友圈 微信好友 钉钉 企业微信 栖栖动态 栖栖好友 QQ好友 新浪微博 保存图片'],
  ['6.0.71', [5, 12, 11] as const, '朋友圈 微信好友 钉钉 企业微信 栖栖好友 QQ好友 新浪微博 保存图片 复制链接 飞书'],
])('version %s with the extra channels %j offers %s', (version, extra, texts) => {
  const options = getShareOptions([...extra], version)
  expect(options.map(({ text }) => text).join(' ')).toBe(texts)
  // The pictures are addresses, as the host wants them.
  for (const { icon } of options) expect(icon).toMatch(/\/share\/\w+\.png$/)
})

test('without a version there are no options', () => {
  // The list of extras is valid here, so it is the absent version alone that throws.
  expect(() => getShareOptions([])).toThrow('no version')
})
