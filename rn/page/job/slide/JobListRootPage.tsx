import { connect } from 'react-redux'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { createRootPage } from '@/core/store/createRootPage'
import { jobData, mapDispatchToProps, mapStateToProps } from '@/page/job/list/jobData'
import { JobDetailSlideContainer } from '@/page/job/slide/JobDetailSlideContainer'
import { VisitorJobListPage } from '@/page/job/visitor/VisitorJobListPage'

const VisitorJobs = connect(mapStateToProps, mapDispatchToProps)(VisitorJobListPage)

function JobList() {
  const { req } = usePageContext()
  return String(getReqFieldCompatibility(req, 'slideListPlus')) === 'true' ? (
    <JobDetailSlideContainer />
  ) : (
    <VisitorJobs />
  )
}

/** What companies offer, or jobs for who has no login. */
const JobListRootPage = createRootPage(JobList, { jobData })

export default JobListRootPage
