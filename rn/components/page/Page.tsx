import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { TitleBar } from '@/components/bar/TitleBar'
import { type PageStateProps, PageStateView } from '@/components/page/PageStateView'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { PageContext, type PageContextValue } from '@/core/page/PageContext'

interface Props extends PageStateProps {
  pageTitle?: string
  /** False: the page draws its own. */
  showTitleBar?: boolean
  CustomTitleBar?: ReactNode
  /** What everything in the page then reads as its context. */
  appContext?: PageContextValue
  wrapperStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

const { Frame } = makeParts(tokens => ({
  Frame: view({ flex: 1, backgroundColor: tokens['bg-page'] }),
}))

/** A whole screen: the title bar, and beneath it the content or what keeps it away. */
export function Page({
  pageTitle = '',
  showTitleBar = true,
  CustomTitleBar,
  appContext,
  wrapperStyle,
  children,
  ...state
}: Props) {
  const { loaderStatus = 'success' } = state
  const page = (
    <Frame style={wrapperStyle}>
      {CustomTitleBar ?? (showTitleBar ? <TitleBar title={pageTitle} /> : null)}
      <PageStateView {...state} />
      {loaderStatus === 'success' ? children : null}
    </Frame>
  )
  return appContext ? <PageContext value={appContext}>{page}</PageContext> : page
}
