/** Ours until the server's own are known. */
export const serverPaths = {
  // The job tab.
  tabData: 'sdk/jobs/job_tab/data',
  tabBanner: 'sdk/jobs/job_tab/banner',
  dreamPositions: 'sdk/jobs/job_tab/dream_positions',
  guideOnReturn: 'sdk/jobs/job_tab/guide_on_return',
  firstInterest: 'sdk/jobs/job_tab/first_interest',
  opportunityEntrance: 'job/v3/job_tab/mc_entrance',
  // Job detail and applications.
  sendFeedback: 'sdk/jobs/job/send_feedback',
  virtualPhoneSettings: 'sdk/jobs/settings/virtual_phone',
  safeSwitch: 'sdk/jobs/settings/safe_job_hunt_switch',
  safeCardOpened: 'sdk/jobs/settings/safe_job_hunt_card',
  tabbedChats: 'sdk/jobs/recent_communicated_tabs',
  anonymousChats: 'sdk/jobs/anonymous_chats',
  invitations: 'sdk/jobs/reach_invites',
  deliveryProcess: 'sdk/jobs/delivery_process',
  subscription: 'job/v3/job_sub/condition',
  saveSubscription: 'job/v3/job_sub/save',
  visitorJobs: 'sdk/jobs/visitor_jobs',
  resumeData: 'sdk/jobs/resume_data',
} as const
