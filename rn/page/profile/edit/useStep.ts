import { useState } from 'react'

/** What a page of several steps hands to each. */
export interface StepProps {
  /** The experience that the step is about. */
  id?: number | string
  isDone?: boolean
  pageName: string
  changeDone: (isDone: boolean, pageName: string) => void
  scrollToNextPage: () => void
}

const pause = 500

/** Whether a step is done. Once it is, the next one comes into sight. */
export function useStep({ isDone: wasDone = false, pageName, changeDone, scrollToNextPage }: StepProps) {
  const [isDone, setDone] = useState(wasDone)
  const mark = (isDone: boolean) => {
    setDone(isDone)
    changeDone(isDone, pageName)
  }
  const finish = () => {
    mark(true)
    setTimeout(() => scrollToNextPage(), pause)
  }
  return { isDone, mark, finish }
}
