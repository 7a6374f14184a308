/*
 * Draws one invited friend as a face with up to two badges and a line of award text. Each of these
 * extras hangs on its own field, so a friend may have an award without yet counting as a success.
 * Success changes two things, the check mark and the colour of the award.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import spark from '@/resource/growth/invite/spark.png'
import checked from '@/resource/kit/choice/checked.png'

interface InvitedUser {
  img?: string
  /** The invitation counts. */
  success?: boolean
  /**
   * Renamed to hasSpark where it is read, since the plain name would hide the imported picture.
   */
  spark?: boolean
  /** What the member gets for this friend. */
  award?: string
}

/**
 * Check ends at 32 + 18 = 50 and Spark begins at -2, so on a face 48 high each juts out by 2.
 */
const { Item, Face, Check, Spark, Award } = makeParts((tokens, isDark) => ({
  Item: view({ alignItems: 'center', width: 64 }),
  Face: netImage({ ...circle(48), backgroundColor: tokens['tag-gray-bg'] }),
  Check: image({ position: 'absolute', top: 32, right: 6, width: 18, height: 18 }),
  Spark: image({ position: 'absolute', top: -2, right: 6, width: 18, height: 18 }),
  Award: text(
    { marginTop: 6, fontSize: 11, lineHeight: 16, color: tokens['common-tertiary'] },
    { success: { fontWeight: '500', color: isDark ? '#FF8A6B' : '#C8401C' } },
  ),
}))

/** A friend whom the member has invited, and what that has brought. */
export const InvitedUserItem = ({ data: { img, success, spark: hasSpark, award } }: { data: InvitedUser }) => (
  <Item>
    <Face source={{ uri: img }} />
    {success ? <Check accessibilityLabel="邀请成功" source={checked} /> : null}
    {hasSpark ? <Spark source={spark} /> : null}
    {award ? (
      <Award numberOfLines={1} success={success}>
        {award}
      </Award>
    ) : null}
  </Item>
)
