/*
 * Supplies fixed data that shows the scoring components in their different states, such as with
 * and without scores, with a very long title and in a dark theme.
 */
import { samplesOf } from '@/components/sample/Samples'
import { themes } from '@/core/theme/Theme'
import { AddObjectButton } from '@/page/content/anonymous/scoring/AddObjectButton'
import { ScoringSubjectCard } from '@/page/content/anonymous/scoring/ScoringSubjectCard'
import { SubjectHeader } from '@/page/content/anonymous/scoring/SubjectHeader'
import type { Gossip } from '@/page/record/gossip/Gossip'

const store = { webcid: '302', publishType: 2 }
/**
 * Without scoring_objects there are no raters, so the card shows the text for no score.
 */
const subject: Gossip = {
  id: 1,
  title: '楼下的咖啡，谁家最提神？',
  scoring_subject: { objects_num: 0, interact_uv: 0 },
}
/**
 * The total is (4.6 × 10482 + 2.5 × 3) / 10485, which rounds to 4.6. The last object has no score
 * and weighs nothing. The count of 12 exceeds the three listed, so the bottom row speaks of 12.
 */
const scored: Gossip = {
  ...subject,
  scoring_subject: {
    objects_num: 12,
    interact_uv: 10_482,
    scoring_objects: [
      { id: 2, title: '转角', scoring_object: { my_score: 5, final_score: 4.6, interact_uv: 10_482 } },
      {
        id: 3,
        title: '名字长到要排两次队才念得完的那家手冲咖啡馆',
        scoring_object: { final_score: 2.5, interact_uv: 3 },
      },
      { id: 4, text: '没有名字的小推车' },
    ],
  },
}

export default [
  samplesOf(ScoringSubjectCard, {
    评过分: { store, subject: scored },
    还没有对象: { store, subject },
    名称很长: { store, subject: { ...subject, title: `${subject.title}`.repeat(5) } },
    自带主题: { store, subject: scored, semanticTheme: themes.dark },
  }),
  samplesOf(AddObjectButton, { 第一个: { addScoreObject() {} }, 再来一个: { hasObjects: true, addScoreObject() {} } }),
  samplesOf(SubjectHeader, { 没有封面: { title: '公司走路十分钟以内的午饭，值几分？只打分，不吵架' } }),
]
