/*
 * Checks that a capture waits for all pictures in the frame and for its code, and that it gives an
 * empty path where the host lacks the method. The first test swaps the global Image for a fake
 * whose load events it fires by hand, so the order of arrivals is its own choice. The host's
 * methods are set on or deleted from one shared native module object, and they are not put back
 * afterwards.
 */
import { render, screen } from '@testing-library/react'
import { createRef } from 'react'
import { NativeModules } from 'react-native'
import { expect, onTestFinished, test, vi } from 'vitest'
import { CaptureFrame, type CaptureFrameHandle } from '@/components/image/CaptureFrame'
import { FramedImage } from '@/components/image/FramedImage'

/** Pictures that arrive, or fail, when the test says so. */
function holdPictures() {
  // Each Image made lands here. Its address is set only after it was made, so find compares
  // addresses when it is called.
  const coming: { src: string; onload?: (event: object) => void; onerror?: () => void }[] = []
  vi.stubGlobal(
    'Image',
    class {
      src = ''
      /**
       * Decoding ends at once, which leaves onload and onerror to decide when a picture is there.
       */
      decode = async () => {}
      constructor() {
        coming.push(this)
      }
    },
  )
  onTestFinished(() => void vi.unstubAllGlobals())
  const find = (address: string) => coming.find(({ src }) => src.startsWith(address))
  return find
}

test('a picture is taken once all in it has loaded or failed, its code included', async () => {
  const find = holdPictures()
  const capture = vi.fn((_node, _options, answer: (path: string) => void) => answer('/cache/shot.jpg'))
  const code = vi.fn((_text, _empty, answer: (png: string) => void) => answer('abc'))
  Object.assign(NativeModules.KeltoNative as object, { captureView: capture, generateQrCode: code })

  const frame = createRef<CaptureFrameHandle>()
  render(
    <CaptureFrame ref={frame} share_url="https://web.kelto.example/7">
      <FramedImage uri="/found.png" />
      <FramedImage uri="/lost.png" />
    </CaptureFrame>,
  )
  // Not awaited yet: the pictures it waits for are let in further down.
  const taken = frame.current?.capture(0.8)
  await screen.findByText('长按识别二维码')
  expect(code.mock.calls[0]?.[0]).toBe('https://web.kelto.example/7')

  find('/found')?.onload?.({})
  find('/lost')?.onerror?.()
  // Gives a capture that waits too little the time to show itself. Both pictures have ended by
  // now, and only the code is still to load.
  await new Promise(resolve => setTimeout(resolve, 50))
  expect(capture).not.toHaveBeenCalled()
  find('data:')?.onload?.({})
  await expect(taken).resolves.toBe('/cache/shot.jpg')
  // The options reach the host as JSON text, with the quality given to capture above.
  expect(capture.mock.calls[0]?.[1]).toBe('{"quality":0.8}')
})

test('a host that cannot take pictures gives none', async () => {
  delete NativeModules.KeltoNative?.captureView
  const frame = createRef<CaptureFrameHandle>()
  render(<CaptureFrame ref={frame} />)
  await expect(frame.current?.capture()).resolves.toBe('')
})
