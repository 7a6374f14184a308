import { TooltipBubble } from '@/components/overlay/TooltipBubble'

/** Says where the subscription is to be found: in the host's menu above the page. */
export const SubscribeTip = ({ top, onClose }: { top: number; onClose: () => void }) => (
  <TooltipBubble
    tips="点右上角订阅职位，有合适的第一时间通知你"
    position="topRight"
    containerStyle={[place, { top }]}
    onClose={onClose}
  />
)

const place = { position: 'absolute', right: 12 } as const
