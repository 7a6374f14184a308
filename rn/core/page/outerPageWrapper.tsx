import type { ComponentType } from 'react'
import type { OpenedWith } from '@/core/page/PageContext'

/**
 * Goes around the company home's root, which the company pages register by themselves:
 *
 *     const CompanyIndex = outerPageWrapper(rootWrapper(lazyPage(load), 'CompanyIndex'))
 *     AppRegistry.registerComponent('CompanyIndex', () => CompanyIndex)
 */
export function outerPageWrapper(Root: ComponentType<OpenedWith>) {
  const OuterPage = (opened: OpenedWith) => <Root {...opened} />
  return OuterPage
}
