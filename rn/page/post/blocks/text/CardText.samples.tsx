/*
 * Shows one long text under the text rules of several cards, to compare how they cut and style it.
 */
import { samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { CardText } from '@/page/post/blocks/text/CardText'
import { postRules } from '@/page/post/blocks/text/postRules'

const text =
  '上个季度我们只干了一件事：删代码。\n\n起因是一次很普通的故障[捂脸]，一个早就没人用的导出功能，每天凌晨把全量数据扫一遍，扫了 3 年。<dref t=1 v=1005 cs=#1641B9>周砚</dref>说先关掉，不删；关掉两周没人来问，再删。\n\n记录在 https://web.kelto.example/notes/2024 ，最后删了 41,000 行，平均响应从 620 ms 降到 190 ms。'
const onPress = () => toast('点了正文')
/**
 * The card's rules are spread last, so they win over `folds` and `onPress` where they set the same
 * props.
 */
const written = (card: Parameters<typeof postRules>[0]) => ({ folds: true, onPress, ...postRules(card, { text }).text })

export default samplesOf(CardText, {
  首页的卡片: written('FeedPostCard'),
  好友动态: written('SocialPostCard'),
  公司和个人主页: written('PostCard'),
  同行: written('ProfessionFeedCard'),
  指定人可见: { ...written('FeedPostCard'), text: '<dref t=15 v=3001 cs=#1641B9>@云栈科技</dref> 的同事看过来' },
})
