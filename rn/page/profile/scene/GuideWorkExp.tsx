import EditWorkExp from '@/page/profile/edit/work/EditWorkExp'

const GuideWorkExp = EditWorkExp
export default GuideWorkExp
