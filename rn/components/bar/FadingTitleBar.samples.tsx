/*
 * Collects the states of the fading title bar. Plain states are lists of props that `samplesOf`
 * turns into samples; those that need a picture beneath them are finished elements from
 * `overPicture`, added to `samples.states` afterwards. The export has to come after these
 * additions.
 */
import type { ComponentProps } from 'react'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { FadingTitleBar } from '@/components/bar/FadingTitleBar'
import { overPicture } from '@/components/bar/overPicture'
import { TipBubble } from '@/components/overlay/TipBubble'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { type Samples, samplesOf } from '@/components/sample/Samples'

/**
 * Built from the theme's tokens, so the red follows the theme. The offsets count from the box
 * around the icon, in which `ImageIcon` draws its tip.
 */
const { Dot } = makeParts(tokens => ({
  Dot: view({
    position: 'absolute',
    top: 8,
    right: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: tokens['common-red'],
    // A tap on it is one on the icon.
    pointerEvents: 'none',
  }),
}))

const nothing = () => {}
/**
 * Moves the bubble's arrow to its right end, 14 short of the edge, where the icon is.
 */
const atIcon = { alignSelf: 'flex-end', marginRight: 14 } as const
/**
 * The titles have to differ, because `OptionsMenu` uses them as keys.
 */
const menu = [
  { title: '编辑组名', callback: nothing },
  { title: '消息设置', callback: nothing, show_dot: true },
  { title: '删除分组', callback: nothing },
]

const states: Record<string, ComponentProps<typeof FadingTitleBar>> = {
  平常: { title: '在线访客' },
  菜单: { title: '重点候选人（28）', menu },
  全部图标: {
    title: '互联网产品经理线下交流活动',
    rightIcon2: DefaultIcons.close,
    rightIcon2Label: '关闭',
    rightIcon1: DefaultIcons.share,
    rightIcon1Label: '分享',
    menu,
    dividerLine: true,
  },
  红点: {
    title: '同事群',
    rightIcon1: DefaultIcons.share,
    rightIcon1Label: '分享，有新消息',
    rightTip1: <Dot />,
  },
  文字按钮: { title: '推荐校友', leftIcon: DefaultIcons.close, rightText: '完成', onPressRightText: nothing },
  自定底色: { title: '选择目标职位', bgColor: '#F4F5FA', transparentStatusBarBg: true },
  深色底: { title: '会员中心', bgColor: '#15161F', transparentStatusBarBg: true, menu },
  搜索: { showSearchBar: true, rightText: '取消' },
}

/**
 * `useSetNativeProps` is left out, so the offset counts through the `scrollY` prop and each state
 * is one fixed moment of the fade.
 */
const at = (scrollY: number) =>
  overPicture(<FadingTitleBar title="推荐校友" fullMode scrollY={scrollY} transparentStatusBarBg menu={menu} />)

const samples: Samples = {
  ...samplesOf(FadingTitleBar, states),
  alsoCalled: ['ScrollFadeTitleBar'],
}
const bubble = <TipBubble title="可以分享给好友了" style={{ top: 28, right: 0, width: 130 }} arrowStyle={atIcon} />
samples.states.气泡 = overPicture(
  <FadingTitleBar
    title="主页"
    fullMode
    scrollY={0}
    transparentStatusBarBg
    rightIcon1={DefaultIcons.share}
    rightIcon1Label="分享"
    rightTip1={bubble}
    menu={menu}
  />,
)
// These offsets give opacities of 0, 0.5 and 1. The middle one does not count as shown yet, since
// 0.5 is not above the default limit of 0.5.
Object.assign(samples.states, { 页面顶部: at(0), 滚动中: at(BAR_HEIGHT / 2), 滚动之后: at(BAR_HEIGHT) })
export default samples
