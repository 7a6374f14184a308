import { OfferSheet } from '@/components/overlay/OfferSheet'
import { OfferSign } from '@/page/content/circle/combined/OfferSign'

interface Props {
  visible: boolean
  confirmText: string
  /** In place of what it says by itself. */
  subTitle?: string
  onShow: () => void
  onConfirm: () => void
  onClose: () => void
}

/** Offers an intern to show a post in the circles of big companies. */
export const BigCompanyExposureModal = ({ visible, confirmText, subTitle, onShow, onConfirm, onClose }: Props) =>
  visible ? (
    <OfferSheet
      picture={<OfferSign kind="building" />}
      title="把你的帖子推给大厂员工"
      words={subTitle || '选择想去的公司，师兄师姐会在同事圈里看到你的帖子和简历。'}
      okText={confirmText}
      onOk={onConfirm}
      modalShow={onShow}
      onClose={onClose}
    />
  ) : null
