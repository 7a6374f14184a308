/*
 * Feeds the sample gallery with the ways a post can show something quoted: the full card, the job
 * link, and the bare styled parts. The first two go through `samplesOf`; the parts are put
 * together by hand, because they are styles without a component that joins them.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { FeedQuoteCard } from '@/page/post/blocks/text/FeedQuoteCard'
import { JobDetailLink } from '@/page/post/blocks/text/JobDetailLink'
import { quotedBlockParts } from '@/page/post/blocks/text/quotedBlockParts'

const icon = '/api/pictures/post/51001/1.svg'
const target = 'vornkelto://rct?component=FeedDetailPage&id=51001'
/**
 * Serves the quote card and the hand-built frame, and is the start of the longer title used for
 * the card without a picture.
 */
const title = '删掉四万行代码之后，系统快了三倍'
const article = { card: { title, sub_title: '周砚 · 云栈科技 架构师', icon, target } }
const { Wrap, Author, BaseText, BaseArea } = quotedBlockParts

/**
 * The second card has neither `icon` nor `target`, so it also covers a quote with nowhere to go.
 */
const samples: Samples[] = [
  samplesOf(FeedQuoteCard, {
    平常: { quote_card: article, listWidth: 343, is_open_tag: true },
    没有图片: {
      quote_card: { card: { title: `${title}，团队只花了一个季度，却没有人知道那些代码是谁写的` } },
      listWidth: 343,
    },
  }),
  samplesOf(JobDetailLink, { 平常: { onPress: () => toast('点了职位') } }),
  {
    name: 'quotedBlockParts',
    alsoCalled: Object.keys(quotedBlockParts),
    states: {
      带作者: (
        <Wrap>
          <Author>周砚</Author>
          <BaseText numberOfLines={2}>{title}</BaseText>
        </Wrap>
      ),
      只有图: <BaseArea />,
    },
  },
]
export default samples
