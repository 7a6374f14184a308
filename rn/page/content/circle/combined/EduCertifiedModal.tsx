import { OfferSheet } from '@/components/overlay/OfferSheet'
import { OfferSign } from '@/page/content/circle/combined/OfferSign'

interface Props {
  visible: boolean
  onShow: () => void
  onConfirm: () => void
  onClose: () => void
}

/** The school of an intern is certified by now: they can choose who sees their post. */
export const EduCertifiedModal = ({ visible, onShow, onConfirm, onClose }: Props) =>
  visible ? (
    <OfferSheet
      picture={<OfferSign kind="tick" />}
      title="学历认证已通过"
      words="再选一下想去的公司，你的帖子就会出现在它们的同事圈。"
      okText="去填写"
      onOk={onConfirm}
      modalShow={onShow}
      onClose={onClose}
    />
  ) : null
