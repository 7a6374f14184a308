import { LoadingStatusView } from '@/components/loader/LoadingStatusView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { DEVICE_HEIGHT } from '@/components/scale/design750'

const { Half } = makeParts(() => ({ Half: view({ minHeight: DEVICE_HEIGHT / 2 }) }))

/** Loading, where the content would begin further up than its middle. */
export const HalfScreenLoading = () => (
  <Half>
    <LoadingStatusView status="loading" />
  </Half>
)
