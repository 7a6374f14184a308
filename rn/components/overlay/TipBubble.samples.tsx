/*
 * Shows the tips and bubbles of the overlay folder in fixed states, as one array that `satisfies
 * Samples[]` checks without widening its type. A state is either an element built by hand or, for
 * `TooltipBubble`, a set of props handed to `samplesOf`. Elements that would float over the page
 * go through `onStage`, which gives them a box of known height to lie in. The components with
 * parts alone are put together here piece by piece, so these entries also show which part goes
 * inside which.
 */
import type { ReactNode } from 'react'
import { iconPictures } from '@/components/icon/iconPictures'
import { BlueTipParts } from '@/components/overlay/BlueTipParts'
import { CentredTipParts } from '@/components/overlay/CentredTipParts'
import { HelpTipParts } from '@/components/overlay/HelpTipParts'
import { TabGuideTooltipParts } from '@/components/overlay/TabGuideTooltipParts'
import { TipBarParts } from '@/components/overlay/TipBarParts'
import { TipBubble } from '@/components/overlay/TipBubble'
import { TooltipBubble } from '@/components/overlay/TooltipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import tip from '@/resource/kit/badge/tip.png'
import tab from '@/resource/kit/scene/tab.png'
import tabBubble from '@/resource/kit/scene/tabBubble.png'

/**
 * `TipBubble` is positioned absolutely and adds no height to its parent, so the stage needs a
 * height of its own. The negative margin draws it 16 wider on both sides than its place in the
 * page, and `overflow` cuts off what reaches past it.
 */
const { Stage } = makeParts(tokens => ({
  Stage: view(
    { height: 88, marginHorizontal: -16, overflow: 'hidden', backgroundColor: tokens['common-disabled'] },
    { height: (height: number) => ({ height }) },
  ),
}))
const onStage = (shown: ReactNode, height?: number) => <Stage height={height}>{shown}</Stage>

/**
 * `TipBubble` has no offsets of its own, so without these it would have no set distance from the
 * stage's corner. The long text adds `right: 16`: held at both sides, the bubble has a bounded
 * width and its title must wrap, hence the higher stage of 100.
 */
const placed = { top: 16, left: 16 }
/**
 * Tints the picture itself, for the icons inside the blue tip and the help tip.
 */
const white = { tintColor: 'white' } as const
/**
 * For the cross of the tip bar, which lies on the card colour.
 */
const grey = { tintColor: '#AFB1BC' } as const

/**
 * `TipBubble` without a title draws nothing, so its last state is a bare stage. For
 * `TooltipBubble`, a target of 64 sets the arrow 64 / 2 - 6 = 26 from the right edge, while the
 * second state names no target and gets the least distance, 12. Its empty `onClose` is there to
 * bring out the cross. Touchables that hold another touchable take the role `none`, so that no
 * button lies within a button. The tab guide needs its 280: its button starts 200 above the bottom
 * and is 40 high, so it ends at 240.
 */
export default [
  {
    name: 'TipBubble',
    alsoCalled: ['ArrowTipBubble'],
    states: {
      箭头向上: onStage(<TipBubble title="点击可收藏你感兴趣的人" style={placed} arrowStyle={{ left: '55%' }} />),
      '箭头向下，可以关闭': onStage(
        <TipBubble
          title="通过好友可以增加影响力了！"
          arrowDirection="down"
          showClose
          style={placed}
          arrowStyle={{ left: 12 }}
        />,
      ),
      长文字: onStage(
        <TipBubble
          title="该贴来自实习圈，仅作为内推职位交流使用，对应用户无法进入到你的同事圈"
          showClose
          style={{ ...placed, right: 16 }}
          arrowStyle={{ left: 24 }}
        />,
        100,
      ),
      没有文字: onStage(<TipBubble style={placed} />),
    },
  },
  samplesOf(TooltipBubble, {
    指向右下: { tips: '通过初筛的候选人在这里查看', width: 212, targetWidth: 64, onClose: () => {} },
    指向左上: { tips: '在线职位自动同步到这里，并支持添加、删除', width: 224, position: 'topLeft' },
  }),
  {
    name: 'BlueTipParts',
    states: {
      箭头向左: onStage(
        <BlueTipParts.TipsView
          accessibilityRole="none"
          style={[placed, { flexDirection: 'row', alignItems: 'center' }]}
        >
          <BlueTipParts.TipsArrowLeftView />
          <BlueTipParts.TipsTxtWrapper>
            <BlueTipParts.TipsText>这里可以换一批</BlueTipParts.TipsText>
            <BlueTipParts.TipsCloseView accessibilityLabel="关闭">
              <BlueTipParts.TipsCloseIcon source={iconPictures.close} style={white} />
            </BlueTipParts.TipsCloseView>
          </BlueTipParts.TipsTxtWrapper>
        </BlueTipParts.TipsView>,
      ),
    },
  },
  {
    name: 'HelpTipParts',
    states: {
      问号: onStage(
        <HelpTipParts.TipsView right={32} top={32}>
          <HelpTipParts.TipsArrowView arrowLeft={40} />
          <HelpTipParts.TipsTxtWrapper>
            <HelpTipParts.TipsText>曝光还剩两天</HelpTipParts.TipsText>
            <HelpTipParts.TipsHelpView accessibilityLabel="说明">
              <HelpTipParts.TipsHelpIcon source={iconPictures.help} style={white} />
            </HelpTipParts.TipsHelpView>
            <HelpTipParts.TipsCloseView accessibilityLabel="关闭">
              <HelpTipParts.TipsCloseIcon source={iconPictures.close} style={white} />
            </HelpTipParts.TipsCloseView>
          </HelpTipParts.TipsTxtWrapper>
        </HelpTipParts.TipsView>,
      ),
    },
  },
  {
    name: 'TipBarParts',
    alsoCalled: ['TipBar'],
    states: {
      一行: onStage(
        <TipBarParts.Main style={{ margin: 16 }}>
          <TipBarParts.Icon source={tip} />
          <TipBarParts.Text numberOfLines={1} style={{ marginLeft: 4 }}>
            完善资料后，推荐会更准确
          </TipBarParts.Text>
          <TipBarParts.Close source={iconPictures.close} style={grey} />
        </TipBarParts.Main>,
        68,
      ),
    },
  },
  {
    name: 'CentredTipParts',
    states: {
      一行: (
        <CentredTipParts.Content>
          <CentredTipParts.Tips>还没有内容</CentredTipParts.Tips>
        </CentredTipParts.Content>
      ),
    },
  },
  {
    name: 'TabGuideTooltipParts',
    alsoCalled: ['TabGuideTooltip'],
    states: {
      整屏: onStage(
        <TabGuideTooltipParts.ModalOverlay accessibilityRole="none">
          <TabGuideTooltipParts.TooltipWrapper>
            <TabGuideTooltipParts.BubbleImage source={tabBubble} />
          </TabGuideTooltipParts.TooltipWrapper>
          <TabGuideTooltipParts.TabHighlight>
            <TabGuideTooltipParts.TabHighlightImage source={tab} />
          </TabGuideTooltipParts.TabHighlight>
          <TabGuideTooltipParts.KnowButton>
            <TabGuideTooltipParts.KnowButtonText>我知道了</TabGuideTooltipParts.KnowButtonText>
          </TabGuideTooltipParts.KnowButton>
        </TabGuideTooltipParts.ModalOverlay>,
        280,
      ),
    },
  },
] satisfies Samples[]
