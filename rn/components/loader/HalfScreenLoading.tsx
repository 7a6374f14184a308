import { LoadingStatusView } from '@/components/loader/LoadingStatusView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { DEVICE_HEIGHT } from '@/components/scale/design750'

const { Half } = makeParts(() => ({ Half: view({ minHeight: DEVICE_HEIGHT / 2 }) }))

/**
 * For callers who name it: loading, where the content would begin further up than its middle. `BlockLoader` is the
 * usual one.
 */
export const HalfScreenLoading = () => (
  <Half>
    <LoadingStatusView status="loading" />
  </Half>
)
