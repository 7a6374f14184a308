/*
 * Checks the invite parts by what ends up on the screen or at the host. Parts that need the page
 * or the host's record of pages and overlays are opened with openPage; the others are simply
 * rendered. The host answers later, so its effects are awaited.
 */
import { passTime } from '@test/clock'
import { openPage } from '@test/openPage'
import { fireEvent, render, waitFor } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, test } from 'vitest'
import { FaceToFaceQrModal } from '@/page/growth/invite/FaceToFaceQrModal'
import { InviteRuleText } from '@/page/growth/invite/InviteRuleText'
import { PrizeList } from '@/page/growth/invite/PrizeList'
import { useFriendSignalAssistShare } from '@/page/growth/invite/useFriendSignalAssistShare'

// Only digits in braces are taken out. The second rule splits into '', '12', '', and the empty
// ends are filtered away before comparing.
test.each([
  ['邀请{3}位好友', ['邀请', ' 3 ', '位好友']],
  ['{12}', [' 12 ']],
  ['邀请{几}位', ['邀请{几}位']],
])('the rule %s is drawn as %j', (text, pieces) => {
  const { container } = render(<InviteRuleText text={text} />)
  const drawn = [...(container.firstElementChild?.childNodes ?? [])].map(({ textContent }) => textContent)
  expect(drawn.filter(Boolean)).toEqual(pieces)
})

// The second row leaves success_number out, which must count as 0. The third has numbers as text,
// where a comparison of texts would wrongly let the member through.
test.each([
  [{ achieved_number: 3, success_number: 2 }, false],
  [{ achieved_number: 3 }, false],
  [{ achieved_number: '10', success_number: '9' }, false],
  [{ achieved_number: 3, success_number: 3 }, true],
])('with %o the address can be given: %s', async (data, isOpen) => {
  const page = await openPage(<PrizeList data={data} />)
  fireEvent.click(page.getByText('填写收货地址'))
  if (isOpen) await waitFor(() => expect(page.host.pages.front?.target).toMatch(/usual_page\?webpid=14pDuX2qP$/))
  else await waitFor(() => expect(page.host.overlays.toast?.text).toBe('完成邀请再来填写地址吧～'))
})

test('the code is that of the latest address, whichever comes last', async () => {
  // Holds each answer back by its address, so that the test decides when and in which order they
  // arrive.
  const answers = new Map<string, (png: string) => void>()
  const modal = (shareUrl: string) => <FaceToFaceQrModal visible onClose={() => {}} shareUrl={shareUrl} />
  // The first address is asked for before the host's function is replaced, which is why only b and
  // c are expected in the map.
  const { rerender, baseElement } = render(modal('a'))
  NativeModules.KeltoNative.generateQrCode = (url: string, _empty: string, answer: (png: string) => void) =>
    answers.set(url, answer)
  rerender(modal('b'))
  rerender(modal('c'))
  await waitFor(() => expect([...answers.keys()]).toEqual(['b', 'c']))
  answers.get('c')?.('Yw==')
  // The older address answers last, and its picture must not replace the newer one.
  answers.get('b')?.('Yg==')
  await waitFor(() => expect(baseElement.innerHTML).toContain('base64,Yw=='))
  expect(baseElement.innerHTML).not.toContain('base64,Yg==')
})

/**
 * Hooks run only inside a component, so this one offers the share function with no arguments and
 * with all three.
 */
function Ask() {
  const share = useFriendSignalAssistShare()
  return (
    <>
      <button type="button" onClick={() => share()}>
        all
      </button>
      <button type="button" onClick={() => share('dingtalk', { title: '帮帮我' }, { equity_type: 2 })}>
        one
      </button>
    </>
  )
}

test('friends are asked to help with the usual words, or with those of the caller', async () => {
  const { host, getByText } = await openPage(<Ask />)
  fireEvent.click(getByText('all'))
  passTime(1000)
  fireEvent.click(getByText('one'))
  // The pattern ends right after the path: an empty query must add nothing to the address.
  const url = expect.stringMatching(/friend-signal\/assist$/)
  await waitFor(() =>
    expect(host.overlays.shown).toMatchObject([
      { share: { title: '帮我助力，一起来栖栖，解锁交友权益', url } },
      { channel: 'dingtalk', share: { title: '帮帮我', url: expect.stringMatching(/assist\?equity_type=2$/) } },
    ]),
  )
})
