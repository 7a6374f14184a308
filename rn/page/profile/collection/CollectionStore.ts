import { makeObservable, observableRef, runInAction } from 'mobx'
import type { GuidedPart } from '@/page/profile/getPageConfig'

/** The parts that have a page, and what their tabs are called. */
export const stepTitles = { work: '工作经历', education: '教育经历', resume: '附件简历', work_time: '工作时间' }

export type StepType = keyof typeof stepTitles

interface Step extends GuidedPart {
  type: StepType
}

const isStep = (part: GuidedPart): part is Step => Object.hasOwn(stepTitles, part.type)

/** What a resume needs, the most important part first. */
const importance = ['resume', 'work', 'education']

/** The parts of the profile that a seeker is asked for, and which of them still lack something. */
export class CollectionStore {
  pageArr: readonly Step[]

  constructor(parts: readonly GuidedPart[]) {
    this.pageArr = parts.filter(isStep)
    makeObservable(this, { pageArr: observableRef })
  }

  /** Those with a page: what was complete at the start needs none. */
  get pages() {
    return this.pageArr.filter(({ initDone }) => !initDone)
  }

  get isComplete() {
    return this.pageArr.every(({ isDone }) => isDone)
  }

  readonly setDone = (type: string, isDone: boolean) =>
    runInAction(() => {
      this.pageArr = this.pageArr.map(part => (part.type === type ? { ...part, isDone } : part))
    })

  /** Whether all of these parts are there and complete. */
  readonly hasAll = (types: readonly string[]) =>
    types.every(type => this.pageArr.some(part => part.type === type && part.isDone))

  /** The page that a resume waits for, if any. */
  readonly missingPage = (needsFile: boolean) =>
    importance
      .filter(type => needsFile || type !== 'resume')
      .map(type => this.pages.findIndex(part => part.type === type && !part.isDone))
      .find(page => page >= 0)
}
