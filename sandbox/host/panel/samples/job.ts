import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  ApplyJobManagement: {
    投递: 'tab=0&deliveryRecordSum=15&communicateSum=18&communicateDot=1&isRedesginExp=1&recentCommunicationOpt=1',
    沟通: 'tab=1&recentCommunicationOpt=0',
  },
  CampaignMainPage: '',
  CanTalkCollection: {
    完善资料: '',
    投递简历: 'hasSend=1&sendResumeParams={"ejid":"job-62007"}&sendPingParams={"pair":"62007_1003"}',
    推荐给企业: 'scene=push_5',
  },
  DeliveryGuidePopup: {
    平常: 'transparent=1&scene=job_detail&title=简历已投递&desc=补充项目经历，让招聘方更快了解你&btn_text=去补充&url=vornkelto%3A%2F%2Frct%3Fcomponent%3DCanTalkCollection&popup_id=7&pop_type=1',
    附件简历: 'transparent=1&scene=attach_resume&popup_id=8&pop_type=2',
  },
  DeliveryProcessDetail: { 平常: 'ejid=job-62010' },
  GoldAccountJobList: { 别人的: 'post_uid=1003&fid=51301', 自己的: 'post_uid=1001' },
  HiringCompaniesPage: { 平常: '', 求职圈: 'isJobCircleExp=1' },
  JobDetailMain: {
    平常: 'ejid=job-62001',
    猎头职位: 'ejid=job-62006',
    缺工作经历: 'ejid=job-62017',
    自己的: 'ejid=job-62042',
    没有描述: 'ejid=job-62015',
    描述很长: 'ejid=job-62022',
    已下线: 'ejid=job-1',
  },
  JobDetailSlideList: {
    机会: 'slideListPlus=true&ejid=job-62008&fr=jobs_recommendation_find_job',
    未登录: '',
  },
  JobFeedbackInput: 'ejid=job-62011',
  JobHuntingStatus: { 平常: '', 只问状态: 'closeAfterSubmit=1' },
  JobIntentionGuidePage: { 职位与城市: 'page_index=1', 薪资: 'page_index=2' },
  JobRecordPage: { 最近浏览: '', 已投递: 'tab=delivered' },
  JobListPage: '',
  PositionTypeChooser: {
    已选职位: 'current=30030102',
    求职意向: 'scene=SetHuntting&showSearch=1',
    发布职位: 'scene=PublishJob&showSearch=1',
  },
  PublishJobIndustry: { 平常: '', 已选两个: 'industry=0101,02&maxSelect=3' },
  SeekerJobIndex: {
    平常: '',
    状态卡片: 'isRedesginExp=1',
    加速曝光: 'showResumeExposureTips=1',
    资料缺项: 'completeBannerAb=1',
  },
  ShareView: { 平常: 'ejid=job-62002', 薪资面议: 'ejid=job-62008', 已下线: 'ejid=job-1' },
  StudentInternshipJobDetail: {
    平常: 'job={"ejid":"job-86001","jid":86001,"title":"产品经理实习生","companyName":"芦灯科技","salaryText":"180元/天","cityText":"上海","summary":"梳理需求，画清楚流程"}',
    官网投递: 'job={"title":"算法工程师实习生","source_url":"https://careers.example/intern/1"}',
  },
  TagChoosePage: { 平常: '', 已选标签: 'position=产品经理&tags=产品经理,数据驱动' },
  VirtualPhonePrivacyPage: { 平常: '', 只问次数: 'compact=1' },
}
