import { TipBubble } from '@/components/overlay/TipBubble'

/** Says where the subscription is to be found: in the host's menu above the page. */
export const SubscribeTip = ({ top, onClose }: { top: number; onClose: () => void }) => (
  <TipBubble title="订阅职位，有合适的第一时间通知你" showClose style={{ top, right: 12 }} onClose={onClose} />
)
