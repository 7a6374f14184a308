import { getVariables } from '@/core/variables/getVariables'

const switches = { jobs_talent_list_show_match_tags: 'default', communicate_now_commercialize_switch: '' }

/** What the server sets for the talents of a subscription, as their page is handed it. */
export async function fetchTalentSwitches() {
  const { jobs_talent_list_show_match_tags, communicate_now_commercialize_switch } = await getVariables(switches)
  return {
    showJdMatchTagsForTalentMatch: jobs_talent_list_show_match_tags === 'a',
    communicateNowCommercializeSwitch: communicate_now_commercialize_switch,
  }
}
