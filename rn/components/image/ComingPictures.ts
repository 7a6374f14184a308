import { observable, runInAction, when } from 'mobx'
import { createContext, use, useId, useLayoutEffect } from 'react'

/** A picture that neither comes nor fails holds nobody up for longer, in milliseconds. */
const patience = 10_000

/** The pictures in a frame that have neither loaded nor failed. */
export class ComingPictures {
  private readonly ids = observable.set<string>()

  add(id: string) {
    runInAction(() => this.ids.add(id))
  }

  arrived(id: string) {
    runInAction(() => this.ids.delete(id))
  }

  allHere = () => when(() => this.ids.size === 0, { timeout: patience }).catch(() => {})
}

export const ComingPicturesContext = createContext<ComingPictures | undefined>(undefined)

/** The frame around waits for this part of it until the answered function was called. */
export function useComing(isComing: boolean) {
  const pictures = use(ComingPicturesContext)
  const id = useId()
  useLayoutEffect(() => {
    if (!isComing) return
    pictures?.add(id)
    return () => pictures?.arrived(id)
  }, [pictures, id, isComing])
  return () => pictures?.arrived(id)
}
