/*
 * Feeds the sample gallery with the lines of text at the head of a card: titles, notes and the row
 * about a profession. Short and long texts are shared between them, so that cutting off and inline
 * links can be compared from one component to the next.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CardNoteRow } from '@/page/post/blocks/text/CardNoteRow'
import { NoteCore } from '@/page/post/blocks/text/NoteCore'
import { ProfessionHotRow } from '@/page/post/blocks/text/ProfessionHotRow'
import { TitleCore } from '@/page/post/blocks/text/TitleCore'

const icon = '/api/pictures/headwear/1.svg'
/**
 * Long enough to be cut off; it is also appended to `marked`, to show a link in a line that
 * overflows.
 */
const long = '转行做数据分析两年，从外包到甲方，我踩过的坑和真正有用的三件事，写给还在犹豫要不要换方向的你'
/**
 * Holds one link with its own colour, followed by plain words.
 */
const marked = '<dref t=1 v=1003 cs=#1641B9>沈清禾</dref> 等 6 位同事赞过'

const samples: Samples[] = [
  samplesOf(TitleCore, {
    平常: { title: '第一次带人，怎么开口谈绩效' },
    没有图标: { title: '第一次带人，怎么开口谈绩效', displayIcon: false },
    两行放不下: { title: long },
    链接能点: { title: `<dref t=1 v=1003 cs=#1641B9>沈清禾</dref>：${long}`, newRichText: true },
  }),
  samplesOf(NoteCore, { 平常: { icon, text: marked }, 没有图标: { text: `${marked}，${long}` } }),
  samplesOf(CardNoteRow, {
    平常: { data: { icon, text: marked } },
    带标签: { data: { text: marked }, label: { icon: { turl: '/api/pictures/headwear/2.svg' } } },
    断在中间: { data: { text: `${marked}，${long}` }, ellipsizeMode: 'middle' },
  }),
  samplesOf(ProfessionHotRow, {
    职业: { profession_tag: { tag_value: '产品经理', tag_name: '职场' } },
    自己的话: { text: '同行都在聊：年终奖什么时候发' },
  }),
]
export default samples
