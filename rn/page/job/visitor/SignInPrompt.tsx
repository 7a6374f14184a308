/*
 * Asks a visitor whether to leave the browsing mode for the login, and leaves both answers to its
 * caller.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'

interface Props {
  visible: boolean
  /**
   * The modal does not close itself after this, so the caller decides whether `visible` changes.
   */
  onModalOk: () => void
  /**
   * Serves the cancel button and the modal's own `onClose` alike.
   */
  onModalCancel: () => void
}

const { Words } = makeParts(tokens => ({
  Words: text({
    paddingHorizontal: 32,
    paddingBottom: 24,
    fontSize: 15,
    lineHeight: 23,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** It stays open until its caller closes it. */
export const SignInPrompt = ({ visible, onModalOk, onModalCancel }: Props) => (
  <PopupModal
    visible={visible}
    title="温馨提示"
    showTitleLine={false}
    closable={false}
    cancelText="取消"
    okText="去登录"
    closeAfterCancel={false}
    closeAfterOk={false}
    onCancel={onModalCancel}
    onClose={onModalCancel}
    onOk={onModalOk}
  >
    <Words>关闭仅浏览模式，登录栖栖体验完整功能，发现更多内容和职位？</Words>
  </PopupModal>
)
