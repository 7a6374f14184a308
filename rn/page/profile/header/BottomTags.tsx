/*
 * Shows the small tags in the profile's header: when the member was active, how many friends are
 * shared, and the contact tag. Each value comes from a hook, so the component takes no props. The
 * outer view is rendered even when there is nothing to show, because the exposure hook's ref hangs
 * on it.
 */
import { Image, View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useOwnerActiveTime } from '@/page/person/data/useOwnerActiveTime'
import { ContactTag } from '@/page/profile/contact/ContactTag'
import { useProfileContactFold } from '@/page/profile/contact/useProfileContactFold'
import { useModuleExposure } from '@/page/profile/frame/useModuleExposure'
import online from '@/resource/kit/badge/online.png'

const { Row, Tag, Words } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 12 }),
  Tag: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 22,
    paddingHorizontal: 8,
    gap: 4,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Words: text({ fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
}))

/** What there is to know of the member's ways: when he was here, and whom both know. */
export function BottomTags() {
  const { card, isMe } = useFetchBasic().data ?? {}
  const activeTime = useOwnerActiveTime()
  const { pushRef } = useModuleExposure('profile_model_header')
  const hasContactTag = useProfileContactFold().isExperimentTwo
  // Zero means no tag: on one's own page, and also while the card or its count is missing.
  const friends = isMe ? 0 : (card?.cmf ?? 0)
  // Put into the outer view only if at least one tag has something to show. An empty row would
  // still bring its top margin of 12 and leave a gap.
  const tags = (
    <Row>
      {activeTime ? (
        <Tag>
          <Image source={online} style={square(10)} />
          <Words>{activeTime}</Words>
        </Tag>
      ) : null}
      {friends ? (
        <Tag>
          <Words>{`${friends}位共同好友`}</Words>
        </Tag>
      ) : null}
      {hasContactTag ? <ContactTag /> : null}
    </Row>
  )
  // The header counts as seen without any tag, too.
  return (
    <View ref={pushRef} collapsable={false}>
      {activeTime || friends || hasContactTag ? tags : null}
    </View>
  )
}
