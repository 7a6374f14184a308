/** Where the profile asks for what no other page asks for. */
export const serverPaths = {
  skinPreview: 'sdk/profile/skin_preview',
  courses: 'sdk/profile/courses',
  exposureButton: 'sdk/profile/get_exposure_btn_show',
  jobsTip: 'sdk/profile/get_profile_jobs_tips',
  directions: 'user/v5/major',
} as const
