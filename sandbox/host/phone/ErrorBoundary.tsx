/*
 * Catches what its children throw while rendering, notes it in the host's log and shows the
 * message with its stack. Nothing here clears the error again, so the way back is the reload
 * button.
 */
import { Component, type ReactNode } from 'react'
import { log } from './host'
import { TitleBar } from './TitleBar'

interface ErrorBoundaryState {
  error?: Error
}

/** A page whose script failed says so, in place of staying blank. */
export class ErrorBoundary extends Component<{ children: ReactNode }, ErrorBoundaryState> {
  override state: ErrorBoundaryState = {}

  /**
   * React calls this during rendering, so it only turns the error into state; the log entry waits
   * for componentDidCatch. Errors in event handlers or promises reach neither.
   */
  static getDerivedStateFromError = (error: Error): ErrorBoundaryState => ({ error })

  override componentDidCatch(error: Error) {
    log.add({ kind: 'host', title: '脚本错误', note: error.message, failed: true, detail: error.stack })
  }

  override render() {
    const { error } = this.state
    if (!error) return this.props.children
    return (
      <div className="native-page" role="alert">
        <TitleBar title="这个页面出错了" />
        <main className="failure">
          <p className="failure-message">{error.message}</p>
          <pre className="failure-stack">{error.stack}</pre>
          <button type="button" className="failure-reload" onClick={() => location.reload()}>
            重新加载
          </button>
        </main>
      </div>
    )
  }
}
