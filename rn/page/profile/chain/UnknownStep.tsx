import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { StepFrame } from '@/page/profile/chain/StepFrame'

/** A step that this version does not know. It can be left as any other. */
export const UnknownStep = () => (
  <StepFrame>
    <EmptyPageView title="当前版本暂不支持这一步" subtitle="更新后再来完善吧" style={{ marginTop: 80 }} />
  </StepFrame>
)
