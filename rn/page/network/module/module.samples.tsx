/*
 * Lists the samples of the network tab's module components as an array of entries, each with a
 * name and a map from a state's label to the element that shows it. Elements wrapped in onStage
 * get their surroundings from it, and the others are handed over bare. The closing satisfies
 * checks the array against Samples[] without widening its type, so a misshapen entry fails type
 * checking. A new component needs one more entry, and a new look of an old one needs one more key
 * in its states.
 */
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import ModuleTitleRow from '@/page/network/module/ModuleTitleRow'
import ModuleWrapperV6 from '@/page/network/module/ModuleWrapperV6'
import { styles } from '@/page/network/module/moduleStyles'
import { NetworkV7Styles } from '@/page/network/module/NetworkV7Styles'
import { PlaceholderFriendManage, PlaceholderHeader } from '@/page/network/module/placeholders'
import { V7ModuleParts } from '@/page/network/module/V7ModuleParts'

/**
 * ActionText and TitleText are borrowed by the ModuleTitleRow and ModuleWrapperV6 entries too, as
 * their children, so a change to these two parts shows in several samples.
 */
const { Container, TitleWrap, Title, TitleText, HighlightText, ActionContainer, ActionText } = V7ModuleParts
/**
 * The renaming is needed for the keys that begin with a small letter, since JSX takes a lowercase
 * tag for a built-in element and not for a variable. The sticky parts get names of their own
 * because both looks are shown side by side in one entry.
 */
const {
  tabAllImprove: Tabs,
  tabAllStickyUpdate: StickyTabs,
  tabLeft: Left,
  tabNormalStyleImprove: Tab,
  tabNormalStyleStickyUpdate: StickyTab,
  V7TabTitle: TabTitle,
  V7TabTitleStickyUpdate: StickyTitle,
  V7HintStickyUpdate: Dot,
} = NetworkV7Styles
/**
 * titleText becomes TitleV6 here because TitleText is already taken by the part from
 * V7ModuleParts.
 */
const { titleWrapperV6: TitleWrapper, titleLeft: TitleLeft, titleText: TitleV6, redDot: RedDot } = styles

/**
 * Long enough to compete for width with the action beside it, which is what the 长文字 state is there
 * to show.
 */
const long = '通过影响力加好友的额度还有很多没有领取，现在就去看看吧'

export default [
  {
    name: 'V7ModuleParts',
    states: {
      一行: onStage(
        <Container>
          <TitleWrap>
            <Title>好友额度 </Title>
            <TitleText>
              还有 <HighlightText>12</HighlightText> 个待领取
            </TitleText>
          </TitleWrap>
          <ActionContainer>
            <ActionText>去领取</ActionText>
          </ActionContainer>
        </Container>,
      ),
    },
  },
  {
    name: 'ModuleTitleRow',
    alsoCalled: ['NetworkModuleTitle'],
    states: {
      平常: <ModuleTitleRow text="好友动态" />,
      新版: <ModuleTitleRow isUIV7 text="好友动态" />,
      长文字: (
        <ModuleTitleRow isUIV7 text={long}>
          <ActionText>查看全部</ActionText>
        </ModuleTitleRow>
      ),
    },
  },
  {
    name: 'ModuleWrapperV6',
    states: {
      平常: onStage(
        <ModuleWrapperV6>
          <TitleText>好友管理</TitleText>
        </ModuleWrapperV6>,
      ),
      新版: onStage(
        <ModuleWrapperV6 isV6Style>
          <TitleText>好友管理</TitleText>
        </ModuleWrapperV6>,
      ),
    },
  },
  {
    name: 'NetworkV7Styles',
    states: {
      页内: (
        <Tabs>
          <Left>
            {['推荐', '同事', '校友'].map(name => (
              <Tab key={name}>
                <TabTitle>{name}</TabTitle>
              </Tab>
            ))}
          </Left>
        </Tabs>
      ),
      置顶: (
        <StickyTabs>
          <Left>
            {['推荐', '同事', '校友'].map(name => (
              <StickyTab key={name}>
                <StickyTitle>{name}</StickyTitle>
                {name === '校友' ? <Dot /> : null}
              </StickyTab>
            ))}
          </Left>
        </StickyTabs>
      ),
    },
  },
  {
    name: 'moduleStyles',
    states: {
      标题: (
        <TitleWrapper>
          <TitleLeft>
            <TitleV6>待处理请求</TitleV6>
          </TitleLeft>
          <RedDot />
        </TitleWrapper>
      ),
    },
  },
  { name: 'PlaceholderHeader', states: { 平常: <PlaceholderHeader /> } },
  { name: 'PlaceholderFriendManage', states: { 平常: onStage(<PlaceholderFriendManage />) } },
] satisfies Samples[]
