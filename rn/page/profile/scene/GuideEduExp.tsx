import EditEduExp from '@/page/profile/edit/education/EditEduExp'

const GuideEduExp = EditEduExp
export default GuideEduExp
