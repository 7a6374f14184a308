/*
 * Shows the impressions on the profile as one block to tap, which leads to the list of all. The
 * tags come from useFetchImpressionTags and are asked for again when a change is broadcast, so the
 * block follows what was given or withdrawn elsewhere.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchImpressionTags } from '@/page/person/data/useFetchImpressionTags'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { FriendImpressionsBlock } from '@/page/profile/impression/FriendImpressionsBlock'
import { useImpressionNews } from '@/page/profile/impression/useImpressionNews'
import { openOpinions } from '@/page/profile/open/openOpinions'

/**
 * Arrow is 20 high, like a line of the block's title, which keeps it beside the title rather than
 * in the middle of a long list.
 */
const { All, Words, Arrow } = makeParts(() => ({
  All: touchable({ flexDirection: 'row', gap: 8 }),
  Words: view({ flex: 1 }),
  Arrow: view({ justifyContent: 'center', height: 20 }),
}))

/** The impressions that friends have of the member. They lead to all, where some can be withdrawn. */
export function ProfileImpressions() {
  const page = usePageContext()
  const { tokens } = useTheme()
  const { data: basic } = useFetchBasic()
  const { data = [], mutate } = useFetchImpressionTags()
  // Stands before the early return because hooks must run on each render. A block that is hidden
  // for want of tags thus still hears of the first one.
  useImpressionNews(() => void mutate())
  // While the tags are loading they count as an empty list, so no empty module flashes up.
  if (!basic || data.length === 0) return null
  return (
    <ProfileModule name="profile_impressions">
      <All activeOpacity={0.6} pressThrottle={500} onPress={() => openOpinions(page)}>
        <Words>
          <FriendImpressionsBlock data={data} />
        </Words>
        <Arrow>
          <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
        </Arrow>
      </All>
    </ProfileModule>
  )
}
