/*
 * Draws the offer as a module of the profile, with the tip line inside the same touchable, so a
 * tap on either opens the shop. The source 'profile_button' tells these taps from those of the
 * dialog, both in tracking and in the shop's request.
 */
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { ExposureButton, ExposureText, ExposureTip } from '@/page/profile/promotion/exposureParts'
import { openExposureShop } from '@/page/profile/promotion/openExposureShop'

const { Press } = makeParts(() => ({ Press: touchable({ alignItems: 'center' }) }))

/** Offers the owner to be seen by more people. */
export const ProfileExposureButton = () => (
  <ProfileModule name="ExposureEntry">
    <Press pressThrottle={500} onPress={() => openExposureShop('profile_button')}>
      <ExposureButton>
        <ExposureText>让更多人看到我</ExposureText>
      </ExposureButton>
      <ExposureTip>推广主页，预计新增 1000+ 次曝光</ExposureTip>
    </Press>
  </ProfileModule>
)
