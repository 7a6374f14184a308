/*
 * Keeps a list of jobs and its load status as a slice of a page's store, with the selectors and
 * actions that connect a component to it. Actions reach the reducer by name, so a renamed case
 * needs its action renamed too.
 */
import type { LoadStatus } from '@/core/list/LoadStatus'
import { createAction, createReducer } from '@/core/store/createReducer'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

type Jobs = readonly JobCardRecord[]

/** The jobs of a page that is made with `createRootPage`. */
export const jobData = createReducer(
  { jobList: [] as Jobs, status: 'empty' as LoadStatus },
  {
    setJobListData: (slice, { payload }: { payload: Jobs }) => slice.set('jobList', payload),
    setStatueState: (slice, { payload }: { payload: LoadStatus }) => slice.set('status', payload),
    // Adds at the end without looking for repeats; the caller must not pass a page twice.
    concatListData: (slice, { payload }: { payload: Jobs }) => slice.update('jobList', jobs => [...jobs, ...payload]),
  },
)

/**
 * The slice is read through `get`, not as a plain object.
 */
export const mapStateToProps = (state: { jobData: ReturnType<typeof jobData> }) => ({
  jobList: state.jobData.get('jobList'),
  status: state.jobData.get('status'),
})

export const mapDispatchToProps = {
  setJobListData: createAction('setJobListData')<Jobs>,
  setStatueState: createAction('setStatueState')<LoadStatus>,
  concatListData: createAction('concatListData')<Jobs>,
}
