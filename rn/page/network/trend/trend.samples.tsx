/*
 * Lists the states in which the trend cards and the edit guide are shown as samples. Each trend
 * goes through TrendCard, so its type picks the layout just as it does on a page.
 */
import { onStage } from '@/components/sample/onStage'
import { faces } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { TagListEditGuide } from '@/page/network/trend/TagListEditGuide'
import { TrendCard } from '@/page/network/trend/TrendCard'
import type { TrendCardItem } from '@/page/network/trend/TrendCardItem'

/**
 * Put under each sample item by card below; an item with a bottom of its own would replace it.
 */
const bottom = { text: '去看看' }
/**
 * Longer than two lines of a tile hold, to show where the words are cut.
 */
const long = '最近三个月里换到这个方向的人比去年同期多了一倍，其中一半来自你的同行'

/**
 * Position 0 makes each sample the first of its row, with a left margin of 12 instead of 8.
 */
const card = (item: TrendCardItem) => <TrendCard item={{ bottom, ...item }} position={0} />

export default [
  {
    name: 'TrendCard',
    alsoCalled: [
      'TrendNumberCard',
      'TrendLogoCornerCard',
      'TrendAvatarsCornerCard',
      'TrendAvatarsCard',
      'TrendBannerCard',
      'ItemGradientBg',
    ],
    inline: true,
    states: {
      数字: card({ type: 'number', top: '同行新增', middle: '1,286' }),
      徽标: card({
        type: 'logo_corner',
        top: '热招',
        middle: { icon: faces[0], title: '盐粒音画', text: '新开了音频算法团队' },
      }),
      没有徽标: card({ type: 'logo_corner', top: '热招', middle: { title: '盐粒音画网络科技有限公司', text: long } }),
      头像和角标: card({
        type: 'avatars_corner',
        top: '刚刚加入',
        middle: { icon_list: faces.slice(0, 4), text: long },
      }),
      头像: card({
        type: 'avatars',
        top: '你的校友',
        middle: { icon_list: ['', ...faces.slice(0, 3)], text: '12位在看机会' },
      }),
    },
  },
  {
    name: 'TagListEditGuide',
    states: { 平常: onStage(<TagListEditGuide guide_text="补充行业信息，查看更多同行动态" />) },
  },
] satisfies Samples[]
