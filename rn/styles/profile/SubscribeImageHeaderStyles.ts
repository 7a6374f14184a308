import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import { subscribeHeader } from '@/styles/profile/subscribeHeader'

/** A title that is a picture, with a subscribe control at the end of its row. */
export const SubscribeImageHeaderStyles = makeParts(() => ({
  ...subscribeHeader({ fontSize: 12, lineHeight: 16, fontWeight: 'bold' }),
  Icon: image({ width: 124, height: 16 }),
}))
