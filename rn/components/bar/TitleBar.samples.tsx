/*
 * Turns one set of props per state into samples of the title bar. The bar keeps no tab index of
 * its own, so it is wrapped to hand each tapped index to `change` as the new `currentIndex`.
 */
import type { ComponentProps } from 'react'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { alive } from '@/components/sample/alive'
import { samplesOf } from '@/components/sample/Samples'

/**
 * Must not be empty: the bar leaves the menu button out for an empty list.
 */
const menuItemList = [{ name: '分享' }, { name: '投诉' }]
const nothing = () => {}

/**
 * Where `dark` is undefined, the bar takes the page's theme and leaves the status bar alone.
 */
const states: Record<string, ComponentProps<typeof TitleBar>> = {
  平常: { title: '我的互动' },
  关闭与文字按钮: {
    title: '完善资料',
    leftComponent: <ImageIcon source={DefaultIcons.close} label="关闭" />,
    rightComponent: <RightButton onPress={nothing}>跳过</RightButton>,
  },
  更多按钮: { title: '评论', handleMore: nothing, dividerLine: true },
  更多菜单: { title: '职位详情', moreMenu: { menuItemList } },
  标题标签: { titleTabs: ['人才管理', '人才动态'], currentIndex: 0 },
  深色: { title: '会员中心', dark: true, moreMenu: { menuItemList } },
  长标题: { title: '中国互联网产品经理（北京）校友会二〇二四届', moreMenu: { menuItemList } },
}

export default samplesOf(
  alive(TitleBar, change => ({ onTabChange: currentIndex => change({ currentIndex }) })),
  states,
  {
    alsoCalled: [
      'PageTitleBar',
      'PlainTitleBar',
      'SimpleTitleBar',
      'titleTabs',
      'moreMenu',
      'initRightNodesList',
      'BAR_HEIGHT',
      'TITLE_BAR_HEIGHT',
      'HEADER_HEIGHT',
    ],
  },
)
