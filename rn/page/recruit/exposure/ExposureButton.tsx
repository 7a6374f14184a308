/*
 * Puts the booking button on the page's footer; a press is recorded and then leads on to the list
 * of positions. Navigation is left to `goPage`, and while `loading` the button is disabled.
 */
import { Button } from '@/components/button/Button'
import { FooterGround } from '@/page/recruit/exposure/FooterGround'
import { pingEvent } from '@/page/recruit/pingEvent'
import { SuperExposureJobList } from '@/page/recruit/recruiterConstants'

interface Props {
  loading: boolean
  goPage: (options: { target: string }) => void
}

/** Leads to the positions that can stand at the top. */
export function ExposureButton({ loading, goPage }: Props) {
  // The record goes out before the page is left.
  const press = () => {
    pingEvent({ event_name: 'supexp_effect.sup_exposure.order.click' })
    goPage({ target: SuperExposureJobList })
  }
  return (
    <FooterGround>
      <Button type="button_xl_block_black_round" disabled={loading} pressThrottle={500} onClick={press}>
        预约置顶
      </Button>
    </FooterGround>
  )
}
