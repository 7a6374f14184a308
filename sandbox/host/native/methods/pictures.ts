/*
 * Picks, uploads, saves and draws pictures for a page. Picking goes through the gallery, and an
 * upload sends nothing: it answers after a short wait, as the mood of the switches demands. The
 * picture table takes in the upload table and adds saving, capturing a view and drawing a QR code
 * on a canvas.
 */
import { encode } from 'uqr'
import { readJson, toJson } from '@/core/host/Json'
import type { PictureMethods, UploadMethods } from '@/core/host/methods/PictureMethods'
import { nodeOf } from '../../platform/findNodeHandle'
import { drawView } from '../drawView'
import type { HostParts } from '../HostParts'
import { showGallery } from '../showGallery'

export function uploadMethods({ overlays, switches }: HostParts): UploadMethods {
  // Two picked pictures answer '[{"pic":…},{"pic":…}]', and leaving the gallery answers an empty
  // text.
  const pick = (count: number, answer: (images: string) => void) =>
    showGallery(
      overlays,
      count,
      urls => answer(toJson(urls.map(pic => ({ pic })))),
      () => answer(''),
    )
  // A picture is known to the network by the address that it has already.
  const uploaded = (path: string) => {
    // An upload that goes wrong is still answered, with an empty text or with an `error_msg` in
    // place of the `pic_id`.
    if (switches.mood === 'empty') return ''
    const fails = switches.mood === 'offline' || switches.mood === 'failing'
    return toJson(fails ? { error_msg: '图片上传失败' } : { pic_id: path })
  }
  // `uploaded` runs when the timer fires, so the mood 600 milliseconds after the call decides, not
  // the mood at the call.
  const upload = (path: string, answer: (image: string) => void) => void setTimeout(() => answer(uploaded(path)), 600)

  return {
    pickImage: (_react_id, answer) => pick(1, answer),
    pickImage2: (_react_id, options, answer) => pick(readJson(options, {}).select_count ?? 1, answer),
    uploadImage: upload,
    uploadImage2: (options, answer) => upload(readJson(options, { fpath: '' }).fpath, answer),
  }
}

export const pictureMethods = (host: HostParts): PictureMethods => ({
  ...uploadMethods(host),
  save_image(image, done) {
    const { imageUrl, successToast } = readJson(image, { imageUrl: '', successToast: '', failToast: '' })
    // The link need not be part of the page to be clicked. An empty `download` leaves the file
    // name to the browser.
    Object.assign(document.createElement('a'), { href: imageUrl, download: '' }).click()
    host.overlays.set({ toast: { text: successToast } })
    done()
  },
  // The second handler catches a failed drawing only, not an error thrown by `answer`, so the page
  // is not answered twice.
  captureView: (node, options, answer) =>
    drawView(nodeOf(node) as HTMLElement, readJson(options, { quality: 1 }).quality).then(answer, () => answer('')),
  generateQrCode: (text, _empty, answer) => answer(drawQrCode(text)),
})

/** A PNG picture as Base64 text. */
function drawQrCode(text: string) {
  // The border is counted in `size`: the smallest code has 21 modules, which makes 25, and at 8
  // pixels each the canvas is 200 wide.
  const { data, size } = encode(text, { border: 2 })
  const cell = 8
  const canvas = Object.assign(document.createElement('canvas'), { width: size * cell, height: size * cell })
  const context = canvas.getContext('2d')
  // The page of the unit tests draws nothing. There the code is where it leads.
  if (!context) return btoa(encodeURI(text))
  // A new canvas is transparent, so the white ground has to be painted before the dark cells.
  context.fillStyle = 'white'
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.fillStyle = 'black'
  data.forEach((row, y) => {
    row.forEach((isDark, x) => {
      if (isDark) context.fillRect(x * cell, y * cell, cell, cell)
    })
  })
  // Cuts the data URL up to its comma. Base64 has no comma of its own, so the picture stays whole.
  return canvas.toDataURL('image/png').replace(/^.*,/, '')
}
