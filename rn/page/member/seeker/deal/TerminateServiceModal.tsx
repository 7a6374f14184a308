/*
 * Asks for confirmation before a service is ended, in a sheet with a warning about lost earnings
 * and two buttons. The cross, the cancel button and the sheet's own change of visibility all end
 * in `onCancel`; the confirm button alone calls `handleReceive`. No state is held here, so the
 * sheet stays up after either answer until the parent sets `visible` to false.
 */
import { CloseMark } from '@/components/overlay/CloseMark'
import { ModalButtonRow } from '@/components/overlay/ModalButtonRow'
import { SheetModal } from '@/components/overlay/SheetModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

interface Props {
  /**
   * Absent counts as hidden.
   */
  visible?: boolean
  /** Ends the service. */
  handleReceive: () => void
  onCancel: () => void
}

const { Body, Title, Words } = makeParts(tokens => ({
  Body: view({ paddingTop: 48, paddingBottom: 16 }),
  Title: text({
    fontSize: 17,
    fontWeight: '600',
    lineHeight: 24,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Words: text({
    marginTop: 8,
    marginBottom: 24,
    paddingHorizontal: 24,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** Asks a member of the staff whether to stop referring somebody. */
export const TerminateServiceModal = ({ visible = false, handleReceive, onCancel }: Props) => (
  <SheetModal visible={visible} replaceContent changeVisible={onCancel}>
    <Body>
      <CloseMark onPress={onCancel} />
      <Title accessibilityRole="header">确定终止服务</Title>
      <Words>终止服务后将无法收到订单收益，是否终止？</Words>
      <ModalButtonRow
        button_length={2}
        ok_text="确定"
        cancel_text="取消"
        clickOK={handleReceive}
        clickCancel={onCancel}
      />
    </Body>
  </SheetModal>
)
