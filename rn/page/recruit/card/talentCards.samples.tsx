/*
 * Gallery states of three talent cards, each keyed by the label that names it. One full talent
 * serves as the base; states that need a difference spread it, override a field or two and take a
 * fresh uid. Each card is wrapped by `inList`, because the cards take shared facts and dialogs
 * from the list around them.
 */
import type { ReactElement } from 'react'
import type { Samples } from '@/components/sample/Samples'
import { SkillCandidateCard } from '@/page/recruit/card/SkillCandidateCard'
import { TalentBankCandidateCard } from '@/page/recruit/card/TalentBankCandidateCard'
import { TalentSignalCard } from '@/page/recruit/card/TalentSignalCard'
import { TalentListProvider } from '@/page/recruit/contact/TalentListProvider'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'

/**
 * Two of the states pass this very object, not a copy, and the provider's `change` writes into the
 * object it is given.
 */
const talent: TalentItem = {
  uid: 1501,
  name: '林亦舒',
  company: '青瓦软件',
  position: '前端工程师',
  school: '东滩大学',
  gender: 2,
  city: '上海',
  gender_str: '女',
  degree_str: '本科',
  work_time_str: '5年经验',
  status_tags: [{ title: '正在看机会' }],
  skill_tags: ['TypeScript', '性能优化', '自动化测试'],
  sub_major_name: '前端架构',
  contact_btn_type: 4,
  virtualPhonebtnStatus: { call_state_new: 3 },
  tips_ex: {
    prefix: '{ta}刚刚浏览了',
    content: { text: '数据可视化工程师', url: 'https://jobs.example/1' },
    suffix: '',
  },
}

/**
 * The consultation switch is on so that the state with `call_state_new: 4` can offer the phone
 * service.
 */
const inList = (card: ReactElement) => (
  <TalentListProvider talents={() => [talent]} openGroups={() => {}} virPhoneConsultationForJobIndexRecommended={1}>
    {card}
  </TalentListProvider>
)

/**
 * The last state is dated 7_200_000 ms, two hours, before this module is loaded.
 */
const samples: Samples = {
  name: 'SkillCandidateCard',
  alsoCalled: ['TalentBankCandidateCard', 'TalentSignalCard'],
  states: {
    技能: inList(<SkillCandidateCard item={talent} />),
    只有城市: inList(<SkillCandidateCard item={{ uid: 1502, name: '周牧之', city: '杭州' }} />),
    人才库: inList(<TalentBankCandidateCard item={talent} />),
    已收藏: inList(<TalentBankCandidateCard item={{ ...talent, uid: 1503, group_name: '前端/储备' }} />),
    只能咨询电话: inList(
      <TalentBankCandidateCard item={{ ...talent, uid: 1504, virtualPhonebtnStatus: { call_state_new: 4 } }} />,
    ),
    动态: inList(<TalentSignalCard item={{ ...talent, uid: 1505 }} />),
    人才库的动态: inList(
      <TalentSignalCard item={{ ...talent, uid: 1506, crtime: Date.now() - 7_200_000 }} isDynamic />,
    ),
  },
}

export default samples
