/*
 * A button that records the press and then opens the page with the member's own ratings, telling
 * that page where the visit came from.
 */
import { Button } from '@/components/button/Button'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { logV2 } from '@/core/tracking/pingUrls'

/** Leads from the ratings of a company to the member's own. */
export const MyRatingsButton = ({ pingParams }: { pingParams: object }) => (
  <Button
    type="button_s_exact_white_round"
    pressThrottle={500}
    onClick={() => {
      // The caller's pingParams go into this record only, not into the route.
      logV2('', 'company_rating.top.my_rating.click', pingParams)
      openSchemaThrottle('', screenRoute('MyRatingsPage', { fr: 'company_rating_list' }))
    }}
  >
    我的评分
  </Button>
)
