import { Image, type ImageSourcePropType } from 'react-native'
import { KeltoNativeFeed } from '@/core/host/KeltoNativeFeed'

// biome-ignore lint/plugin: asked before anybody needs it, and the same for as long as the app is installed
let documentDirectory = ''
KeltoNativeFeed.getDocumentDirectoryPath?.(path => {
  documentDirectory = path || ''
})

interface Resource {
  /** A picture that ships with the app counts as an address: `getResourceUri({ url: avatar })`. */
  url?: string | ImageSourcePropType | null
  /** Where the host keeps a file of its own. */
  path?: string
}

/** The address by which a picture or a video can be shown. */
export const getResourceUri = ({ url, path = '' }: Resource) => addressOf(url) || documentDirectory + path

function addressOf(url: Resource['url']) {
  if (typeof url === 'string') return url
  return url ? Image.resolveAssetSource(url).uri : ''
}
