/*
 * Lists the states in which the tag components are shown as samples. The first two differ only in
 * number: three tags still wrap, all five are scrolled.
 */
import type { Samples } from '@/components/sample/Samples'
import { EmojiTagChip } from '@/page/profile/tag/EmojiTagChip'
import { IconTagChip } from '@/page/profile/tag/IconTagChip'
import { InterestTagsBlock } from '@/page/profile/tag/InterestTagsBlock'
import { ProfileTagRow } from '@/page/profile/tag/ProfileTagRow'
import { CandidateCareerTags } from '@/page/recruit/CandidateCareerTags'

/**
 * One tag for each case of the chip: liked by the viewer, liked by others, new, a count of 0 that
 * stays hidden, and a long text.
 */
const tags = [
  { tag: '项目管理', like_cnt: 12, my_like: 1 },
  { tag: '方案撰写', like_cnt: 3 },
  { tag: '团队搭建', is_new: 1 },
  { tag: '用户访谈', like_cnt: 0 },
  { tag: '把一件每周都要做的事做成再也不用做的事' },
]
/**
 * Only the second, 老电影, is highlighted; its score is text, so the conversion to a number is
 * covered too.
 */
const liked = ['徒步', '老电影', '做饭', '围棋'].map((tag_name, id) => ({ id, tag_name, score: id === 1 ? '50' : 10 }))

const samples: Samples = {
  name: 'ProfileTagRow',
  alsoCalled: ['ProfileTagChip', 'EmojiTagChip', 'IconTagChip', 'InterestTagsBlock', 'CandidateCareerTags'],
  states: {
    三个: <ProfileTagRow tags={tags.slice(0, 3)} skinName="dawn" />,
    更多: <ProfileTagRow tags={tags} />,
    表情: <EmojiTagChip text="爱笑" emoji="[微笑]" />,
    图标: <IconTagChip text="行业先锋" />,
    我喜欢: <InterestTagsBlock data={liked} />,
    职业标签: <CandidateCareerTags tags={['产品规划', '数据分析', '增长', '跨部门沟通', '英语', '融资']} gender={1} />,
    没有职业标签: <CandidateCareerTags gender={2} />,
  },
}

export default samples
