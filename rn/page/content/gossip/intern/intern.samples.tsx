/*
 * Sets out example props for components that show intern posts, such as the resume card, the
 * promotion numbers and the direct-hire row. Samples are grouped by component, under a label for
 * each case. The cases lean towards edges: long names, a missing header, no counts yet.
 */
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import { AttachResumeCard } from '@/page/content/gossip/intern/AttachResumeCard'
import { ENTRY_TYPE_CONFIG } from '@/page/content/gossip/intern/bigCompanyEntry'
import { DirectHireEntryRow } from '@/page/content/gossip/intern/DirectHireEntryRow'
import { ResumePromotionStats } from '@/page/content/gossip/intern/ResumePromotionStats'
import { specialTags } from '@/page/record/gossip/specialTags'

/**
 * Given fields are spread after the tag, so `tags` among them would replace it. With no fields
 * there are no counts, which getResumePromotionStats reads as 0.
 */
const promoted = (fields: object) => ({
  gossip: { id: 1, special_post_info: { tags: [specialTags.exposed], ...fields } },
})
/**
 * `has_attach_resume` must be exactly true here: resumeOf refuses any other value, even 1.
 */
const amongColleagues = {
  id: 1,
  egid: 'e1',
  text: '第九版简历，删掉了所有“精通”。现在只有一页，请各位师兄师姐指教。',
  author_info: { name: '改到第九版' },
  special_post_info: {
    tags: [specialTags.entry],
    has_attach_resume: true,
    attach_resume: { file_name: '第九版.docx' },
  },
}
const longName = '数据分析方向应届生第十二版最终定稿再也不改了的简历'

export default [
  samplesOf(AttachResumeCard, {
    PDF: { data: { file_name: '简历.pdf' } },
    '文档，没有标题': { data: { file_name: '简历.docx' }, isShowHeader: false },
    长名字: { data: { file_name: `${longName}.png` } },
  }),
  samplesOf(ResumePromotionStats, {
    '很多，公司名很长': promoted({
      browse_count: 1_234_567_890,
      view_count: 123_456,
      target_circle_name: '苔藓出行智能交通科技（上海）有限公司',
    }),
    '还没有人看过，没有按钮': { ...promoted({}), hide: true },
  }),
  samplesOf(DirectHireEntryRow, { 直招: ENTRY_TYPE_CONFIG.recruit }),
  samplesOf(GossipListCard, { 同事圈里的实习生: { feedData: amongColleagues } }),
] as Samples[]
