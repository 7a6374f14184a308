/*
 * Decides by the route's slideListPlus flag between the pager of web pages and the visitors' job
 * list. Only the visitors' list is connected to the store here; the jobData reducer is still given
 * to the root page that wraps both.
 */
import { connect } from 'react-redux'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag } from '@/core/record/values'
import { createRootPage } from '@/core/store/createRootPage'
import { jobData, mapDispatchToProps, mapStateToProps } from '@/page/job/list/jobData'
import { JobDetailSlideContainer } from '@/page/job/slide/JobDetailSlideContainer'
import { VisitorJobListPage } from '@/page/job/visitor/VisitorJobListPage'

const route = record({ slideListPlus: flag })

const VisitorJobs = connect(mapStateToProps, mapDispatchToProps)(VisitorJobListPage)

function JobList() {
  const { slideListPlus } = useRoute(route)
  return slideListPlus ? <JobDetailSlideContainer /> : <VisitorJobs />
}

/** What companies offer, or jobs for who has no login. */
const JobListRootPage = createRootPage(JobList, { jobData })

export default JobListRootPage
