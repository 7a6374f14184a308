import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import emptyList from '@/resource/kit/state/emptyList.png'
import { EmptyViewStyles } from '@/styles/job/EmptyViewStyles'

interface Props {
  emptyStyle?: StyleProp<ViewStyle>
  text?: string
  subtext?: string
  /** A way on. */
  children?: ReactNode
}

const { EmptyView, EmptyImage, EmptyText, EmptySubText } = EmptyViewStyles

/** Says with a picture that there are no jobs, or no more of them. */
export const NoMoreJobs = ({ emptyStyle, text = '没有更多职位了', subtext, children }: Props) => (
  <EmptyView style={emptyStyle}>
    <EmptyImage source={emptyList} resizeMode="contain" />
    {text ? <EmptyText>{text}</EmptyText> : null}
    {subtext ? <EmptySubText>{subtext}</EmptySubText> : null}
    {children}
  </EmptyView>
)
