import { worldPart } from './worldPart'

/** How members can be reached outside of the network, by id. */
export const contactDetails = worldPart(
  () =>
    new Map<number, { mobile: string; email?: string }>([
      [1005, { mobile: '13800001005', email: 'chenshubai@example.com' }],
      [1016, { mobile: '13800001016', email: 'jinanxing@example.com' }],
      [1039, { mobile: '13800001039', email: 'vivian.ye.translation.studio@example.com' }],
    ]),
)
