import { InView, type InViewProps } from '@/core/exposure/InView'
import { TrackScope, type TrackScopeProps } from '@/core/exposure/TrackScope'

interface Props extends TrackScopeProps, Omit<InViewProps, 'mode' | 'inviewKey'> {
  exposureMode?: InViewProps['mode']
  exposureKey?: string
}

/** Goes around a list: names the records sent inside it, and knows which of its trackers are in view. */
export const ExposureContainer = ({
  page,
  module,
  extra,
  requestInfo,
  exposureMode,
  exposureKey,
  ...inView
}: Props) => (
  <TrackScope page={page} module={module} extra={extra} requestInfo={requestInfo}>
    <InView {...inView} mode={exposureMode} inviewKey={exposureKey} />
  </TrackScope>
)
