/*
 * Lists sample states of the components that show several people, along with some single pictures.
 * The default export is an array in which each entry has a component's name and a map from a
 * state's label to a ready element; `alsoCalled` adds further names that the entry covers. The
 * elements are built once, as the module loads, from the shared faces and people, and the one
 * press handler given does nothing.
 */
import { AvatarListParts } from '@/components/avatar/AvatarListParts'
import { AvatarSliderStyles } from '@/components/avatar/AvatarSliderStyles'
import { AvatarStack } from '@/components/avatar/AvatarStack'
import { AvatarUploadImage } from '@/components/avatar/AvatarUploadImage'
import { BlurAvatar } from '@/components/avatar/BlurAvatar'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { GroupMessageCountTag } from '@/components/avatar/GroupMessageCountTag'
import { NoticeAvatarBox } from '@/components/avatar/NoticeAvatarBox'
import { OverlapAvatarGroup } from '@/components/avatar/OverlapAvatarGroup'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { faces, people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'

/**
 * Sets variants of one state side by side; they are centred because their heights may differ.
 */
const { Row } = makeParts(() => ({ Row: view({ flexDirection: 'row', alignItems: 'center', gap: 24 }) }))
const { elite, vip, nobody, longName } = people
/**
 * `OverlapAvatarGroup` wants records, while `faces` holds bare addresses. The index becomes the
 * `id`, which the group uses as its React key, so it must be unique in a list; the added
 * `faceless` entry has a string that no index can equal. `AvatarStack` is shown with both forms,
 * and for records it is told by `paramName` which field has the address.
 */
const avatars = faces.map((source, id) => ({ source, id }))

const { CardTitle, AvatarList, AvatarBox, AvatarText } = AvatarListParts
/**
 * `styles` is for `SingleAvatarContainer`: the slider sample compares each person with `elite` by
 * identity, giving that one `centerAvatar` and its neighbours `extraAvatar`.
 */
const { Container, AvatarContainerView, SingleAvatarContainer, AnimatedAvatarSlider, styles } = AvatarSliderStyles

/**
 * The states are picked for their edge cases. A single face in `OverlapAvatarGroup` is also the
 * last, so its margin is 0 and nothing is placed absolutely. In the larger group a circle is 32 +
 * 2 × 2 = 36 wide and the step 36 - 10 = 26, so the last of six starts at 130. `NoticeAvatarBox`
 * gets three pictures under a label that speaks of two, as it draws no more than that.
 */
const samples: Samples[] = [
  {
    name: 'OverlapAvatarGroup',
    states: {
      三个: <OverlapAvatarGroup avatars={avatars.slice(0, 3)} />,
      一个: <OverlapAvatarGroup avatars={avatars.slice(0, 1)} />,
      有人没有图: <OverlapAvatarGroup avatars={[...avatars.slice(0, 2), { source: '', id: 'faceless' }]} />,
      较大: <OverlapAvatarGroup avatars={avatars.slice(0, 6)} avatarSize={32} avatarBorder={2} overlapWidth={10} />,
    },
  },
  {
    name: 'AvatarStack',
    states: {
      三个和其他人: <AvatarStack avatars={faces.slice(0, 3)} />,
      没有其他人: <AvatarStack avatars={avatars.slice(0, 5)} paramName="source" defaultAvatar="" />,
    },
  },
  {
    name: 'NoticeAvatarBox',
    states: {
      '一个、两个': (
        <Row>
          <NoticeAvatarBox images={faces.slice(0, 1)} />
          <NoticeAvatarBox images={faces.slice(0, 3)} clickable onPress={() => {}} />
        </Row>
      ),
    },
  },
  { name: 'GroupMessageCountTag', inline: true, states: { 平常: <GroupMessageCountTag count={12} /> } },
  {
    name: 'AvatarListParts',
    alsoCalled: ['CardTitle', 'AvatarList', 'AvatarBox', 'AvatarText'],
    states: {
      一排人: (
        <>
          <CardTitle>你可能认识的人</CardTitle>
          <AvatarList>
            {[elite, vip, nobody, longName].map(person => (
              <AvatarBox key={person.name}>
                <ContactAvatar contact={person} avatar_size="xl" />
                <AvatarText numberOfLines={1}>{person.name}</AvatarText>
              </AvatarBox>
            ))}
          </AvatarList>
        </>
      ),
    },
  },
  {
    name: 'BlurAvatar',
    alsoCalled: ['LineMask'],
    states: {
      '平常、模糊、没有图': (
        <Row>
          <BlurAvatar url={elite.avatar} />
          <BlurAvatar url={elite.avatar} blur />
          <BlurAvatar blur />
          <BlurAvatar url={vip.avatar} size={44} blur />
        </Row>
      ),
    },
  },
  {
    name: 'AvatarUploadImage',
    states: {
      '有图、没有图': (
        <Row>
          <AvatarUploadImage avatar={elite.avatar} />
          <AvatarUploadImage />
          <AvatarUploadImage avatar={elite.avatar} useNew />
          <AvatarUploadImage useNew />
        </Row>
      ),
    },
  },
  {
    name: 'AvatarSliderStyles',
    states: {
      窗口里的几个人: (
        <Container>
          <AvatarContainerView width={108} height={44}>
            <AnimatedAvatarSlider height={44}>
              {[vip, elite, nobody].map(person => (
                <SingleAvatarContainer
                  key={person.name}
                  style={person === elite ? styles.centerAvatar : styles.extraAvatar}
                >
                  <ContactAvatar contact={person} hideMemberIcon border style={{ marginRight: -12 }} />
                </SingleAvatarContainer>
              ))}
            </AnimatedAvatarSlider>
          </AvatarContainerView>
        </Container>
      ),
    },
  },
]
export default samples
