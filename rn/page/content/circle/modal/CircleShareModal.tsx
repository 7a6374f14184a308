import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'

interface Props {
  visible: boolean
  isInsideCircle: boolean
  onCancel: () => void
  onConfirm: () => void
}

/** Who shares a circle is told what others will see of it. */
export const CircleShareModal = ({ visible, isInsideCircle, onCancel, onConfirm }: Props) => (
  <ConfirmDialog
    visible={visible}
    title={isInsideCircle ? '分享到圈子外面？' : '邀请别人进这个圈子？'}
    contentText={
      isInsideCircle
        ? '圈子里的帖子只有认证同事能看到。分享出去的是圈子的介绍，不包含任何帖子。'
        : '对方需要认证在这家公司的工作经历，才能看到圈子里的内容。'
    }
    okText="继续分享"
    onOk={onConfirm}
    onRequestClose={onCancel}
  />
)
