/** Where the profile asks for what no other page asks for. */
export const serverPaths = {
  visitHistory: 'sdk/profile/visit_history',
  skinPreview: 'sdk/profile/skin_preview',
  courses: 'sdk/profile/courses',
  exposureButton: 'sdk/profile/get_exposure_btn_show',
  jobsTip: 'sdk/profile/get_profile_jobs_tips',
  directions: 'user/v5/major',
  schoolEntryState: 'sug/school_entry_state',
  submitSchoolEntry: 'sug/submit_school_entry',
  skillTags: 'user/v5/skill_tags',
  tagKeywords: 'user/v5/position_keywords',
  mineAd: 'user/v5/my_tab_ad',
  privacySettings: 'user/v5/privacy_config',
  nameInfo: 'user/v5/name_info',
  privacyInitialStatus: 'user/v5/privacy_initial_status',
  editUserName: 'user/v5/edit_user_name',
} as const
