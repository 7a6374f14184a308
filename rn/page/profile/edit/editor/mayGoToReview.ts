import type { Experience } from '@/page/profile/edit/editor/Experience'

/** How often a value may fail the review before the member has to wait. */
const maxExpCensorNumber = 3

/** Whether a text that is new to the server may be saved: not while another one of a troubled experience is reviewed. */
export const mayGoToReview = ({ sensor_times = 0, ...exp }: Experience) =>
  sensor_times <= maxExpCensorNumber ||
  !(exp.sus_company || exp.sus_position || exp.sus_school || exp.sus_department || exp.sus_description)
