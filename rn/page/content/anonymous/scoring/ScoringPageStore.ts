/*
 * Keeps two observable ids and changes them inside actions.
 */
import { makeObservable, observable, runInAction } from 'mobx'

/** Which circle and which theme an open page is about. */
export class ScoringPageStore {
  webcid = ''
  subjectId = ''

  constructor() {
    makeObservable(this, { webcid: observable, subjectId: observable })
  }

  readonly setWebcid = (webcid: string) => runInAction(() => (this.webcid = webcid))
  readonly setSubjectId = (subjectId: string) => runInAction(() => (this.subjectId = subjectId))
  /**
   * Both ids change in one action, so no reaction runs in between with a new circle and an old
   * theme.
   */
  readonly setRequiredIds = (webcid: string, subjectId: string) =>
    runInAction(() => Object.assign(this, { webcid, subjectId }))
}
