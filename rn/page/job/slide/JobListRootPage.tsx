import { JobDetailSlideContainer } from '@/page/job/slide/JobDetailSlideContainer'

export default JobDetailSlideContainer
