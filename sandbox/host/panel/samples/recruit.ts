/*
 * Gives the panel the ways to open the recruiting screens, which screens.ts sets under 招聘. Most
 * cases are fixed queries, and those of a talent group are built by a helper.
 */
import type { screens } from '@/page/recruit/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

/**
 * The id comes as a whole field, since a personal and a company group name it differently.
 * `group('前端', 45, 'user_group_id=72001')` gives
 * `group_name=%E5%89%8D%E7%AB%AF&talent_total=45&user_group_id=72001`; only the name is encoded.
 */
const group = (name: string, total: number, id: string) =>
  `group_name=${encodeURIComponent(name)}&talent_total=${total}&${id}`

/**
 * job-61014 serves four screens: Subscribe, PublishJobForm, HiringDirectionPage and
 * ExposurePosition. `importUrl` is already percent-encoded by hand, so its colon and slashes don't
 * mix with the query around it.
 */
export const samples: ScreenSamples<typeof screens> = {
  RecruiterIndex: screen('招人'),
  JobTalentSearch: screen('人才搜索', { 历史和职位: '', 结果: 'searchValue=&show_result=1' }),
  TalentSubscribePage: screen('人才订阅'),
  Subscribe: screen('推荐人才', {
    订阅: 'tsid=71001',
    动态: 'tsid=71001&currentTabInfo=talentTrend',
    没有匹配: 'tsid=71004',
    职位: 'ejid=job-61014',
  }),
  TalentSlideList: screen('推荐人才（滑动）', { 当天: 'date=2024-05-20', 已过期: 'date=2024-01-20' }),
  FeaturedTalentDetail: screen('精选人才'),
  ResumeSlideList: screen('收到的简历'),
  TalentBankManage: screen('人才库'),
  TalentBankDetail: screen('人才分组', {
    个人: group('前端', 45, 'user_group_id=72001'),
    企业: group('核心人才', 12, 'mbr_group_id=73001'),
  }),
  PublishJobForm: screen('发布职位', {
    发布: 'fr=job_recruitor',
    编辑: 'ejid=job-61014',
    已关闭: 'ejid=job-61009',
    导入: 'importUrl=https%3A%2F%2Fjobs.example%2F1',
    限免: 'limitFreeVisible=1',
  }),
  PublishCompanyName: screen('公司名称', { 招聘者: 'company=鹿栈数据', 猎头: 'company=鹿栈数据&is_hunter=1' }),
  PublishJobName: screen('职位名称', 'position=前端工程师'),
  PublishJobPlace: screen('工作地点'),
  PublishJobDescription: screen('职位描述'),
  PublishJobHighlights: screen('职位亮点'),
  HiringDirectionPage: screen('招聘方向', {
    新职位: 'major_code_lv1=3001',
    已发布: 'major_code_lv1=3001&major_new=300102&major_keywords=架构师&ejid=job-61014',
  }),
  IntelligentPositionPage: screen('智能发布职位'),
  ImportPosition: screen('导入职位', 'fr=RecommendList'),
  SuperExposureJobList: screen('可置顶的职位'),
  ExposurePosition: screen('预约置顶', {
    可预约: 'ejid=job-61014',
    只剩两天: 'ejid=job-100301',
    约满: 'ejid=job-100303',
  }),
  superExposureEffect: screen('超级曝光效果'),
}
