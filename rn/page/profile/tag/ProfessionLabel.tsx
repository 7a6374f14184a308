/*
 * Shows a member's tags as one card put together from two fetched records: the basic card gives
 * the encoded id, the tags give the names and the sum of likes. A placeholder holds the room while
 * the tags are on their way. A broadcast about a deleted tag calls for the tags anew and also
 * takes the tag out of the own record.
 */
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'
import { broadcastOf } from '@/core/events/broadcastOf'
import { useBroadcast } from '@/core/events/useBroadcast'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchUserTags } from '@/page/person/data/useFetchUserTags'
import { ProfessionTagCard } from '@/page/profile/edit/profession/ProfessionTagCard'
import { Profile_MODULE_PADDING_HORIZENTAL, Profile_MODULE_PADDING_VERTICAL } from '@/page/profile/frame/measures'
import { modelWrapper } from '@/page/profile/frame/modelWrapper'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'
import { forgetTag } from '@/page/profile/tag/forgetTag'

/** A member has deleted one of the own tags, on a web page. */
const tagDeleted = broadcastOf({
  action: 'broadcast_tag_delete',
  data: record({ tag: record({ tag: text }, 'tag') }, 'tag'),
})

const name = 'profile_model_profession_label'

const { Inset, Coming } = makeParts(tokens => ({
  // The card has room of its own.
  Inset: view({
    marginHorizontal: -Profile_MODULE_PADDING_HORIZENTAL,
    marginVertical: -Profile_MODULE_PADDING_VERTICAL,
  }),
  // As high as the card.
  Coming: view({ justifyContent: 'center', height: 68, backgroundColor: tokens['bg-card'] }),
}))

/**
 * The wrapper's own padding already moves the line in, so only the difference is added: with 16
 * wanted and 12 there, the margin is 4.
 */
const styles = StyleSheet.create({
  line: { marginLeft: Profile_MODULE_PADDING_HORIZENTAL - modelWrapper().paddingHorizontal },
})

const Place = () => (
  <Coming style={modelWrapper()}>
    <SkeletonBlock width={160} height={14} style={styles.line} />
    <SkeletonBlock width={64} bottom={0} style={styles.line} />
  </Coming>
)

/** What others say that the member is good at. */
export function ProfessionLabel() {
  const { card } = useFetchBasic().data ?? {}
  const { data: tags, error, mutate } = useFetchUserTags()
  useBroadcast(tagDeleted, ({ tag: { tag } }) => {
    mutate()
    forgetTag(tag)
  })

  // The hooks stand above this return, since React needs them in the same order at each render.
  if (!card) return null
  // The rows below must not move away from under a finger.
  if (!tags && !error) return <Place />
  // An empty name gives way to the tag, and a record with neither yields an empty array, which
  // flatMap drops.
  const names = tags?.flatMap(({ tag, name }) => name || tag || []) ?? []
  // Tags are missing here only after an error; tags that are at hand are still shown beside one.
  if (!tags || names.length === 0) return null
  // A record without a count adds 0: counts of 3, none and 4 make 7, shown as 7次认可. A sum of 0
  // leaves the line out.
  const likes = tags.reduce((sum, { cnt = 0 }) => sum + cnt, 0)
  const info = {
    tag: names.join(','),
    source_info: likes > 0 ? `${likes}次认可` : undefined,
    encode_ktid: card.encode_ktid,
  }
  return (
    <ProfileModule name={name}>
      <Inset>
        <ProfessionTagCard info={info} from={name} />
      </Inset>
    </ProfileModule>
  )
}
