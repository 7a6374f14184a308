/*
 * Lays out fixed examples of the recommended people, the empty view, the skeleton and the bare
 * parts, each under a named state. Whole components go through `samplesOf` with nothing but their
 * props, while the three sets of parts are put together by hand, which also shows how they are
 * meant to nest. The people and the names are constants, so a state starts from the same input
 * each time.
 */
import { allOnStage } from '@/components/sample/onStage'
import { faces } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import { elite, longOne } from '@/page/network/card/samplePeople'
import { ExploreEmptyView } from '@/page/network/people/ExploreEmptyView'
import { exploreConf } from '@/page/network/people/exploreConf'
import { PeopleSkeleton } from '@/page/network/people/PeopleSkeleton'
import { RecFriendsBlock } from '@/page/network/people/RecFriendsBlock'
import { AvatarListCardParts, ContactRecommendParts, RecommendCardParts } from '@/page/network/people/recommendParts'
import right from '@/resource/kit/icon/right.png'
import group from '@/resource/kit/people/group.png'

/**
 * `SubTitle` serves twice below: for the reason above the card and for the two lines inside
 * `CardInfo`.
 */
const { Container, SubTitle, CardContainer, CardMain, Avatar, SplitIcon, ArrowIcon, CardInfo } = RecommendCardParts
const { CardTitle, AvatarList, AvatarBox, AvatarText } = AvatarListCardParts
const { ContactRecommendView, ContactRecommendTitle, ContactRecommendIcon, ContactRecommendTitleText } =
  ContactRecommendParts

/**
 * A tint repaints whatever is not transparent in the image, so the arrow gets this grey whatever
 * colour the file has.
 */
const gray = { tintColor: '#999999' }
/**
 * Each name takes the face at its own index and is its row's key, so names must differ. The last
 * has nine characters: at 12 points it needs about 108, more than the 60 of `AvatarText`, and is
 * cut to one line.
 */
const names = ['林晚', '贺知遥', '欧阳映雪和她的朋友']

/**
 * The friends repeat `elite`, so `rec_uid` is set after the spread: `useRecFriendCards` keeps one
 * person for each `rec_uid`. The third has neither company nor position, to show the card at its
 * barest.
 */
export default [
  samplesOf(RecFriendsBlock, {
    平常: {
      from: 'sample',
      onClose() {},
      friends: [
        { ...elite, rec_uid: 1 },
        { ...longOne, rec_uid: 2 },
        { ...elite, rec_uid: 3, company: undefined, position: undefined },
      ],
    },
  }),
  samplesOf(ExploreEmptyView, {
    没有人: { conf: exploreConf.colleagues },
    缺少资料: { conf: exploreConf.colleagues, lacksInfo: true },
  }),
  { name: 'PeopleSkeleton', states: allOnStage({ 平常: <PeopleSkeleton /> }, 260) },
  {
    name: 'RecommendCardParts',
    states: {
      平常: (
        <Container>
          <SubTitle>你们有共同的朋友</SubTitle>
          <CardContainer>
            <CardMain>
              <Avatar source={{ uri: faces[0] }} />
              <SplitIcon source={group} />
              <Avatar source={{ uri: faces[1] }} />
              <CardInfo>
                <SubTitle>林晚</SubTitle>
                <SubTitle>产品总监</SubTitle>
              </CardInfo>
            </CardMain>
            <ArrowIcon source={right} style={gray} />
          </CardContainer>
        </Container>
      ),
    },
  },
  {
    name: 'AvatarListCardParts',
    states: {
      平常: (
        <>
          <CardTitle>他们也在这里</CardTitle>
          <AvatarList>
            {names.map((name, place) => (
              <AvatarBox key={name}>
                <Avatar source={{ uri: faces[place] }} />
                <AvatarText numberOfLines={1}>{name}</AvatarText>
              </AvatarBox>
            ))}
          </AvatarList>
        </>
      ),
    },
  },
  {
    name: 'ContactRecommendParts',
    states: {
      平常: (
        <ContactRecommendView>
          <ContactRecommendTitle>
            <ContactRecommendIcon source={group} />
            <ContactRecommendTitleText>你可能想认识</ContactRecommendTitleText>
          </ContactRecommendTitle>
        </ContactRecommendView>
      ),
    },
  },
]
