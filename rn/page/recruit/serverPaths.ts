/** Ours until the server's own are known. */
export const serverPaths = {
  // The recruiter.
  recruiterStatus: 'sdk/jobs/recruiter/status',
  teams: 'sdk/jobs/workbench/teams',
  chooseTeam: 'sdk/jobs/workbench/choose_team',
  /** Whether the recruiter is to choose a team, and whether to be told where that is done. */
  chooseTeamState: 'sdk/jobs/workbench/choose_team_state',
  changeTeamTips: 'sdk/jobs/workbench/change_team_tips',
  /** What is new about the menu of the tab. */
  changeTabTip: 'sdk/jobs/recruiter/change_tab_tip',
  // Who has applied, can be written to, or has looked at a position.
  applicants: 'sdk/jobs/workbench/applicants',
  markViewed: 'sdk/jobs/workbench/mark_viewed',
  unmatchInfo: 'sdk/jobs/workbench/unmatch_info',
  /** The same for who has no team workbench. */
  validJobs: 'sdk/jobs/recruiter/valid_jobs',
  receivedResumes: 'sdk/jobs/recruiter/received_resumes',
  // Talents.
  subscriptions: 'sdk/jobs/talent_subscribe/list',
  importSubscriptions: 'sdk/jobs/talent_subscribe/import',
  subscriptionTalents: 'sdk/jobs/talent_subscribe/talents',
  suggestedTalents: 'sdk/jobs/recruiter/suggested_talents',
  slideTalents: 'sdk/jobs/talent_slide/list',
  markTalent: 'sdk/jobs/talent_slide/mark',
  greetTemplates: 'sdk/jobs/talent_slide/templates',
  isMember: 'sdk/jobs/talent_slide/is_member',
  // Positions.
  positionForm: 'sdk/jobs/publish/form',
  preCheck: 'sdk/jobs/publish/pre_check',
  directions: 'sdk/jobs/publish/directions',
  directionKeywords: 'sdk/jobs/publish/direction_keywords',
  closePosition: 'sdk/jobs/publish/close',
  deletePosition: 'sdk/jobs/publish/delete',
  paymentStatus: 'sdk/jobs/publish/payment_status',
  consult: 'sdk/jobs/publish/consult',
  invite: 'sdk/jobs/publish/invite',
  companySuggestions: 'sdk/jobs/publish/company_sugs',
  titleSuggestions: 'sdk/jobs/publish/title_sugs',
  checkText: 'sdk/jobs/publish/check_text',
  applyHunter: 'sdk/jobs/publish/apply_hunter',
} as const
