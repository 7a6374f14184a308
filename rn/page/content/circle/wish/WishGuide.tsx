import { OfferSheet } from '@/components/overlay/OfferSheet'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import lantern from '@/resource/wish/lantern.png'

interface Props {
  onShare: () => void
  /** It has gone, whatever was pressed. */
  onHide: () => void
}

const { Lantern } = makeParts(() => ({ Lantern: image({ alignSelf: 'center', width: 72, height: 72 }) }))

/** Follows a member's first wish: friends make it rise. */
export const WishGuide = ({ onShare, onHide }: Props) => (
  <OfferSheet
    picture={<Lantern source={lantern} />}
    title="愿望已经挂上心愿墙"
    words="朋友每点一次祝福，它就升得更高"
    okText="邀请好友"
    onOk={onShare}
    cancelText="知道了"
    onHide={onHide}
  />
)
