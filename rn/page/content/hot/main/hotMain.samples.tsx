/*
 * Supplies sample states for the rank, the poster and the category dialog, all from fixed data.
 * Rank and poster share the same topics, so the one ad can be compared in its live and its
 * pictured form.
 */
import { ByButton } from '@/components/sample/ByButton'
import type { Samples } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import type { HotTopic } from '@/page/content/hot/hotApi'
import { HotCategoryDialog } from '@/page/content/hot/main/HotCategoryDialog'
import { HotTopicsPoster } from '@/page/content/hot/main/HotTopicsPoster'
import { TopicRank } from '@/page/content/hot/main/TopicRank'

const boiling = { text: '沸', color: '#FB6B58' }
/**
 * Covers the cases of a row: heat with and without a mark, an ad, a title too long for one line,
 * and no heat at all. The positions come out as 0, 1, 1, 2 and 3.
 */
const topics: HotTopic[] = [
  { id: 1, title: '客服部为什么总在搬工位', hot_info: '326万', hot_type_card: boiling },
  { id: 2, title: '三天约到合适的人', is_ad: 1 },
  { id: 3, title: '把办公室搬到仓库旁边以后，我们才第一次听见订单的声音', hot_info: '281万', hot_type_card: boiling },
  { id: 4, title: '一句口号改了十七稿', hot_info: '240万' },
  { id: 5, title: '没有热度的话题' },
]
/**
 * The ids run '-1', '0', '1', '2': the first is that of `allIndustries`, and '0' is the one chosen
 * below.
 */
const categorys = ['全部', '产品', '设计', '供应链与物流'].map((name, index) => ({ id: String(index - 1), name }))

export default [
  { name: 'TopicRank', alsoCalled: ['HotPostsTopicV2'], states: { 有广告: <TopicRank topics={topics} /> } },
  {
    name: 'HotTopicsPoster',
    states: { 要分享的图片: <HotTopicsPoster topics={topics} codeUrl="/api/pictures/sign/hot.svg" /> },
  },
  {
    name: 'HotCategoryDialog',
    inline: true,
    states: {
      切换行业: (
        <ByButton>
          {(visible, hide) => (
            <HotCategoryDialog
              visible={visible}
              categorys={categorys}
              curCategory={{ id: '0', name: '产品' }}
              onClickItem={({ name }) => toast(name)}
              closeDialog={hide}
            />
          )}
        </ByButton>
      ),
    },
  },
] satisfies Samples[]
