/*
 * Lays the server's words about a chat limit into a confirm body, inside a popup whose own footer
 * is switched off. It keeps no state: whoever draws it holds the visibility and must change it in
 * the close handler.
 */
import { ConfirmBody } from '@/components/overlay/ConfirmBody'
import { PopupModal } from '@/components/overlay/PopupModal'
import type { ChatLimit } from '@/page/recruit/talent/TalentListContext'

interface Props {
  showDChatLimitDialog: boolean
  limitDialogInfo?: ChatLimit['info']
  /** Of the first button. */
  onPress?: () => void
  handleCloseIconClick: () => void
  handleMaskClick?: () => void
}

/** Why a chat does not begin, in the server's words, and what can be done about it. */
export const DirectChatLimitDialog = ({
  showDChatLimitDialog,
  limitDialogInfo: { header = '', content = {}, footer = {} } = { content: {}, footer: {} },
  onPress,
  handleCloseIconClick,
  handleMaskClick = handleCloseIconClick,
}: Props) => (
  <PopupModal
    visible={showDChatLimitDialog}
    title={header}
    showTitleLine={false}
    footer={null}
    onClose={handleCloseIconClick}
    onPressMask={handleMaskClick}
  >
    <ConfirmBody
      title={content.main}
      content={content.sub}
      okText={footer.positiveBtn || '我知道了'}
      cancelText={footer.nagativeBtn}
      onOk={() => {
        // Closing comes first so that an `onPress` which shows another limit has the last word on
        // the state.
        handleCloseIconClick()
        onPress?.()
      }}
      onCancel={handleCloseIconClick}
    />
  </PopupModal>
)
