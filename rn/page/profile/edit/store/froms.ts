// What the editors of jobs and of studies make of the page from which a member comes. A word may stand in several groups.

const ownerProfile = [
  'ContactDetail_profile_new',
  'ContactDetail_profile_exp_card_click',
  'edit_card',
  'contact_detail_grade',
  'contact_detail_grade_a',
  'ContactDetailWorkExpCardV6SaveTag',
  'ContactDetailEduExpCardV6SaveTag',
  'WorkExpCardV6_WrongCompanyTip',
  'perfect_experience_supplementary_exp',
]
/**
 * One array serves both registries below, by reference, so a word added here counts for jobs and
 * for studies at once.
 */
const sceneGuide = [
  'job_detail',
  'c_index',
  'upload_resume_send_tip',
  'upload_resume_send_tips',
  'job_status_container',
  'im_send_resume',
  'my_resume_edit',
]

/**
 * Groups may overlap: 'edit_card' stands in both renderFromProfile and renderOwnerProfileFrom, so
 * a match in one group does not rule out another, and the flattened list repeats such words.
 * expFillDesReg is a pattern among arrays and has to be tested, not looked up:
 * 'feedback_a_complete_desc' matches it in upper or lower case.
 */
export const froms = {
  renderFromProfile: [
    'profile',
    'profile_node_experience',
    'edit_card',
    'progress_grade',
    'openGuideCompleteUserInfo',
    'DescriptionWorkPageNewProjectA',
    'DescriptionWorkPageNewProjectB',
    'DescriptionWorkPageNewProjectC',
    'AddNewWorkTip',
    'PerfectExperienceWorkUpdate',
    'explore_colleagues_list',
    'ExpFriendsTags',
  ],
  renderFromPerfectExperience: ['perfectExperience'],
  expFillDesReg: /feedback_.*complete_desc/i,
  renderFromExpGuide: ['useGuideParamsHandle_business', 'expGuideFlow'],
  renderFromUpdateGuide: [
    'ExpUpdateGuide_change_work',
    'ExpUpdateGuide_work_up',
    'ExpUpdateGuide_new_project',
    'ExpUpdateGuide_goWork',
    'ExpUpdateGuide_goOnEducation',
  ],
  renderInvalidGuideFrom: ['invalidGuideFlow'],
  renderOwnerProfileFrom: ownerProfile,
  renderSceneGuideFrom: sceneGuide,
  myResumeAddAndEditFrom: [
    'MyResume_profile_new',
    'ContactDetail_profile_new',
    'MyResume_profile_exp_card_click',
    'ContactDetail_profile_exp_card_click',
  ],
  myResumeFrom: ['MyResume_profile_new', 'MyResume_profile_exp_card_click'],
  contactShieldFrom: ['contact_shield'],
}

/**
 * Keys shared with the registry of jobs need not hold the same words: renderFromProfile is
 * 'MainFeedList' here and a dozen other words there. Code that serves both editors must therefore
 * pick the registry first and the group second.
 */
export const eduFroms = {
  renderFromProfile: ['MainFeedList'],
  renderFromExpGuide: ['useGuideParamsHandle_work', 'useGuideParamsHandle_business', 'expGuideFlow'],
  renderFromUpdateGuide: ['ExpUpdateGuide_goOnEducation'],
  renderResumeGuide: [
    'guide_resume_for_student',
    'guide_resume_for_student_already_student',
    'guide_resume_for_student_choosed_student',
  ],
  renderOwnerProfileFrom: ownerProfile,
  renderSceneGuideFrom: sceneGuide,
}

/** Every word of a registry, and the patterns among them. */
export const getAllFroms = (registry: object = froms): (string | RegExp)[] => Object.values(registry).flat()

/**
 * The default is the registry of jobs, as it is for getAllFroms without an argument; whoever edits
 * studies has to name eduFroms.
 */
export default froms
