import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import onCard from '@/resource/profile/promotion/onCard.png'
import onList from '@/resource/profile/promotion/onList.png'

const { Example } = makeParts(() => ({
  Example: image({ alignSelf: 'center', width: 234, height: 320, marginVertical: 20 }),
}))

interface Props {
  visible: boolean
  /** 1 for the card, anything else for lists of people. */
  viewType: number
  onClose: () => void
}

/** Where others will see the broadcast. */
export const PreviewSheet = ({ visible, viewType, onClose }: Props) => (
  <PopupModal visible={visible} title="预览" footer={null} onClose={onClose}>
    <Example source={viewType === 1 ? onCard : onList} />
  </PopupModal>
)
