/*
 * Shows the share panel behind a button with a picture from the server, with no address, and with
 * an address meant to fail.
 */
import { ByButton } from '@/components/sample/ByButton'
import type { Samples } from '@/components/sample/Samples'
import { ImageSharePanel } from '@/page/content/publish/image/ImageSharePanel'
import type { ImageAddress } from '@/page/content/publish/image/imageAddress'

// A path alone would be a file of the phone.
const server = globalThis.location?.origin ?? 'https://files.kelto.example'

/**
 * Hiding takes the panel out of the tree, so the next press starts one with fresh state.
 */
const byButton = (address: ImageAddress) => (
  <ByButton>
    {(visible, hide) => (visible ? <ImageSharePanel {...address} fr="sample" onClose={hide} /> : null)}
  </ByButton>
)

export default {
  name: 'ImageSharePanel',
  states: {
    网络图片: byButton({ image_uri: `${server}/api/pictures/post/51004/1.svg` }),
    没有图片: byButton({}),
    坏了的图片: byButton({ url: 'https://files.kelto.example/lost.png' }),
  },
} satisfies Samples
