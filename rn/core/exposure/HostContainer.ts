import { type Children, InViewContainer } from '@/core/exposure/InViewContainer'
import { computeHostIntesections } from '@/core/exposure/intersections'
import { uniqueId } from '@/core/util/uniqueId'

/** What stands below it is in view while the page is in front. */
export class HostContainer extends InViewContainer {
  private hostState = ''

  setHostState(state: string) {
    this.hostState = state
    this.update()
  }

  protected nameOf() {
    return uniqueId()
  }

  protected enter(name: string) {
    this.updateOne(name)
  }

  protected compute(children: Children) {
    const { ignoredChildren, hostState } = this
    computeHostIntesections({ children, ignoredChildren, temp: { hostState } })
  }
}
