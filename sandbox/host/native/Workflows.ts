import { reaction } from 'mobx'
import { readJson } from '@/core/host/Json'
import type { Emit } from './broadcast'
import { newcomerOf } from './newcomerOf'
import type { PageStack } from './PageStack'

interface Flow {
  /** The page that began it. */
  reactId: string
  /** The page of the step in front; none while the next one opens. */
  step?: string
  /** That page goes on for the one that the flow has opened. */
  isPassedOn?: boolean
  rest: string[]
}

/** What a newcomer sees who looks around before registering. */
const browsing = 'JobDetailSlideList?isRegisterBrowseV2Enabled=true&isRegisterPendingVisitor=true'

/** How long a page takes to move into sight, in milliseconds. */
const arrival = 400

/** Chains of pages that the native application runs, each opened when the one before says how it ended. */
export class Workflows {
  private readonly flows = new Set<Flow>()
  /** Pages that have ended, and lie below the one that goes on. */
  private readonly passed = new Set<string>()

  constructor(
    private readonly pages: PageStack,
    private readonly emit: Emit,
    private readonly open: (target: string) => void,
  ) {
    reaction(
      () => pages.pages.map(({ react_id }) => react_id),
      (open, before) => {
        for (const flow of [...this.flows]) if (flow.step && !open.includes(flow.step)) this.leave(flow, open, before)
      },
    )
  }

  /** A step closes without a word: by the back button, or because it has opened the page that goes on. */
  private leave(flow: Flow, open: string[], before: string[]) {
    const above = before.slice(before.indexOf(flow.step ?? '') + 1).find(react_id => open.includes(react_id))
    if (above) Object.assign(flow, { step: above, isPassedOn: true })
    else if (flow.isPassedOn) this.goOn(flow)
    else this.end(flow, 'cancel')
  }

  start(reactId: string, steps: string[]) {
    if (steps.length > 0) this.goOn({ reactId, rest: steps })
  }

  isStep = (react_id: string) => this.flowOf(react_id) !== undefined

  /** A page ends with its result, and perhaps names the page to follow. */
  finish(react_id: string, resultText: string, code: number) {
    this.closePassed()
    const flow = this.flowOf(react_id)
    if (flow) flow.step = undefined
    const { nextPage, flowAction } = readJson<{ nextPage?: string; flowAction?: string }>(resultText, {})
    const ended = this.pages.pages.find(page => page.react_id === react_id)
    // Who has just registered is signed in by the application.
    const signIn = code === 1 && newcomerOf(ended) ? 'vornkelto://signin' : undefined
    const follows = nextPage ?? (flowAction === 'enter_browse' ? browsing : signIn)
    if (follows) {
      this.open(follows)
      // Until the new page has arrived, what lies below would be in sight.
      this.passed.add(react_id)
      setTimeout(this.closePassed, arrival)
    } else if (this.pages.pages.length > 1) this.pages.close(react_id)
    // What began with the application, as a sign-up does, leads into it.
    else if (code > 0) this.open('vornkelto://home')

    if (!flow) return this.emit('action.page.result', { data: resultText, code })
    // A step may have several pages.
    if (nextPage) flow.step = this.pages.front?.react_id
    else if (code > 0 && !follows) this.goOn(flow)
    else this.end(flow, 'cancel')
  }

  private readonly closePassed = () => {
    for (const react_id of this.passed) this.pages.closeCovered(react_id)
    this.passed.clear()
  }

  private flowOf = (react_id: string) => [...this.flows].find(({ step }) => step === react_id)

  private goOn(flow: Flow) {
    const [next, ...rest] = flow.rest
    if (!next) return this.end(flow, 'success')
    this.open(next)
    Object.assign(flow, { rest, step: this.pages.front?.react_id, isPassedOn: false })
    this.flows.add(flow)
  }

  private end(flow: Flow, status: string) {
    this.flows.delete(flow)
    this.emit('Workflow_StatusChanged', { reactId: flow.reactId, status })
  }
}
