/*
 * Feeds the sample gallery with the row of tags under a post, from a lone theme to a row with more
 * tags than fit, and with the handpicked tag. The theme data passes through `theme`, which wraps
 * it in the store that the row reads.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { FeedTagRow } from '@/page/post/blocks/text/FeedTagRow'
import { HandpickedTag } from '@/page/post/blocks/text/HandpickedTag'
import { ThemeTagStore } from '@/page/post/blocks/text/ThemeTagStore'
import type { ThemeTag } from '@/page/record/feed/PostBlock'

/**
 * Each call makes a new store, so following the theme in one sample leaves the others as they are.
 * `fields` is spread last and so wins over the defaults: `theme({ force_hide_focus: 0 })` keeps id
 * 31 and its text.
 */
const theme = (fields?: ThemeTag) =>
  new ThemeTagStore({
    id: 31,
    text: '年终总结大赛',
    target: 'vornkelto://rct?component=WorkplaceHelpPage',
    ...fields,
  })
const hot_posts_tag = { text: '热帖 · 裁员赔偿怎么算', target: 'vornkelto://rct?component=MainFeedListV7' }
const list_width = 343

const samples: Samples[] = [
  samplesOf(FeedTagRow, {
    主题: { dataStore: theme(), list_width },
    可以关注: { dataStore: theme({ force_hide_focus: 0 }), list_width },
    带口号: { dataStore: theme({ slogan: '写就有奖', slogan_color: '#FF001F', force_hide_focus: 0 }), list_width },
    和热帖一起: { dataStore: theme({ force_hide_focus: 0 }), hot_posts_tag, list_width, isV6: true },
    放不下: {
      dataStore: theme({ text: '三十岁以后还要不要回老家发展', slogan: '说说你的选择', force_hide_focus: 0 }),
      hot_posts_tag,
      label_tag: { text: '同城' },
      list_width,
    },
  }),
  samplesOf(HandpickedTag, { 平常: {} }),
]
export default samples
