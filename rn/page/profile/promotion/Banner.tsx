/*
 * Shows a picture banner to members of one of two clubs and opens the member centre on a tap. Two
 * flags in `uinfo` choose the picture, the title and the `fr` value together. Without a flag,
 * before the data is there, or on iOS, nothing is drawn.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import type { ProfileBasicData } from '@/page/person/data/ProfileBasicData'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { Profile_open } from '@/page/profile/open/Profile_open'
import cxo from '@/resource/profile/promotion/cxo.png'
import entrepreneur from '@/resource/profile/promotion/entrepreneur.png'

const clubs = record({ is_cxo_member: flag, is_enterprise_member: flag })
/**
 * A `uinfo` that yields no record counts as no membership, as does a missing flag.
 */
export const isCXO = ({ uinfo }: ProfileBasicData) => Boolean(clubs(uinfo)?.is_cxo_member)
export const isEntrepriseMember = ({ uinfo }: ProfileBasicData) => Boolean(clubs(uinfo)?.is_enterprise_member)

/**
 * The height is fixed and the width follows the screen, so the picture's proportions change with
 * the device.
 */
const { Press, Picture } = makeParts(() => ({
  Press: touchable({}),
  Picture: image({ width: '100%', height: 75, resizeMode: 'stretch' }),
}))

function clubOf(data: ProfileBasicData) {
  // The order decides for a member with both flags: the CXO banner wins.
  if (isCXO(data)) return { picture: cxo, title: 'CXO俱乐部会员', fr: 'cxo' }
  return isEntrepriseMember(data) ? { picture: entrepreneur, title: '企业家会员', fr: 'ent' } : undefined
}

/** The club that the member belongs to, and the way into it. */
export function Banner() {
  const { data } = useFetchBasic()
  // This may be undefined, false or a club; the first two both end at the next line.
  const club = data && !isIOS() && clubOf(data)
  if (!club) return null
  const { picture, title, fr } = club
  const open = () => Profile_open.openMemberCenter({ title, fr, pingParams: { event_name: 'profile_model_banner' } })
  return (
    <ProfileModule name="Banner">
      <Press activeOpacity={0.9} pressThrottle={500} accessibilityLabel={title} onPress={open}>
        <Picture source={picture} />
      </Press>
    </ProfileModule>
  )
}

export default Banner
