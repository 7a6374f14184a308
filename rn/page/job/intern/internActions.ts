/*
 * Turns taps into calls on the store, which holds the choices, and into tracking records made from
 * what the store holds at that moment. Outcomes of the store go to `tellOutcome`; opening a job
 * leaves the store as it is and goes to another page. The handlers close over one store and one
 * `react_id`, so forms can pass them on as bare functions.
 */
import { toJson } from '@/core/host/Json'
import { openRNPage } from '@/core/navigation/openSchema'
import { tellOutcome } from '@/page/job/campus/tellOutcome'
import type { InternshipZoneStore } from '@/page/job/intern/InternshipZoneStore'
import type { InternJob } from '@/page/job/intern/internRecords'
import { buildListParams, InternshipZoneEvent, trackInternshipZone } from '@/page/job/intern/internTracking'

/** What a student's taps do, each with its record. */
export function internActions(store: InternshipZoneStore, react_id: string) {
  // Falls back to the code while the options are not there or the label is empty, so a record
  // still names the direction.
  const nameOf = (code: string) => store.options.interest_options?.find(option => option.code === code)?.label || code
  const trackNext = (isDone?: boolean) =>
    trackInternshipZone(InternshipZoneEvent.JobDirectionNextClick, {
      select_result: isDone ? 'success' : 'fail',
      direction_name: store.selectedInterestCodes.map(nameOf).join('/'),
      select_count: store.selectedInterestCodes.length,
    })

  return {
    toggleInterest(code: string) {
      tellOutcome(store.toggleInterest(code))
      trackInternshipZone(InternshipZoneEvent.JobDirectionSelectClick, { direction_name: nameOf(code) })
    },

    goRequirementStep() {
      const outcome = store.goRequirementStep()
      // Recorded after the step, as the outcome decides between 'success' and 'fail'.
      trackNext(outcome.success)
      tellOutcome(outcome)
    },

    async completeDirectionEdit() {
      // Recorded before the save: 'success' means here that something was chosen, not that the
      // server took it.
      trackNext(store.selectedInterestCodes.length > 0)
      tellOutcome(await store.completeDirectionEdit())
    },

    async completeRequirements() {
      tellOutcome(await store.completeRequirements())
    },

    openJob(job: InternJob, index = 0) {
      trackInternshipZone(InternshipZoneEvent.ListClick, buildListParams({ job, index, list: store.listState }))
      openRNPage(react_id, 'StudentInternshipJobDetail', { job: toJson(job) })
    },
  }
}

export type InternActions = ReturnType<typeof internActions>
