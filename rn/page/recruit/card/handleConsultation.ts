import { offerPhoneService } from '@/page/recruit/virtualPhone/offerPhoneService'

/** The offer where a recruiter cannot phone a talent. */
export const handleConsultation = () => offerPhoneService({ fr: '3360256a916e6385ab4a2fb29a249c76', show_close: false })
