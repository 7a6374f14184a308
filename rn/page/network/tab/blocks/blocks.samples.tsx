/*
 * Collects sample states of the tab's small blocks for display without a server. Components with
 * props go through samplesOf, which takes a set of props for each named state; the styled parts
 * have none worth varying and are put on stage as ready elements. The data is made up here, apart
 * from the shared faces.
 */
import { allOnStage, onStage } from '@/components/sample/onStage'
import { faces } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { BriefFeedRow } from '@/page/network/tab/blocks/BriefFeedRow'
import { ExploreBlockParts, ExploreHeaderParts } from '@/page/network/tab/blocks/exploreParts'
import { FindNewFriendsHeader } from '@/page/network/tab/blocks/FindNewFriendsHeader'
import { WeeklyEntryRow } from '@/page/network/tab/blocks/WeeklyEntryRow'
import ground from '@/resource/network/tab/colleaguesGround.png'

const { Container, TextContainer } = ExploreHeaderParts
const { ExploreContainer, ExploreImage, ButtonWrapper, ButtonText } = ExploreBlockParts

/**
 * A base that samples spread and extend: once with a picture and one face, once with a video and
 * no avatar_list at all.
 */
const post = { fid: 1, name: '唐小满', text: '今天修了一个“按钮偶尔点不动”的问题，查了六个小时' }
/**
 * The rows need a handler, but a tap in a sample should lead nowhere.
 */
const onPress = () => {}

/**
 * The states aim at the branches of each component: a single fid against a list of three, and a
 * total of 12 against 0, which swaps the number for "更多". With satisfies the list is checked
 * against Samples[] while keeping its own narrower type.
 */
export default [
  samplesOf(BriefFeedRow, {
    一条带图: { feed: { ...post, avatar_list: faces.slice(0, 1), has_pic: 1 }, onPress },
    三人: {
      feed: { fid: [1, 2, 3], avatar_list: faces.slice(0, 3), name: '唐小满、杜若、孔最', text: '发布了3条动态' },
      onPress,
    },
    没有头像: { feed: { ...post, has_video: 1 }, onPress },
  }),
  samplesOf(WeeklyEntryRow, { 平常: { text: '你的8位好友这周有新变化' } }),
  samplesOf(FindNewFriendsHeader, {
    有人: { total: 12 },
    没人: { total: 0 },
    大标题: { total: 1, is_big_title: true },
  }),
  {
    name: 'exploreParts',
    states: allOnStage({
      文字条: (
        <Container>
          <TextContainer>以下是你可能感兴趣的人</TextContainer>
        </Container>
      ),
      顶部文字条: (
        <Container header>
          <TextContainer>以下是你可能感兴趣的人</TextContainer>
        </Container>
      ),
    }),
  },
  {
    name: 'ExploreBlockParts',
    states: {
      图片和按钮: onStage(
        <ExploreContainer>
          <ExploreImage source={ground} />
          <ButtonWrapper>
            <ButtonText>去发现</ButtonText>
          </ButtonWrapper>
        </ExploreContainer>,
      ),
    },
  },
] satisfies Samples[]
