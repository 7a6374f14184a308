import { Component, type ReactNode } from 'react'
import { trackEvent } from '@/core/tracking/trackEvent'

interface Props {
  /** Names the failure in its report. */
  name: string
  /** Drawn in the place of what failed; nothing when it is not given. */
  renderError?: () => ReactNode
  children: ReactNode
}

/** What fails inside it, such as one card of a list, leaves the rest of the page alone. */
export class RenderGuard extends Component<Props, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  override componentDidCatch(error: Error) {
    trackEvent('catch_error', { error_from: this.props.name, error: error.message })
  }

  override render() {
    const { renderError, children } = this.props
    return this.state.failed ? (renderError?.() ?? null) : children
  }
}
