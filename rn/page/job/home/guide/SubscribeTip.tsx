import { TooltipBubble } from '@/components/overlay/TooltipBubble'

/** Says where the subscription is to be found: in the host's menu above the page. */
export const SubscribeTip = ({ onClose }: { onClose: () => void }) => (
  <TooltipBubble
    tips="点右上角订阅职位，有合适的第一时间通知你"
    position="topRight"
    containerStyle={place}
    onClose={onClose}
  />
)

// Right below that menu.
const place = { position: 'absolute', top: 0, right: 4 } as const
