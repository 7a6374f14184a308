/*
 * Makes the queries for the search screens, set under 搜索 by screens.ts. Result screens share one
 * list of keywords and SearchListByKey goes through one list of types, so a case added to either
 * list reaches the screens built from it.
 */
import type { screens } from '@/page/search/screens'
import { type ScreenSamples, screen } from '../ScreenSample'

/**
 * `name` is pasted before the equals sign and may bring other fields along:
 * `search_type=community&search_keyword` gives `search_type=community&search_keyword=产品`. The
 * keyword's field must therefore come last in it.
 */
const words = (name: string) => ({
  产品: `${name}=产品`,
  鹿栈: `${name}=鹿栈`,
  盐粒: `${name}=盐粒`,
  '数据 产品': `${name}=数据 产品`,
  无果: `${name}=无果`,
  失败: `${name}=失败`,
  慢: `${name}=慢`,
})

/**
 * Each key serves twice, as the case's title and as the `title` field: 实时 becomes
 * `title=实时&search_type=rt&search_keyword=产品`. The cases keep the order written here.
 */
const kinds = {
  职位: 'job',
  实时: 'rt',
  话题: 'global_topic',
  公司: 'company_account',
  动态: 'feed',
  匿名: 'gossip',
  问答: 'qa',
  文章: 'article',
  主题: 'theme',
  人脉: 'contact',
}

export const samples: ScreenSamples<typeof screens> = {
  BigSearchMain: screen('搜索', { 平常: '', 求职入口: 'frm_tab=job&from=internship_job_list&placeholder=产品经理' }),
  BigSearchResult: screen('搜索结果', { ...words('keyword'), 职位标签: 'keyword=产品&ptype=job&frm_tab=job' }),
  CompanySearchPage: screen('找公司', { 平常: '', 带提示词: 'placeholder=鹿栈' }),
  JobSearchPage: screen('搜职位'),
  SearchContactList: screen('搜人脉', {
    平常: '',
    带提示词: 'placeholder=产品经理&word_source=trending',
    直接出结果: 'searchValue=产品&show_result=1',
    搜提示词: 'placeholder=产品&is_search_with_query=1',
  }),
  SearchListByKey: screen(
    '按类型的搜索结果',
    Object.fromEntries(
      Object.entries(kinds).map(([title, type]) => [title, `title=${title}&search_type=${type}&search_keyword=产品`]),
    ),
  ),
  SearchListCommunity: screen('搜索社区内容', words('search_type=community&search_keyword')),
  SearchListContact: screen('搜索人脉结果', {
    ...words('search_type=contact&search_keyword'),
    更多筛选标签: 'search_type=contact&search_keyword=产品&filter_table=ab',
    较少筛选标签: 'search_type=contact&search_keyword=产品&filter_table=legacy',
  }),
  SearchResultPage: screen('综合搜索结果', {
    ...words('search_keyword'),
    原生搜索页: 'vornkelto://search?keyword=产品',
  }),
  SearchStaffList: screen('搜公司员工', {
    平常: 'webcid=301&company=鹿栈数据',
    一个方向: 'webcid=301&company=鹿栈数据&mjs=产品&mjs_name=产品',
    '@ 公司': 'webcid=301&company=鹿栈数据&fr=at_company',
  }),
  TargetJobSearchPage: screen('选择目标职位'),
}
