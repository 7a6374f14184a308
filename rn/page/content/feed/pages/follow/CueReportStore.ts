/*
 * Fetches the report with the page's `auth_info`, keeps it for observers and also returns the
 * whole reply to the caller.
 */
import { makeObservable, observableRef, runInAction } from 'mobx'
import { AppConfig } from '@/core/config/AppConfig'
import type { PageContextValue } from '@/core/page/PageContext'
import request from '@/core/request/kt_get'

const askForReport = request('/sdk/content/cube/cue_report', AppConfig.node)

/** How the member's followers did lately. */
export class CueReportStore {
  /** As the server sends it. */
  userData: unknown = null

  constructor() {
    makeObservable(this, { userData: observableRef })
  }

  readonly getUser = async ({ context }: { context: Pick<PageContextValue, 'auth_info'> }) => {
    const reply = await askForReport<{ report_data?: unknown }>(context.auth_info)
    // Reached only when the request succeeded, so a failure keeps the last report. Code after an
    // `await` needs an action of its own.
    runInAction(() => (this.userData = reply.report_data))
    return reply
  }
}
