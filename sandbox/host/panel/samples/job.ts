/*
 * Titles and opening queries for the job screens, many of them with several named states for cases
 * such as a job taken offline or a list already filled in. The type demands an entry for each key
 * of the area's screens, so a screen added there needs one here. The labels are more than
 * captions: findScreens searches them together with the title, name and target, so a search for
 * 已下线 finds both JobDetailMain and ShareView.
 */
import type { screens } from '@/page/job/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

/**
 * JobDetailMain opens first as "JobDetailMain?ejid=job-62001". DeliveryProcessDetail names its
 * only state, so the panel draws a row with one button for it, which a plain string would not get.
 * The url inside the DeliveryGuidePopup query is percent-encoded, so that its own ? and = stay
 * part of the value. StudentInternshipJobDetail passes a whole job as JSON; an & within that text
 * would have to be encoded too, or it would end the value early.
 */
export const samples: ScreenSamples<typeof screens> = {
  AnonymousReachInviteList: screen('匿名职位邀请'),
  ApplyJobManagement: screen('求职动态', {
    投递: 'tab=0&deliveryRecordSum=15&communicateSum=18&communicateDot=1&isRedesginExp=1&recentCommunicationOpt=1',
    沟通: 'tab=1&recentCommunicationOpt=0',
  }),
  CampaignMainPage: screen('活动'),
  CampusRecruitPage: screen('校招'),
  DeliveryGuidePopup: screen('投递后引导', {
    平常: 'transparent=1&scene=job_detail&title=简历已投递&desc=补充项目经历，让招聘方更快了解你&btn_text=去补充&url=vornkelto%3A%2F%2Frct%3Fcomponent%3DCanTalkCollection&popup_id=7&pop_type=1',
    附件简历: 'transparent=1&scene=attach_resume&popup_id=8&pop_type=2',
  }),
  DeliveryProcessDetail: screen('投递进度', { 平常: 'ejid=job-62010' }),
  GoldAccountJobList: screen('推荐职位', { 别人的: 'post_uid=1003&fid=51301', 自己的: 'post_uid=1001' }),
  HiringCompaniesPage: screen('热招公司', { 平常: '', 求职圈: 'isJobCircleExp=1' }),
  InternshipJobList: screen('实习职位'),
  InternshipZonePage: screen('实习专区'),
  JobDetailMain: screen('职位详情', {
    平常: 'ejid=job-62001',
    猎头职位: 'ejid=job-62006',
    缺工作经历: 'ejid=job-62017',
    自己的: 'ejid=job-62169',
    没有描述: 'ejid=job-62015',
    描述很长: 'ejid=job-62022',
    已下线: 'ejid=job-1',
  }),
  JobDetailSlideList: screen('连续看职位', {
    机会: 'slideListPlus=true&ejid=job-62084&fr=jobs_recommendation_find_job',
    未登录: '',
  }),
  JobFeedbackInput: screen('职位不合适原因', 'ejid=job-62011'),
  JobHuntingStatus: screen('求职状态', { 平常: '', 只问状态: 'closeAfterSubmit=1' }),
  JobIntentionGuidePage: screen('求职意向引导', { 职位与城市: 'page_index=1', 薪资: 'page_index=2' }),
  JobListPage: screen('职位列表'),
  JobRecentCommunicated: screen('沟通过的职位'),
  JobRecordPage: screen('职位记录', { 最近浏览: '', 已投递: 'tab=delivered' }),
  PositionTypeChooser: screen('选择职位类别', {
    已选职位: 'current=30030102',
    求职意向: 'scene=SetHuntting&showSearch=1',
    发布职位: 'scene=PublishJob&showSearch=1',
  }),
  PublishJobIndustry: screen('选择行业', { 平常: '', 已选两个: 'industry=0101,02&maxSelect=3' }),
  SafeJobHuntPage: screen('安全求职'),
  SeekerJobIndex: screen('求职', {
    平常: '',
    状态卡片: 'isRedesginExp=1',
    加速曝光: 'showResumeExposureTips=1',
    资料缺项: 'completeBannerAb=1',
  }),
  SetHunting: screen('求职偏好'),
  ShareView: screen('分享职位', { 平常: 'ejid=job-62002', 薪资面议: 'ejid=job-62008', 已下线: 'ejid=job-1' }),
  StudentInternshipJobDetail: screen('校园实习职位', {
    平常: 'job={"ejid":"job-86001","jid":86001,"title":"产品经理实习生","companyName":"芦灯科技","salaryText":"180元/天","cityText":"上海","summary":"梳理需求，画清楚流程"}',
    官网投递: 'job={"title":"算法工程师实习生","source_url":"https://careers.example/intern/1"}',
  }),
  SubscribeTrack: screen('职位订阅'),
  SubscriptionConditionPage: screen('订阅条件'),
  TagChoosePage: screen('选择求职标签', { 平常: '', 已选标签: 'position=产品经理&tags=产品经理,数据驱动' }),
  VirtualPhonePrivacyPage: screen('手机号保护', { 平常: '', 只问次数: 'compact=1' }),
}
