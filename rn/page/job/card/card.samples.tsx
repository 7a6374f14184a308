/*
 * Gathers example states of the job cards, their tags and their button into one list of samples.
 * `job` makes a complete record, and a state names just the fields it is about. Components with
 * props go through `samplesOf`, which gets a map from the name of a state to its props; sets of
 * bare parts are put together by hand and wrapped by `sheet`.
 */
import type { ReactElement } from 'react'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { toast } from '@/core/message/toast'
import { BigJobCard } from '@/page/job/card/BigJobCard'
import { CommonFriendsParts } from '@/page/job/card/CommonFriendsParts'
import { CompactJobCardParts } from '@/page/job/card/CompactJobCardParts'
import { DescribedJobCardParts } from '@/page/job/card/DescribedJobCardParts'
import { ExpressInterestButton } from '@/page/job/card/ExpressInterestButton'
import { GoldenJobTag } from '@/page/job/card/GoldenJobTag'
import { JobListCard } from '@/page/job/card/JobListCard'
import { SuperTag } from '@/page/job/card/SuperTag'
import { UrgentHiringHint } from '@/page/job/card/UrgentHiringHint'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { formatSalary } from '@/page/job/salaryTexts'

/**
 * `more` is spread last and so wins: job({ isSeen: true }) is the usual record, already read. Each
 * call makes a new object, which matters because `openJob` and `followJobs` write into the record
 * they are given. The ejid stays the same unless `more` changes it, and `followJobs` matches by
 * ejid, so a resume sent for one sample marks the others that are followed at that moment.
 */
const job = (more: JobCardRecord = {}): JobCardRecord => ({
  id: 62001,
  ejid: 'job-62001',
  cid: 303,
  clogo: '/api/pictures/company/303.svg',
  company: '鹿栈数据',
  company_stage: 'A轮',
  company_scale: '100-499人',
  position: '后端工程师',
  city: '北京',
  degree: '本科',
  worktime: '3-5年',
  salary_str: '25k-40k/月',
  salary_share: 14,
  description: '负责排序与推荐，能讲明白模型为什么这样排；每周访谈三位用户，把听到的话带回会议室，再画成流程。',
  ...more,
})

/**
 * Long texts together with the badge, the recommendation and both flags, to crowd a card as far as
 * it goes. `openJob` counts a job as recommended only with both an avatar in `rec_user` and a
 * `rec_text`. Two samples below share this one object, so what is written into it through one card
 * belongs to the other's record too.
 */
const long = job({
  position: '高级用户体验研究员（医疗与健康方向，可远程，需每季度到岗一周）',
  company: '西南大区连锁便利店供应链与冷链物流科技有限公司',
  billboard_feed_text: '年度雇主口碑榜（连锁与消费服务类）第 1 名',
  rec_user: { avatar: '/api/pictures/avatar/1005.svg' },
  rec_text: '前同事推荐：团队很稳，面试很快，两轮之后当天就有答复',
  golden_tag: 1,
  is_new_job: true,
})

const { JobCardView, PositionBox, PositionNameBoxView, PositionNameText, UrgentText, PositionInfoView } =
  CompactJobCardParts
const { PositionInfoText, DevideLineView, MoreBox, MoreBoxText } = CompactJobCardParts
const { CmfView, AvatarGroup, Avatar, CmfContent, CmfTextName, CmfTextDesc } = CommonFriendsParts
/**
 * Not taken apart like the others, since its parts have lower-case names: JSX reads `<root>` as a
 * built-in element, but `<Described.root>` as a component.
 */
const Described = DescribedJobCardParts

/**
 * For parts that have no props worth varying: one state, whose element is made once, when this
 * module loads.
 */
const sheet = (name: string, state: ReactElement): Samples => ({ name, states: { 平常: state } })

/**
 * `deliver_status: 1` is the value that `followJobs` sets after a resume. The states with
 * `bigJobCardAb` 2 and 3 have the same record, so that what differs between them comes from that
 * number alone. The last type of `SuperTag` is in none of its kinds and shows the row without
 * content.
 */
const samples: Samples[] = [
  samplesOf(BigJobCard, {
    平常: { value: job(), showFeedbackEntrance: true },
    很长: { value: long, showFeedbackEntrance: true },
    看过: { value: job({ isSeen: true }) },
    已表达: { value: job({ deliver_status: 1 }) },
    没有图标: { value: job({ billboard_feed_text: '口碑榜第 1 名' }), bigJobCardAb: 2 },
    公司在前: { value: job({ billboard_feed_text: '口碑榜第 1 名' }), bigJobCardAb: 3 },
  }),
  samplesOf(JobListCard, { 平常: { value: job(), showFeedbackEntrance: true }, 很长: { value: long } }),
  samplesOf(
    ExpressInterestButton,
    {
      感兴趣: { handleSendResume: () => toast('投递') },
      已表达: { hasExpressed: true, isSendResume: true },
      查看进度: { isSendResume: true, gotoProgressPage: () => toast('进度') },
    },
    { inline: true },
  ),
  samplesOf(SuperTag, { 精选: { type: 'GoldPosition' }, 急招: { type: 'UrgentPosition' }, 其他: { type: 'Other' } }),
  samplesOf(GoldenJobTag, { 平常: {} }),
  samplesOf(UrgentHiringHint, { 平常: {} }),
  sheet(
    'CompactJobCardParts',
    <JobCardView>
      <PositionBox>
        <PositionNameBoxView>
          <PositionNameText numberOfLines={1}>后端工程师</PositionNameText>
          <UrgentText>急</UrgentText>
        </PositionNameBoxView>
        <PositionInfoView>
          <PositionInfoText>{formatSalary('25k-40k', 14)}</PositionInfoText>
          <DevideLineView />
          <PositionInfoText numberOfLines={1}>北京</PositionInfoText>
        </PositionInfoView>
      </PositionBox>
      <MoreBox>
        <MoreBoxText>更多</MoreBoxText>
      </MoreBox>
    </JobCardView>,
  ),
  sheet(
    'CommonFriendsParts',
    <CmfView>
      <AvatarGroup>
        {[1005, 1016].map((id, place) => (
          <Avatar key={id} is_first={place === 0} source={{ uri: `/api/pictures/avatar/${id}.svg` }} />
        ))}
      </AvatarGroup>
      <CmfContent>
        <CmfTextName numberOfLines={1}>周砚、林渡</CmfTextName>
        <CmfTextDesc>在这家公司</CmfTextDesc>
      </CmfContent>
    </CmfView>,
  ),
  sheet(
    'DescribedJobCardParts',
    <Described.root>
      <Described.positionLine>
        <Described.position numberOfLines={1}>后端工程师</Described.position>
        <Described.salary>25k-40k</Described.salary>
      </Described.positionLine>
      <Described.tags>
        <Described.tag>
          <Described.tagText>北京</Described.tagText>
        </Described.tag>
      </Described.tags>
      <Described.description numberOfLines={3}>{job().description}</Described.description>
      <Described.company>
        <Described.clogo source={{ uri: '/api/pictures/company/303.svg' }} />
        <Described.companyContent>
          <Described.compantName>鹿栈数据</Described.compantName>
          <Described.companyInfo>A轮·100-499人</Described.companyInfo>
        </Described.companyContent>
      </Described.company>
      <Described.bottom>
        <Described.statusText>已表达</Described.statusText>
      </Described.bottom>
    </Described.root>,
  ),
]
export default samples
