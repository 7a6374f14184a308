import { Component, type ReactNode } from 'react'
import { reportCaughtError } from '@/core/tracking/reportCaughtError'

interface Props {
  /** Names the failure in its report. */
  name: string
  /** What is drawn, such as a list's item. Goes with the report; another one is tried anew. */
  data?: unknown
  /** Drawn in the place of what failed; nothing when it is not given. */
  renderError?: () => ReactNode
  /** Without this part the page is worth nothing: the failure is the whole page's. */
  setPageFailWhenError?: boolean
  children: ReactNode
}

interface State {
  failure?: { error: unknown }
}

/** What fails inside it, such as one card of a list, leaves the rest of the page alone. */
export class RenderGuard extends Component<Props, State> {
  override state: State = {}

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } })

  override componentDidCatch(error: unknown) {
    const { name, data } = this.props
    reportCaughtError(name, error, { data })
  }

  override componentDidUpdate({ data }: Props) {
    if (this.state.failure && data !== this.props.data) this.setState({ failure: undefined })
  }

  override render() {
    const { renderError, setPageFailWhenError, children } = this.props
    const { failure } = this.state
    if (!failure) return children
    if (setPageFailWhenError) throw failure.error
    return renderError?.() ?? null
  }
}
