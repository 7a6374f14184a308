/** What is rated beside the whole. */
export const ratingParts = [
  { key: 'salary', label: '薪资福利' },
  { key: 'team', label: '团队氛围' },
  { key: 'development', label: '个人发展' },
  { key: 'happiness', label: '业务前景' },
] as const
