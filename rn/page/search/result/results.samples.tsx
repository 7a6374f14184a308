/*
 * Sets out the smaller parts of the result pages in the states worth looking at: few and many
 * words, short and very long text, with and without a surrounding list. The data is made up here
 * and taps lead nowhere, so no search is needed to see them.
 */
import { ByButton } from '@/components/sample/ByButton'
import { allOnStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { ContactEndRow } from '@/page/search/list/ContactEndRow'
import { LimitDialog } from '@/page/search/list/LimitDialog'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import { CourseResultList } from '@/page/search/result/CourseResultList'
import { RelatedSearchesBlock } from '@/page/search/result/RelatedSearchesBlock'
import { SectionMoreRow } from '@/page/search/result/SectionMoreRow'
import { TopicResultSection } from '@/page/search/result/TopicResultSection'

const nothing = () => {}
/**
 * Longer than a row has room for, to show how text is cut off or wrapped. It does not contain the
 * highlighted word, so nothing in it is marked.
 */
const long = '一个长得谁也不会从头念到尾、却还是有人搜索的词，后面还跟着它的来历'
/**
 * Enough words to fill more than two rows of chips, with the long one among them to reach a chip's
 * greatest width.
 */
const words = ['产品经理', '产品运营', long, '产品总监面试', '转行', '简历', '薪资', '数据产品', '用户研究']
const highlight_words = ['产品']

/**
 * Leaving out `left_num` means that the member has no right to unlock, while 0 means a right that
 * is used up. So `limited(2)` and `limited(2, 0)` are different states.
 */
const limited = (high_talent_block: number, left_num?: number) => (
  <ByButton>
    {(visible, hide) => (
      <LimitDialog
        visible={visible}
        person={{
          avatar: people.elite.avatar,
          high_talent_block,
          high_talent_equity: { has_right: left_num !== undefined, left_num },
        }}
        onClose={hide}
        onUnlock={hide}
      />
    )}
  </ByButton>
)

/**
 * `ContactEndRow` finds the word and the related searches in the list's context; its second state
 * goes without a provider and gets the default one.
 */
const end = { sid: '', word: '产品', related_query_rec: words }

/**
 * The dialogs are not put on the stage like the rest: each covers the screen, so `limited` opens
 * it by a button.
 */
const samples: Samples[] = [
  {
    name: 'RelatedSearchesBlock',
    states: allOnStage({
      超过两行: <RelatedSearchesBlock keywords={words} onChangeKeyword={nothing} />,
      两个词: <RelatedSearchesBlock keywords={words.slice(0, 2)} onChangeKeyword={nothing} />,
    }),
  },
  {
    name: 'SectionMoreRow',
    states: allOnStage({
      平常: <SectionMoreRow stype="contact" moreText="查看更多人脉" />,
      长文字: <SectionMoreRow hideSeparator stype="contact" moreText={long} />,
    }),
  },
  {
    name: 'TopicResultSection',
    states: allOnStage({
      两个: (
        <TopicResultSection
          topics={[
            { id: 1, name: '产品日常', desc: '需求、评审，和评审之后的需求' },
            { id: 2, name: long, desc: long },
          ]}
          highlight_keywords={highlight_words}
        />
      ),
    }),
  },
  {
    name: 'CourseResultList',
    states: allOnStage({
      一门: (
        <CourseResultList
          sourceData={{ courses: [{ data: { title: '产品入门', subtitle: long } }], highlight_words }}
        />
      ),
    }),
  },
  {
    name: 'ContactEndRow',
    states: allOnStage({
      换个词: (
        <ResultListContext value={end}>
          <ContactEndRow index={3} has_contact />
        </ResultListContext>
      ),
      没有词: <ContactEndRow index={0} />,
    }),
  },
  {
    name: 'LimitDialog',
    states: { 招聘才能看: limited(1), 还能解锁: limited(2, 3), 用完了: limited(2, 0), 没有会员: limited(2) },
  },
]
export default samples
