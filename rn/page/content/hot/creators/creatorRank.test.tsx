/*
 * Opens the creators' tab in a test page and checks the drawing order, the empty ranking and the
 * shared picture. Most tests replace only the ranking's reply; the one for the picture keeps the
 * usual reply but stubs the browser's Image and the native capture, to see what is ready at the
 * moment of capture.
 */
import { openPage } from '@test/openPage'
import { testDamagedReplies } from '@test/testDamagedReplies'
import { fireEvent, screen } from '@testing-library/react'
import { NativeModules } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'

const creatorTab = 'HotPostsListV7?display=page&tab_id=creator_rank_list'

/**
 * Answers the creators' request with these names, the best first, and passes other replies
 * through. The line breaks in desc are there to be replaced.
 */
const ranked = (...names: string[]) => ({
  answer: (path: string, reply: unknown) =>
    path.includes('hot_rank/creators')
      ? { result: 'ok', list: names.map((name, index) => ({ uid: 1005 + index, name, desc: '一\n二\n三' })) }
      : reply,
})

test.each([
  [
    ['甲', '乙', '丙', '丁'],
    ['乙', '甲', '丙', '丁'],
  ],
  [
    ['甲', '乙'],
    ['乙', '甲'],
  ],
  [['甲'], ['甲']],
])('of %s the best stands in the middle', async (names, drawn) => {
  const page = await openPage(creatorTab, ranked(...names))
  await page.findByText('榜单规则说明：')
  expect(page.getAllByText(/^[甲乙丙丁]$/).map(({ textContent }) => textContent)).toEqual(drawn)
  // Only the cards put the description in quotation marks. Of four creators three match, and the
  // row of the fourth does not.
  expect(page.getAllByText('“一 二 三”')).toHaveLength(Math.min(3, names.length))
})

test('without anybody there is a word instead of rules, and the way on', async () => {
  const page = await openPage(creatorTab, ranked())
  await page.findByText('榜单正在更新中，先看看其他的吧')
  expect(page.queryByText('榜单规则说明：')).toBeNull()
  fireEvent.click(page.getByText('看看下一个榜单'))
  await page.findByText('综合')
})

/** Faces take their time, other pictures none. Answers those that are on their way. */
function slowFaces() {
  // Pictures that have a src but have not loaded yet. The caller reads its size to learn how many
  // are missing.
  const coming = new Set<object>()
  vi.stubGlobal(
    'Image',
    class {
      onload?: (event: object) => void
      decode = async () => {}
      set src(address: string) {
        coming.add(this)
        // A face takes 50 ms and anything else 0, so a capture that does not wait for the faces
        // finds some still on their way.
        setTimeout(
          () => {
            coming.delete(this)
            this.onload?.({})
          },
          address.includes('/avatar/') ? 50 : 0,
        )
      }
    },
  )
  // The stub is global and would otherwise reach the tests that follow.
  onTestFinished(() => void vi.unstubAllGlobals())
  return coming
}

test('the shared picture holds everybody with their faces, also those who were never scrolled into view', async () => {
  const page = await openPage(creatorTab)
  await page.findByText('贺知遥')
  const last = '冯既白'
  const pictures: string[] = []
  // Stubbed after the list has come, so that the pictures asked for from here on, those of the
  // poster, are the slow ones.
  const coming = slowFaces()
  Object.assign(NativeModules.KeltoNative as object, {
    captureView(_node: number, _options: string, answer: (path: string) => void) {
      // Noted during the capture itself, since the poster may be gone afterwards.
      pictures.push(`${page.container.textContent} ${coming.size} missing`)
      answer('/cache/creators.jpg')
    },
  })
  fireEvent.click(page.getByLabelText('分享榜单'))
  fireEvent.click(await screen.findByText('微信好友'))
  await expect
    .poll(() => page.host.overlays.shown)
    .toMatchObject([{ kind: 'share', share: { card_icon: '/cache/creators.jpg' } }])
  // The place stands right before the name, so "30" and the last name prove that the ranking is
  // drawn to its end. A single entry also means a single capture.
  expect(pictures).toEqual([expect.stringMatching(`AI 创作者榜.*30${last}.*长按二维码.* 0 missing`)])
})

testDamagedReplies('hot_rank/creators', answer => openPage(creatorTab, { answer }))
