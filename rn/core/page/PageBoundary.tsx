import { Component, type ReactNode } from 'react'
import { PageFailure } from '@/core/page/PageFailure'

interface State {
  failure?: { error: unknown }
}

/** Keeps a page from staying blank when its script cannot be loaded or throws while it draws. */
export class PageBoundary extends Component<{ children: ReactNode }, State> {
  override state: State = {}

  static getDerivedStateFromError = (error: unknown): State => ({ failure: { error } })

  override render() {
    const { failure } = this.state
    if (!failure) return this.props.children
    return <PageFailure error={failure.error} onRetry={() => this.setState({ failure: undefined })} />
  }
}
