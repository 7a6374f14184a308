import { isIOS } from '@/core/device/isIOS'
import { askHost } from '@/core/host/askHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import { filledText, listOf } from '@/core/record/values'

interface PickOptions {
  select_count?: number
  /** The host's own. */
  [option: string]: unknown
}

export interface PickedImage {
  /** The picture's address on this phone. */
  pic: string
  [field: string]: unknown
}

/** One without an address cannot be shown or sent. */
const picked = listOf<PickedImage>(record({ pic: filledText }, 'pic'))

/** Lets the member choose pictures. Whoever chooses none makes it fail without a value, and so does a host that cannot. */
export async function pickImage(
  react_id = currentPage.react_id,
  options: PickOptions = { select_count: 1 },
): Promise<PickedImage[]> {
  const { pickImage, pickImage2, uploadImage, uploadImage2 } = KeltoNative
  if (!uploadImage && !uploadImage2) return Promise.reject()
  const answer = pickImage2 ? await askHost(pickImage2, react_id, toJson(options)) : await askHost(pickImage, react_id)
  const images = answer ? picked(JSON.parse(answer)) : undefined
  return images ? images.map(asAddress) : Promise.reject()
}

/** iOS answers paths, Android addresses. */
const asAddress = (image: PickedImage) =>
  isIOS() && !/^file:\/\//i.test(image.pic) ? { ...image, pic: `file://${image.pic}` } : image
