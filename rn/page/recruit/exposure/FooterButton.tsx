/*
 * Shows the button that starts a booking, on the ground at the lower edge of the page. It keeps no
 * state: the page decides when it is disabled or sending, and until a position is loaded nothing
 * is drawn.
 */
import { Button } from '@/components/button/Button'
import { FooterGround } from '@/page/recruit/exposure/FooterGround'
import type { ExposedPosition } from '@/page/recruit/exposure/superExposureApi'

interface Props {
  /** Without a position there is nothing to book. */
  positionData?: ExposedPosition
  footerButtonDisabled: boolean
  isSending: boolean
  onPressReserve: () => void
}

export const FooterButton = ({ positionData, footerButtonDisabled, isSending, onPressReserve }: Props) =>
  positionData ? (
    <FooterGround>
      <Button
        type="button_xl_block_black_round"
        disabled={footerButtonDisabled}
        sending={isSending}
        onClick={onPressReserve}
      >
        立即预约
      </Button>
    </FooterGround>
  ) : null
