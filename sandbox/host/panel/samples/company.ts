/*
 * Titles and opening queries for the company screens. A plain string gives a screen one state, and
 * a record gives it several, each under the label of its button. The type demands an entry for
 * each key of the area's screens, while further names are allowed.
 */
import type { screens } from '@/page/company/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

/**
 * The first entry of a record is what the screen's main button opens, so its place matters:
 * CompanyRedirectSwitch opens as "CompanyRedirectSwitch?webcid=301". The live sample of
 * AwesomeSharePage holds a URL but starts with "type=", so it still counts as a query and not as a
 * route.
 */
export const samples: ScreenSamples<typeof screens> = {
  AwesomeSharePage: screen('分享榜单', {
    公司: 'type=company&webcid=301&index=0',
    职位: 'webcid=301&ejid=64001&index=0',
    直播: 'type=live&company=鹿栈数据&liveUrl=https://web.kelto.example/live/3&poster_url=/api/pictures/scene/meeting/3.svg',
    不在榜上: 'type=company&webcid=301&index=7',
  }),
  BprofileRankRule: screen('积分排行规则'),
  CompanyDetailPage: screen('企业空间', { 平常: 'webcid=301', 职位: 'webcid=301&tab=1' }),
  CompanyIndex: screen('公司主页', {
    平常: 'webcid=301&fr=search',
    职位: 'webcid=301&default_tab=2',
    点评: 'webcid=301&tab=6&default_tab=1',
    旧版标签: 'webcid=302',
    没有标签: 'webcid=303',
    换肤失败: 'webcid=304',
    资料不全: 'webcid=310',
    不存在: 'webcid=999',
  }),
  CompanyJobSearchPage: screen('搜索公司职位', 'webcid=301&fr=company_index'),
  CompanyMilestonePage: screen('公司大事记', 'ftype=56&fids=301'),
  CompanyPickContentPage: screen('公司精选内容', 'cid=5301'),
  CompanyRatingEditor: screen('写公司点评', 'webcid=301&fr=company_rating_list'),
  CompanyRatingList: screen('公司点评', { 平常: 'webcid=301', 没有点评: 'webcid=312' }),
  CompanyRedirectSwitch: screen('公司链接', { 新版: 'webcid=301', 旧版: 'webcid=302' }),
  EmployeePointsRankPage: screen('员工贡献积分榜', {
    本月: 'webcid=301',
    累计: 'webcid=301&list_type=total',
    本月没有人: 'webcid=302',
  }),
  HotCompanyPage: screen('发现企业空间', { 平常: '', 销售: 'fr=sale' }),
  MyFollowCompanyPage: screen('关注的公司'),
  MyRatingsPage: screen('我的评分', 'fr=company_rating_list'),
  SimilarCompanyPage: screen('相似公司', 'cid=301'),
}
