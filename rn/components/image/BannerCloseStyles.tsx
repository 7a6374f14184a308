import type { ComponentProps } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

/** A cross is smaller than a finger. */
const closeArea = (reach: number) => (props: ComponentProps<typeof KTTouchableOpacity>) => (
  <KTTouchableOpacity accessibilityLabel="关闭" hitSlop={reach} {...props} />
)

const corner = { position: 'absolute', top: 0, right: 0 } as const

/** A banner with a round cross or a bare one in its corner. */
export const BannerCloseStyles = makeParts(() => ({
  Container: view({ alignItems: 'center' }),
  Image: image({ width: '100%', height: '100%' }),
  BannerContainer: view({}),
  RoundCloseContainer: part(closeArea(8), { ...corner, width: 24, height: 24, margin: 12 }),
  SquareCloseContainer: part(closeArea(15), { ...corner, width: 10, height: 10, margin: 15 }),
}))
