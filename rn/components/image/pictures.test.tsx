import { layOut } from '@test/layOut'
import { startHost } from '@test/startHost'
import { render, screen, waitFor } from '@testing-library/react'
import { expect, onTestFinished, test, vi } from 'vitest'
import { DEAULT_IMG, FallbackImage } from '@/components/image/FallbackImage'
import { ImageBackedText } from '@/components/image/ImageBackedText'
import { fetchImageLayoutInfo, nativeOpenImages } from '@/components/image/previewPicture'

// The first load fails and calls `onError`; the default picture then loads. Each of the two ends
// in `onLoadEnd`, which makes two calls of it and one of `onError`.
test('a picture that failed once stays with the default, and its caller hears of both loads', async () => {
  vi.stubGlobal(
    'Image',
    class {
      onerror?: () => void
      onload?: (event: object) => void
      decode = async () => {}
      set src(address: string) {
        // Answers in a later task, as a browser would, so handlers that are set after `src` are
        // still heard.
        setTimeout(() => (address.includes('lost') ? this.onerror?.() : this.onload?.({})))
      }
    },
  )
  // Registered before the first expectation, so the real `Image` returns even when the test fails.
  onTestFinished(() => void vi.unstubAllGlobals())
  const onError = vi.fn()
  const onLoadEnd = vi.fn()
  const picture = (uri: string) => (
    <FallbackImage testID="picture" source={{ uri }} onError={onError} onLoadEnd={onLoadEnd} />
  )
  const address = () => document.querySelector('img')?.getAttribute('src')

  const { rerender } = render(picture('/lost.png'))
  const view = screen.getByTestId('picture')
  expect(getComputedStyle(view).backgroundColor).toBe('rgba(244, 245, 250, 1.00)')
  // Waiting for the second end matters: after the first one the default picture may still be
  // loading, and the background not yet cleared.
  await waitFor(() => expect(onLoadEnd).toHaveBeenCalledTimes(2))
  expect([onError.mock.calls.length, address()]).toEqual([1, DEAULT_IMG])
  expect(getComputedStyle(view).backgroundColor).toBe('rgba(0, 0, 0, 0.00)')
  rerender(picture('/found.png'))
  // The new address would load, yet the default stays: the failure outlives a change of `source`
  // in the same mounted component.
  expect(address()).toBe(DEAULT_IMG)
})

test.each([undefined, ''])('a picture whose address is %j is the default one', uri => {
  const { container } = render(<FallbackImage source={{ uri }} />)
  expect(container.querySelector('img')?.getAttribute('src')).toBe(DEAULT_IMG)
})

// A width of 87.2 is rounded up to 88, since 87 would be too narrow for the text. The longer text
// then has to give 120; a box that kept its first measurement would stay at 88.
test('a backed text gets a box of whole units, measured anew for each text', () => {
  const { rerender } = render(<ImageBackedText background="/ground.png">直播</ImageBackedText>)
  layOut(screen.getByText('直播'), { width: 87.2, height: 20 })
  const { width, height } = getComputedStyle(screen.getByText('直播').parentElement as Element)
  expect([width, height]).toEqual(['88px', '20px'])

  rerender(<ImageBackedText background="/ground.png">正在直播</ImageBackedText>)
  layOut(screen.getByText('正在直播'), { width: 120, height: 20 })
  expect(getComputedStyle(screen.getByText('正在直播').parentElement as Element).width).toBe('120px')
})

const ref: Parameters<typeof fetchImageLayoutInfo>[0]['ref'] = {
  measure: vi.fn(),
  // Answers at once with x, y, width and height. `measure` above never answers, so the numbers
  // found in the tests come from here.
  measureInWindow: answer => answer(16, 200, 160, 100),
}
const tapped = { ref, selectImageX: 1080, selectImageY: 720 }

test('the preview grows from the picture that was tapped', async () => {
  const { log } = startHost()
  const found = await fetchImageLayoutInfo(tapped)
  // Narrows the type for the spread below, and fails with a clear message instead of a missing
  // `layout`.
  if (!found) throw new Error('The host has a preview')
  nativeOpenImages({ react_id: '7', offset: 1, images: [{ url: 'a' }, { url: 'b' }], feed: { id: 5 }, ...found })

  // Place and size are those of `measureInWindow`; the source size is half of `tapped`: 1080 / 2 =
  // 540 and 720 / 2 = 360.
  const layout = { x: 16, y: 200, w: 160, h: 100, src_w: 540, src_h: 360 }
  expect(log.entries).toMatchObject([
    { title: 'previewImages', detail: ['7', [{ url: 'a' }, { url: 'b' }], [layout], 1, { id: 5 }] },
  ])
})

// Each call lacks one condition: first the mounted picture, then the host's `previewImages`. Both
// resolve to undefined rather than reject, so callers need a check and no `catch`.
test('without a preview, or a picture, there is nothing to grow from', async () => {
  await expect(fetchImageLayoutInfo({ ...tapped, ref: null })).resolves.toBeUndefined()
  startHost({ without: ['previewImages'] })
  await expect(fetchImageLayoutInfo(tapped)).resolves.toBeUndefined()
})
