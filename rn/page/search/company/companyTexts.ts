import type { CompanyResult } from '@/page/search/request/searchRecords'

/** Under its name: who works there, and for how many more there is work. */
export function companyLine({ user_text, job_text, show_job }: CompanyResult) {
  const members = user_text ? `${user_text}栖栖用户` : ''
  const jobs = show_job === 1 && job_text ? `${job_text}职位` : ''
  return members && jobs ? `${members}· ${jobs}` : members + jobs
}

/** The reviews that stand out go first. Beside a picture there is room for one more. */
export function selectedReviews({ select_content, highlight_content, imgUrl }: CompanyResult) {
  const content = highlight_content?.text || highlight_content?.style1?.text
  const reviews = [...(content ? [{ title: '精选点评', content }] : []), ...(select_content?.data ?? [])]
  return reviews.slice(0, imgUrl ? 3 : 2)
}
