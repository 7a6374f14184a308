/*
 * Maps page names to functions that import their modules, so the code of a page is loaded when it
 * is asked for. Routes carry these names, so renaming a key breaks the links to it, even where the
 * module is called otherwise, as with SearchContactList.
 */
import type { Screens } from '@/core/page/registerScreens'

export const screens = {
  BigSearchMain: () => import('@/page/search/home/BigSearchMain'),
  BigSearchResult: () => import('@/page/search/result/BigSearchResult'),
  CompanySearchPage: () => import('@/page/search/page/CompanySearchPage'),
  JobSearchPage: () => import('@/page/search/page/JobSearchPage'),
  SearchContactList: () => import('@/page/search/page/ContactSearchPage'),
  SearchListByKey: () => import('@/page/search/list/SearchListByKey'),
  SearchListCommunity: () => import('@/page/search/community/SearchListCommunity'),
  SearchListContact: () => import('@/page/search/people/SearchListContact'),
  SearchResultPage: () => import('@/page/search/result/SearchResultPage'),
  SearchStaffList: () => import('@/page/search/page/EmployeeSearchPage'),
  TargetJobSearchPage: () => import('@/page/search/page/TargetJobSearchPage'),
} satisfies Screens
