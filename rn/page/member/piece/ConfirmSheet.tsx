/*
 * Puts the confirm content into a popup without the popup's own title, close button and footer;
 * closing only calls changeIsShow(false), so the caller must lower is_show.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { type ConfirmContentProps, LeadConfirmContent } from '@/page/member/piece/LeadConfirmContent'

interface Props extends ConfirmContentProps {
  is_show?: boolean
}

/** Asks whether to go on, from below. */
export const ConfirmSheet = ({ is_show = false, ...content }: Props) => (
  <PopupModal
    visible={is_show}
    showTitle={false}
    closable={false}
    footer={null}
    onClose={() => content.changeIsShow?.(false)}
  >
    <LeadConfirmContent {...content} />
  </PopupModal>
)
