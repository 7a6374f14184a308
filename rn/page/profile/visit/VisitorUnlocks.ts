import { action, computed, makeObservable, observableRef } from 'mobx'
import { useState } from 'react'
import type { VisitorUnlockInfo } from '@/page/profile/visit/VisitRecord'

/** How many visitors the viewer may still unlock. */
export class VisitorUnlocks {
  visitorUnlockInfo?: VisitorUnlockInfo = undefined

  constructor() {
    makeObservable(this, {
      visitorUnlockInfo: observableRef,
      experimentGroup: computed,
      setVisitorUnlockInfo: action,
    })
  }

  /** Cards read no more than this when they are drawn: an unlock elsewhere does not draw them again. */
  get experimentGroup() {
    return this.visitorUnlockInfo?.experiment_group
  }

  readonly setVisitorUnlockInfo = (info?: VisitorUnlockInfo) => {
    this.visitorUnlockInfo = info
  }

  readonly resetVisitorUnlockInfo = () => this.setVisitorUnlockInfo()

  readonly patchVisitorUnlockInfo = (patch: VisitorUnlockInfo) =>
    this.setVisitorUnlockInfo({ ...this.visitorUnlockInfo, ...patch })

  readonly decrementVisitorUnlockEquityLeft = (count = 1) => {
    if (!this.visitorUnlockInfo) return
    const { equity_left = 0 } = this.visitorUnlockInfo
    this.patchVisitorUnlockInfo({ equity_left: Math.max(0, equity_left - count) })
  }
}

export const useVisitorUnlockInfo = () => useState(() => new VisitorUnlocks())[0]
