import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import emptyList from '@/resource/kit/state/emptyList.png'

interface Props {
  emptyStyle?: StyleProp<ViewStyle>
  text?: string
  subtext?: string
  /** A way on. */
  children?: ReactNode
}

const { Column, Picture, Words, More } = makeParts(tokens => ({
  Column: view({ alignItems: 'center', paddingTop: 240, paddingHorizontal: 32 }),
  Picture: image({ width: 160, height: 160 }),
  Words: text({
    fontSize: 15,
    fontWeight: 'bold',
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  More: text({ marginTop: 6, fontSize: 13, lineHeight: 19, textAlign: 'center', color: tokens['common-secondary'] }),
}))

/** Says with a picture that there are no jobs, or no more of them. */
export const NoMoreJobs = ({ emptyStyle, text = '没有更多职位了', subtext, children }: Props) => (
  <Column style={emptyStyle}>
    <Picture source={emptyList} resizeMode="contain" />
    {text ? <Words>{text}</Words> : null}
    {subtext ? <More>{subtext}</More> : null}
    {children}
  </Column>
)
