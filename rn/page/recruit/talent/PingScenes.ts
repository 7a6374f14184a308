/** What the lists of recruiters are called in records and requests. */
export const PingScenes = {
  workbenchApply: 'workbench_apply',
  workbenchRecommend: 'workbench_recommend',
  workbenchInteraction: 'workbench_interaction',
  talentSubscribe: 'talent_subscribe',
  recruiterRecommend: 'recruiter_recommend',
  recruiterNoJob: 'recruiter_no_job',
  talentBankDetail: 'talent_bank_detail',
  talentBankCandidateTrends: 'talent_bank_candidate_trends',
  talentSlideList: 'talent_slide_list',
  selectedPeopleList: 'selected_people_list',
} as const
